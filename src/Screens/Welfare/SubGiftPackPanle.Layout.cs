using Host;

namespace Marrowfel.UI;

partial class SubGiftPackPanle
{
    const float Width = 928;
    const int PeriodCount = 3;

    public static SubGiftPackPanle In(Node window)
    {
        var page = window.Box(0, 0, Width, 0, "packs");
        var list = page.List(0, -66, Width, 1048, PackRow.Template, gap: 20);
        return page.Add(new SubGiftPackPanle
        {
            Periods = [.. Enumerable.Range(0, PeriodCount).Select(i => AddPeriod(page, (i - 1) * 312))],
            pageList = list,
        });
    }

    static PeriodKey AddPeriod(Node page, float x)
    {
        var face = page.Picture("place", x, 510, 296, 88);
        var mark = face.Node.Mark(132, 30);
        return new(face.Pressable(), face, face.Node.Title(0, 4, 262, 32), mark);
    }
}
