using Brast;

namespace Marrowfel;

/// <summary>Leads the team through waves, stages and chapters.</summary>
public sealed class SceneManager : AbstractSystem, ITick
{
    protected override void OnInit()
    {
    }

    public void Ready() => Unbuilt.Asked(this);

    public void SceneCreate() => Unbuilt.Asked(this);

    public void CheckBattleStartAdditions() => Unbuilt.Asked(this);

    void ITick.Tick(float deltaTime)
    {
    }
}
