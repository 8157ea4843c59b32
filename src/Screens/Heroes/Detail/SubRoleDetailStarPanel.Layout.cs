using Host;

namespace Marrowfel.UI;

partial class SubRoleDetailStarPanel
{
    const float RowStep = 74;
    const float UpWidth = 560;

    public static SubRoleDetailStarPanel In(Node page)
    {
        string[] icons = ["attack", "defence", "health"];
        var place = page.Box(0, 0, 0, 0, "stars");
        place.Card(0, -196, 1032, 344);
        var steps = StarStep.In(place, 0, -74);
        var up = place.Button(ButtonColour.Green, 0, -594, UpWidth, 136, out var text, "star", 46);
        return place.Add(new SubRoleDetailStarPanel
        {
            Stars = steps,
            Rows = [.. icons.Select((icon, i) => ChangeRow.In(place, icon, 0, -156 - i * RowStep, 988))],
            Fragment = place.Cell(-448, -448, 124),
            suipianName = place.Heading(-94, -414, 540, 28),
            slider = place.Bar(10, -468, 748, 50, "green", out var count),
            suipianValue = count,
            addBtn = place.IconButton(ButtonColour.Blue, "plus", 458, -448, 108, 0.5f),
            upStarBtn = up,
            UpStarBtnText = text,
            Mark = up.Node.Mark(UpWidth / 2 - 8, 60),
        });
    }
}
