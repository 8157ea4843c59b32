using Art;
using Brast.UI;
using Host;
using Marrowfel.UI;
using Utility;

namespace Dev.Pages;

/// <summary>The trusted clock beside the machine's: tap to read them.</summary>
public sealed class ClockPage : Page
{
    public override void Build(Stage stage)
    {
        _ = new App(Path.Combine(Path.GetTempPath(), "marrowfel-clock"), "");
        Interface.Make(stage.PixelsPerUnit);
        var page = stage.Canvas(0);
        page.Page(0, 1920);
        page.Child("clock").Add(new Test
        {
            m_Btn1 = Clock(page, 500, "Trusted", out var trusted),
            m_Btn1DesText = trusted,
            m_Btn2 = Clock(page, 0, "Since boot", out var sinceBoot),
            m_Btn2DesText = sinceBoot,
            m_Btn3 = Clock(page, -500, "Machine", out var machine),
            m_Btn3DesText = machine,
        });
    }

    static IButton Clock(Node page, float y, string name, out Label text)
    {
        text = page.Paragraph(0, y + 140, 900, 120, 36, side: Side.Middle);
        var button = page.Button(ButtonColour.Blue, 0, y, 400, 120, out var label);
        label.Text = name;
        return button;
    }
}
