using Art;
using Brast.UI;
using Host;

namespace Marrowfel.UI;

partial class BigWin
{
    /// <summary>Above the slot machine.</summary>
    public static BigWin In(Node parent)
    {
        var cover = parent.Cover("big win");
        var screen = cover.Cover("screen").Add(new Veil());
        var button = screen.Node.Add(new IButton { isChangeScale = false });
        screen.Node.Add<SpaceBar>();
        var battle = cover.Cover("battle");
        battle.SizeDelta = new(0, -810);
        battle.Anchored = new(0, 405);
        battle.Add<Clip>();
        battle.Fade(Palette.Night.WithAlpha(150), true, 0, 600, Stage.ReferenceWidth, 1200).From(0.5f, 0);
        battle.Shine(0, -109, 2000, Palette.Sun.WithAlpha(140));
        var words = cover.Box(0, 296, 0, 0, "words");
        var value = cover.Picture("capsule", 0, 98, 500, 112).Node;
        var icon = value.Icon("coin", -182, 0, 130);
        var amount = value.Title(46, 0, 330, 74);
        cover.Active = false;
        return cover.Add(new BigWin
        {
            Screen = button,
            Words = words,
            Amount = amount,
            Icon = icon,
        });
    }
}
