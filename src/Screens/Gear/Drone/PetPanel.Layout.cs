using Art;
using Host;

namespace Marrowfel.UI;

partial class PetPanel
{
    public static Node Template()
    {
        var root = Kit.Popup<PetPanel>(out var panel);
        var window = root.Window(860, 860, out panel.nameText, out panel.closeBtn, out panel.bgClose, "blue");
        panel.TweenTarget = window;
        var view = window.Pane(0, 148, 780, 400);
        view.Postcard("Meadow", 0.1f);
        panel.figure = DroneFigure.In(view, 0, -36, 1.2f);
        panel.light = LevelLight.In(view, 0, -120, 420, 300);
        panel.lvText = view.Title(-250, -154, 220, 40, side: Side.Start);
        panel.lvText.Colour = Palette.Sun;
        panel.attack = StatTile.In(window, "attack", 0, -128);
        panel.dpsText = panel.attack.Value.Node.Add(new RollingNumber { Text = panel.attack.Value });
        panel.udMark = window.Icon("up", 204, -128, 56).Node;
        panel.effectText = window.Heading(318, EffectStart, 160, 36);
        panel.effectText.Colour = Palette.Gain;
        panel.upgradeBtn = LevelButton.In(window, 0, -290, 560, 148, textSize: 40);
        return root;
    }
}
