using Brast;

namespace Marrowfel;

/// <summary>One of the two turrets. It attacks once each time it is allowed to.</summary>
public sealed class FortUnit(ILifeScope lifeScope, FortData fortData, RoleBase mRole) : IDisposable
{
    public RoleBase Role => mRole;

    /// <summary>One attack is allowed.</summary>
    public bool ManualOperation { get; private set; }

    public void SetManualOperation(bool value) => ManualOperation = value;

    public void OnUpdate(float deltaTime)
    {
    }

    public void HandleMessage(int msgID, object?[] args) =>
        Unbuilt.Asked(this, $"message {msgID} to turret {fortData.ID} of {lifeScope.GetType().Name}");

    public void Dispose()
    {
    }
}
