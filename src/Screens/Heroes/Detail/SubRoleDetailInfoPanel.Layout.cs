using Host;

namespace Marrowfel.UI;

partial class SubRoleDetailInfoPanel
{
    const float ColumnStep = 350;
    const float RowStep = 122;

    /// <summary>Places count from the upper edge of the page.</summary>
    public static SubRoleDetailInfoPanel In(Node page)
    {
        var place = page.Box(0, 0, 0, 0, "info");
        GrowingStat Stat(string icon, int column, int row) =>
            GrowingStat.In(place, icon, (column - 1) * ColumnStep, -88 - row * RowStep);

        var up = LevelButton.In(place, 0, -524, 640, 160, textSize: 46);
        return place.Add(new SubRoleDetailInfoPanel
        {
            Attack = Stat("attack", 0, 0),
            Defence = Stat("defence", 1, 0),
            Health = Stat("health", 2, 0),
            Power = Stat("power", 0, 1),
            baoji = StatTile.In(place, "crit", 0, -88 - RowStep),
            baojishanghai = StatTile.In(place, "crit damage", ColumnStep, -88 - RowStep),
            infoBtn = place.Button(ButtonColour.Violet, 0, -344, 400, 96, out var all, "document", 28),
            infoText = all,
            lvUpBtn = up,
            redMask = up.Node.Mark(312, 72),
        });
    }
}
