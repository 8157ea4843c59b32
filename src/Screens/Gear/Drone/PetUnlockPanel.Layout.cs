using Art;
using Host;

namespace Marrowfel.UI;

partial class PetUnlockPanel
{
    public static Node Template()
    {
        var root = Kit.Popup<PetUnlockPanel>(out var panel);
        var window = root.Window(860, 860, out panel.titleText1, out panel.closeBtn, out panel.bgClose);
        panel.TweenTarget = window;
        var view = window.Pane(0, 122, 780, 452);
        view.Postcard("Meadow", 0.1f);
        KnockingDrone.In(view, 0, -10);
        foreach (int side in new[] { -1, 1 })
            AddPost(view, side * 256);
        panel.titleText2 = window.Heading(0, -168, 760, 32, side: Side.Middle);
        panel.titleText2.Wrap = true;
        panel.titleText2.Node.Size = new(740, 96);
        panel.shop = PriceTag.In(window, 0, -304, 460, 132, 46);
        return root;
    }

    /// <summary>Of the window that it looks through, lit from the left.</summary>
    static void AddPost(Node view, float x)
    {
        const float Height = 480;
        foreach (var (place, width, colour) in new[]
            { (0f, 50f, Palette.Night), (0f, 38f, Tone.Hex("#C98A4B")), (-10f, 12f, Tone.Hex("#EDB877")) })
            view.Box(x + place, 0, width, Height).Add(new Image { Sprite = Sprite.White, Colour = colour });
    }
}
