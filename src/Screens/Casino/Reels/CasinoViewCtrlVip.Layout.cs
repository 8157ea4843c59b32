using Host;

namespace Marrowfel.UI;

partial class CasinoViewCtrlVip
{
    public static CasinoViewCtrlVip In(Node parent, float x, float y)
    {
        var cabinet = parent.Picture("machine/long", x, y, 1032, 322).Node;
        var lamps = cabinet.Lamps();
        var reel = cabinet.LongReel(0, 1);
        var result = cabinet.Picture("machine/win", 0, 1, 232, 236).Node;
        result.Active = cabinet.Active = false;
        return cabinet.Add(new CasinoViewCtrlVip { Spinner = reel, Lamps = lamps, Result = result });
    }
}
