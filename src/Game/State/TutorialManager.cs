using Brast;

namespace Marrowfel;

/// <summary>Knows which lessons the player has had.</summary>
public sealed class TutorialManager : AbstractSystem
{
    /// <summary>The lesson of the first battle is running.</summary>
    public bool BattleStartFlag { get; private set; }

    protected override void OnInit()
    {
    }

    public void CloseTutorial(ETutMode tutMode) => Unbuilt.Asked(this);

    /// <summary>Leads the lesson on by one step.</summary>
    public void TutorialNext(params object?[] args) => Unbuilt.Asked(this);
}
