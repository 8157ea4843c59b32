using System.Numerics;
using Art;
using Host;

namespace Marrowfel.UI;

partial class FormationSeat
{
    const float Width = 290;
    const float Height = 400;

    /// <summary>Where the pointer holds a figure, from its feet.</summary>
    static readonly Vector2 GrabPoint = new(0, 130);

    public static FormationSeat In(Node parent, float x, float y)
    {
        const float Edge = 10;
        const float Feet = 100 - Height / 2;
        var frame = parent.Picture("well", x, y, Width, Height);
        var seat = frame.Node;
        seat.Name = "seat";
        var vacancy = seat.Cover("vacancy");
        vacancy.MissingHero(0, 10, 170);

        var taken = seat.Cover("taken");
        var field = taken.Box(0, 2, Width - 2 * Edge, Height - 2 * Edge - 4, "field");
        field.Add<Clip>();
        field.Picture("rays", 0, 0, 700, 700).Colour = Palette.OffWhite.WithAlpha(56);
        field.Picture("light", 0, Feet, 260, 70).Colour = Palette.Night.WithAlpha(170);
        field.Fade(Palette.Night.WithAlpha(220), true, 0, 50 - Height / 2, Width, 100);
        var figure = UIRole.In(taken, -20, Feet, 0.96f, new Area(-126, 0, 166, 276));
        var hero = taken.Picture("class/saw", 36 - Width / 2, Height / 2 - 38, 54, 54);
        var name = taken.Title(0, 42 - Height / 2, Width - 36, 28).Tall(70, Side.End);
        var level = taken.Title(Width / 2 - 74, Height / 2 - 38, 110, 25, side: Side.End);
        level.Colour = Palette.Sun;
        var button = frame.Pressable();
        button.isChangeScale = false;
        button.isInDrag = true;
        return seat.Add(new FormationSeat
        {
            Button = button,
            Frame = frame,
            Figure = figure,
            Class = hero,
            Name = name,
            Level = level,
            Taken = taken,
            Vacancy = vacancy,
        });
    }
}
