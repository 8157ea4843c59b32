using Art;
using Host;

namespace Marrowfel.UI;

partial class PromotionPanel
{
    const float PrizeStep = 276;
    const float ViewWidth = 848;

    public static Node Template()
    {
        var root = Kit.Popup<PromotionPanel>(out var panel);
        var window = root.Window(920, 1000, out panel.titleText, out panel.closeBtn, out panel.bgClose, "violet");
        panel.TweenTarget = window;
        var view = window.Pane(0, 134, ViewWidth, 560);
        view.Add(new Image { Sprite = Sprite.White, Colour = Tone.Hex("#6B3FC8") });
        view.Shine(0, 30, 1100, Palette.Sun.WithAlpha(170));
        view.Picture("light", 0, -190, 760, 150).Colour = Palette.Night.WithAlpha(120);
        panel.prizes = view.Box(0, 0, 0, 0, "prizes");
        panel.subtitle = view.Title(0, 220, 780, 46);
        panel.subtitle.Colour = Palette.Sun;
        panel.guideText = window.Text(-180, -204, 260, 28, side: Side.End);
        panel.guideTimeText = window.Clock(142, -204, 330, 36, isOnCream: true);
        panel.price = PriceTag.In(window, 0, -334, 480, 144, 56);
        panel.noteText = window.Text(0, -436, 800, 22, side: Side.Middle);
        return root;
    }

    /// <summary>The dearest in the middle and larger, the others in turns at its left and right.</summary>
    ItemCell Place(int index, int count, out Label name)
    {
        bool isDearest = index == count - 1;
        float size = isDearest ? 262 : 196;
        int side = isDearest ? 0 : (index % 2 == 0 ? -1 : 1) * (index / 2 + 1);
        var cell = prizes.Cell(side * PrizeStep, isDearest ? 6 : -60, size);
        name = cell.Node.Title(0, -size / 2 - 32, PrizeStep - 6, 28).Tall(70, Side.Start);
        int farthest = count / 2;
        prizes.Scale = new(MathF.Min(1, ViewWidth / (farthest * 2 * PrizeStep + 230)));
        return cell;
    }
}
