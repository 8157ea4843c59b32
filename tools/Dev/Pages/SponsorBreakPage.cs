using Brast;
using Host;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>The break that takes the place of a sponsor's film.</summary>
public sealed class SponsorBreakPage : GamePage
{
    protected override void Arrange(ILifeScope game, Stage stage)
    {
        SponsorBreak.Show(static _ => { });
        stage.Play(1);          // so that it has been open longer than it stays
    }
}
