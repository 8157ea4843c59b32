using Host;

namespace Marrowfel.UI;

partial class SubRoleSealPanle
{
    const int Columns = 5;

    public static SubRoleSealPanle In(Node page)
    {
        const float Gap = 10;
        const float Width = Columns * AlbumCard.Width + (Columns - 1) * Gap;
        var place = page.Cover("album");
        place.Active = false;
        var head = place.Picture("page/head", 0, 290, 1080, 142);
        var next = head.Node.Title(-250, 34, 520, 28, side: Side.Start);
        var bar = head.Node.Bar(-94, -24, 830, 44, "yellow", out var value);
        var ground = bar.Node.Parent!.Need<Image>();
        ground.Catches = true;
        var box = head.Node.Milestone(430, 4, "diamond box", 112);
        return place.Add(new SubRoleSealPanle
        {
            titleText1 = next,
            slider = bar,
            valueText = value,
            tipsBtn = ground.Pressable(),
            boxBtn = box,
            Kinds = HeroKinds.In(place, -458, 206, 386),
            pageList = place.List(72, 12, Width, 414, AlbumCard.Template, Columns, Gap, lead: 10),
        });
    }
}
