using Art;
using Host;

namespace Marrowfel.UI;

partial class TowerPanel
{
    /// <summary>The hall and the tabs below the tower.</summary>
    const float Below = 810;

    const float HeadHeight = 204;
    const float ListHeight = 5 * TowerFloor.Height;

    public static Node Template()
    {
        var root = Kit.Screen<TowerPanel>(out var panel);
        var tower = root.Cover("tower");
        tower.SizeDelta = new(0, -Below);
        tower.Anchored = new(0, Below / 2);
        tower.Add<Clip>();
        var sky = tower.Cover("sky").Add(new Image { Sprite = Sprite.White, Colour = Tone.Hex("#3B2F86") });
        sky.Catches = true;
        tower.Fade(Tone.Hex("#FF8FA8"), true, 0, 300, 1080, 900).From(0.5f, 0);
        tower.Fade(Tone.Hex("#FFC98A").WithAlpha(200), true, 0, 120, 1080, 420).From(0.5f, 0);
        // A roomy list, so that the climber at the wall's edge is seen whole.
        panel.pageList = tower
            .List(0, ListHeight / 2 - 4, TowerFloor.Width, ListHeight, TowerFloor.Template, gap: 0, lead: 0)
            .From(0.5f, 0);
        var shade = tower.Box(0, ListHeight / 2, 1080, ListHeight, "closed").From(0.5f, 0);
        shade.Add<Veil>();
        panel.suoText = shade.Closed(1098, ListHeight + 18, "", 40);
        panel.suo = shade;
        var head = tower.Box(0, -HeadHeight / 2, 1080, HeadHeight, "head").From(0.5f, 1);
        head.Picture("page/head", 0, 0, 1080, HeadHeight);
        panel.topRect = head;
        panel.titleText = head.Title(0, -44, 800, 46);
        panel.infoBtn = head.IconButton(ButtonColour.Violet, "info", -476, -48, 88, 0.5f);
        panel.closeBtn = head.CloseButton(476, -48, 88);
        return root;
    }
}
