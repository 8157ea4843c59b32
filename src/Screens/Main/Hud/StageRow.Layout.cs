using Art;
using Host;

namespace Marrowfel.UI;

partial class StageRow
{
    /// <summary>From the first stage to the last.</summary>
    const float Width = 408;

    /// <summary>Between the last ordinary stage and the boss.</summary>
    const float BossRoom = 60;

    const int MostStages = 10;

    public static StageRow In(Node parent, float x, float y)
    {
        var row = parent.Box(x, y, Width, 140, "stages");
        var sign = row.Add<Veil>().Pressable();
        var chapter = row.Title(0, 50, 300, 36);
        var place = row.Title(0, -2, 400, 20);
        place.Colour = Palette.WarmLight;
        var way = row.Picture("stage/way", 0, -47, Width, 10).Node;
        var done = way.Picture("stage/way done", 0, 0, Width, 10);
        var dots = new Image[MostStages];
        for (int i = 0; i < dots.Length; i++)
        {
            dots[i] = way.Picture("stage/ahead", 0, 0, 28, 28);
            dots[i].Node.Icon("abyss", 0, 1, 46).Node.Name = "skull";
        }
        var now = way.Picture("stage/now", 0, 0, 44, 44).Node;
        var number = now.Heading(0, 0, 40, 20, side: Side.Middle);
        var crown = way.Icon("crown", Width / 2, 6, 92).Node;
        crown.Active = false;
        return row.Add(new StageRow
        {
            Sign = sign,
            Crown = crown,
            Chapter = chapter,
            Place = place,
            Way = way,
            Done = done,
            Dots = dots,
            Now = now,
            Number = number,
        });
    }
}
