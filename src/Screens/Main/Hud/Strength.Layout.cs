using Art;
using Host;

namespace Marrowfel.UI;

partial class Strength
{
    public static Strength In(Node parent, float y)
    {
        var line = parent.Box(0, y, Stage.ReferenceWidth, 0, "strength");
        var power = line.Capsule("power", -394, 0, 244, 60, out _);
        power.Colour = Palette.Sun;
        var speed = line.Capsule("speed", 410, 0, 212, 60, out _);
        speed.Text = "x1";
        return line.Add(new Strength
        {
            Power = power,
            Speed = speed,
            PowerSign = power.Node.Parent!.Need<Image>().Pressable(),
            SpeedSign = speed.Node.Parent!.Need<Image>().Pressable(),
            MoreAttack = Sign(line, "attack", -252),
            MoreCoins = Sign(line, "coin", -218),
            MoreHealth = Sign(line, "health", -184),
        });
    }

    static Node Sign(Node line, string icon, float x)
    {
        var sign = line.Icon(icon, x, 0, 38).Node;
        sign.Add<Nudge>();
        return sign;
    }
}
