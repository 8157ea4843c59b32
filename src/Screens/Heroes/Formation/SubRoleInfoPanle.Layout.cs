using Art;
using Host;

namespace Marrowfel.UI;

partial class SubRoleInfoPanle
{
    const float SeatStep = 344;
    const int Columns = 5;

    /// <param name="screen">The team stands on its upper part, above a board of this height.</param>
    /// <param name="page">The list of heroes fills it.</param>
    public static SubRoleInfoPanle In(Node screen, Node page, float boardHeight)
    {
        var above = screen.Cover("above");
        above.MoveToPlace(0);
        above.SizeDelta = new(0, -boardHeight);
        above.Anchored = new(0, boardHeight / 2);
        above.Active = false;
        above.Add<Clip>();
        above.Backdrop(Tone.Hex("#3A3590"), -100);
        var team = above.Cover("team");
        var head = team.Box(0, 0, 0, 0, "head").From(0.5f, 1);
        var title = head.Title(0, -150, 600, 46);
        var power = head.Capsule("power", 0, -238, 300, 76, out _);
        power.Colour = Palette.Sun;
        LitSeat[] seats =
            [.. LitSeat.Lights.Select((light, i) => LitSeat.In(team, (1 - i) * SeatStep - 8, 336, light))];

        var place = page.Cover("team");
        place.Active = false;
        return place.Add(new SubRoleInfoPanle
        {
            above = above,
            team = team,
            titleText = title,
            teamPower = power,
            seats = seats,
            battlePanle = TakeOverView.In(above),
            Kinds = HeroKinds.In(place, -458, 345, 524),
            pageList = place.List(72, 89, 888, 524, RoleCell.Template, Columns, lead: 8),
            noRoleTips = Nothing.In(place, 62, 89),
        });
    }
}
