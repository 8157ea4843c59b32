using Host;

namespace Marrowfel.UI;

/// <summary>
/// Asks in the legend mode whether the player wants to leave before its time is up, or to let the reels spend diamonds.
/// </summary>
public sealed class CasinoClosePanel : Question
{
    Func<string?> question = static () => "";

    protected override string? Text => question();

    public static Node Template()
    {
        var root = Template<CasinoClosePanel>(out var panel);
        panel.cancelBtn.Paint(ButtonColour.Green);          // nothing is lost by it
        return root;
    }

    public override void Show(object?[] args)
    {
        question = (Func<string?>)args[0]!;
        agreed = (Action?)args[1];
        base.Show(args);
    }
}
