using Art;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;
using SkiaSharp;
using Utility;

namespace Marrowfel.UI;

/// <summary>A place of the team as a pedestal in its own light, with who stands there and how strong he is.</summary>
public sealed class LitSeat : Component
{
    const float NameX = 33;

    /// <summary>By the places of the formation; the first is in front.</summary>
    public static readonly SKColor[] Lights = [Tone.Hex("#FFB45A"), Tone.Hex("#7BE08A"), Tone.Hex("#B48CFF")];

    public required IButton Button { get; init; }
    public required UIRole Figure { get; init; }
    public required Node Light { get; init; }
    public required Image Class { get; init; }
    public required Label Name { get; init; }
    public required StarRow Stars { get; init; }
    public required Label Level { get; init; }
    public required Label Power { get; init; }

    /// <summary>Everything that tells of a hero, and what stands there without one.</summary>
    public required Node Taken { get; init; }
    public required Node Vacancy { get; init; }
    public required Node Lock { get; init; }

    public static LitSeat In(Node parent, float x, float y, SKColor colour)
    {
        var place = parent.Box(x, y, 0, 0, "seat").From(0.5f, 0);
        var reach = place.Box(0, 90, 330, 640, "reach");
        reach.Add<Veil>();
        var light = place.Picture("light", 0, 170, 420, 620);
        light.Colour = colour.WithAlpha(90);
        var stand = place.Podium(0, 0, colour, 0.5f);
        var vacancy = place.Box(0, 0, 0, 0, "vacancy");
        vacancy.MissingHero(0, 130, 200);
        var closed = place.Icon("lock", 0, 130, 130).Node;
        closed.Add<Breathing>();
        var taken = place.Box(0, 0, 0, 0, "taken");
        var foot = taken.Picture("capsule", 0, -214, 300, 54).Node;
        foot.Icon("power", 10, 2, 54);
        var power = foot.Title(88, 0, 108, 25);
        power.Colour = Palette.Sun;
        var name = taken.Title(NameX, -103, 250, 32).Tall(70);
        name.LineHeight = 1.45f;
        name.Least = 0.75f;         // large enough at that
        return place.Add(new LitSeat
        {
            Button = reach.Add(new IButton { isChangeScale = false }),
            Figure = UIRole.In(stand, -24, 4, 1.34f, new Area(-160, 0, 206, 480)),
            Light = light.Node,
            Class = taken.Picture("class/saw", -104, -104, 60, 60),
            Name = name,
            Stars = taken.Stars(0, -156, 17),
            Level = foot.Title(-84, 0, 110, 25),
            Power = power,
            Taken = taken,
            Vacancy = vacancy,
            Lock = closed,
        });
    }

    public void ShowVacancy(bool isOpen)
    {
        Taken.Active = Figure.Node.Active = Light.Active = false;
        Vacancy.Active = isOpen;
        Lock.Active = !isOpen;
    }

    public void Show(RoleData hero, RoleSaveData record, float power, AssetsManager assets)
    {
        Taken.Active = Figure.Node.Active = Light.Active = true;
        Vacancy.Active = Lock.Active = false;
        Class.Sprite = assets.GetRoleSprite(hero.ProfessionIcon);
        Name.Text = I18n.GetText(hero.NameID);
        Class.Node.X = NameX - Name.Width / 2 - 38;
        Stars.Show(record.StarLevel);
        Level.Text = Written.Level(record.Level);
        Power.Text = $"{new BigNum(power, 0)}";
        Figure.Init(hero.ID, assets);
        Figure.RefreshDisplay();
    }
}
