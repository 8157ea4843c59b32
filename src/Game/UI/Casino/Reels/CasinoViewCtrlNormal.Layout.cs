using Art;
using Host;

namespace Marrowfel.UI;

partial class CasinoViewCtrlNormal
{
    public static CasinoViewCtrlNormal In(Node parent, float x, float y)
    {
        const float Pitch = 306;
        var cabinet = parent.Picture("machine", x, y, 1032, 322).Node;
        var lamps = cabinet.Lamps();
        SlotReel[] reels = [.. Enumerable.Range(-1, 3).Select(column => SlotReel.In(cabinet, column * Pitch, 1))];
        var rate = cabinet.Effect(SlotEffects.MakeRate, 430, 150, 0.7f);
        rate.Node.Active = false;
        return cabinet.Add(new CasinoViewCtrlNormal { Reels = reels, Lamps = lamps, Rate = rate });
    }
}
