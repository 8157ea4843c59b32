using Brast;

namespace Marrowfel;

/// <summary>What is seen of a unit.</summary>
public class RoleBase : MonoBase
{
    /// <summary>The key under which the unit is found when its view reports something.</summary>
    public string HeroUnitID { get; private set; } = "";

    protected override Type LifeScopeType => MFLifetimeScope.LifetimeType;

    public void Init(FortData row, string id) => HeroUnitID = id;

    public void RefreshDisplay() => Unbuilt.Asked(this);
}
