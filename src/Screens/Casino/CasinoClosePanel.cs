using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>Asks whether the player wants to leave the legend mode before its time is up.</summary>
public sealed class CasinoClosePanel : Question
{
    protected override string? Text => I18n.GetText("Main_test_tips");

    public static Node Template()
    {
        var root = Template<CasinoClosePanel>(out var panel);
        panel.cancelBtn.Paint(ButtonColour.Green);          // to stay is the better choice
        return root;
    }

    public override void Show(object?[] args)
    {
        agreed = (Action?)args[0];
        base.Show(args);
    }
}
