using Host;

namespace Marrowfel.UI;

partial class TeamSeat
{
    public static TeamSeat In(Node parent, float x, float y)
    {
        const float Width = 96;
        var frame = parent.Picture("cell/empty", x, y, Width, 92);
        var button = frame.Pressable();
        var seat = frame.Node;
        var face = seat.Icon("heroes", 0, 6, 84);
        var level = seat.Title(0, -32, Width, 20);
        var up = seat.Icon("up", 40, 36, 44).Node;
        return seat.Add(new TeamSeat { Button = button, Frame = frame, Face = face, Level = level, CanRise = up });
    }
}
