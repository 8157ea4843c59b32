using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>The break that takes the place of a sponsor's film.</summary>
public sealed class SponsorPage : Page
{
    public override void Build(Stage stage)
    {
        _ = new App(Path.Combine(Path.GetTempPath(), "marrowfel-dev"), "0");
        GameContent.AddTo(App.Current.Assets);
        Studio.Current.Use(Art.Interface.Sheet);
        SponsorBreak.Show(static _ => { });
    }
}
