using System.Numerics;
using Art;
using Host;
using Marrowfel;
using Marrowfel.UI;
using SkiaSharp;

namespace Dev.Pages;

/// <summary>
/// Pieces that no screen of the game needs: a line to write on, gear in a list and on places of its own, gifts of a
/// day, and views that are there only while they are seen.
/// </summary>
public sealed class PiecesPage : Page
{
    const float Width = 1016;

    static readonly Vector2 Top = new(0.5f, 1);

    public override void Build(Stage stage)
    {
        _ = new App(Path.Combine(Path.GetTempPath(), "marrowfel-pieces"), "0");
        ScreenContent.AddTo(App.Current.Assets);
        Interface.Make(stage.PixelsPerUnit);
        var page = stage.Canvas(0);
        page.Page(0, 1920);
        Writing(page.Box(0, 840, 0, 0));
        page.Box(0, 320, 0, 0).Add(new GearShelf());
        Gifts(page.Box(0, -220, 0, 0));
        Views(page.Box(0, -620, 0, 0));
    }

    static void Writing(Node at)
    {
        var line = at.Well(0, 0, Width, 96);
        line.Catches = true;
        var field = line.Node.Add(new InputFieldBlend
        {
            textComponent = Line(line.Node, Palette.Text),
            placeholder = Line(line.Node, Palette.SoftText),
            m_CharacterLimit = 24,
        });
        field.InitPlaceHolder("Press and write");
    }

    static TextBlend Line(Node parent, SKColor colour) =>
        parent.Box(0, 0, Width - 60, 64, "text").Add(new TextBlend
        {
            Face = Interface.Faces.Text,
            Size = 36,
            Colour = colour,
            Outline = SKColors.Transparent,
            Wrap = false,
        });

    static void Gifts(Node at)
    {
        (string Icon, string Value)[] gifts = [("diamond", "80"), ("key", "2"), ("coin", "1.5K"), ("battery", "5")];
        for (int i = 0; i < gifts.Length; i++)
            WeeklyGizmo.In(at, -330 + i * 220, 0, 150).InitDisplay(Kit.Sprite($"icon/{gifts[i].Icon}"), gifts[i].Value);
    }

    /// <summary>They scroll; those that leave the opening rest.</summary>
    static void Views(Node at)
    {
        const float Height = 560;
        const float Gap = 12;
        var opening = at.Box(0, 0, Width, Height, "views");
        opening.Add<Veil>();
        opening.Add<Clip>();
        var content = opening.Box(0, 0, Width, 0, "content");
        var views = new List<IVisibleCtrl>();
        float length = 0;
        for (int i = 1; i <= 40; i++)
        {
            float height = 90 + i % 3 * 60;
            var place = content.Box(0, -length - height / 2, 0, 0, $"{i}");
            place.AnchorMin = place.AnchorMax = Top;
            var view = place.Box(0, 0, 0, 0, "view");
            view.Card(0, 0, Width - 24, height).Node.Heading(0, 0, 600, 32, $"View {i}", Side.Middle);
            views.Add(view.Add(new ViewCtrlBase
            {
                anchors = [place.Box(0, height / 2, 0, 0, "top"), place.Box(0, -height / 2, 0, 0, "bottom")],
            }));
            length += height + Gap;
        }
        content.Pivot = content.AnchorMin = content.AnchorMax = Top;
        content.Size = new(Width, length);
        content.Anchored = default;
        var (top, bottom) = (at.Box(0, Height / 2, 0, 0, "above"), at.Box(0, -Height / 2, 0, 0, "below"));
        var scroll = opening.Add(new Scroll { Content = content, Vertical = true });
        scroll.Moved += Rest;
        Rest();

        void Rest() => views.ForEach(view => view.Visible(top, bottom));
    }
}

/// <summary>
/// Gear in a list. What is pressed goes to the next free place, and the lights come on when all are taken.
/// </summary>
sealed class GearShelf : Component, ItemManager
{
    const int Count = 60;
    const float Size = 150;

    readonly AssetsManager assets = new();
    readonly EquipGrid[] places = new EquipGrid[3];
    UIEquip lights = null!;

    public Func<Node> CellTemplate => () =>
    {
        var cell = EquipItem.Template(Size);
        cell.Need<EquipItem>().clickCall = Take;
        return cell;
    };

    /// <summary>The better ones are marked, the first three are worn, and so on.</summary>
    public object[] GetEntityParams(int index) =>
        [PieceOf(index), assets, index * 7000, index % 5 == 0, index < 3, index == 4, index == 8];

    protected override void Created()
    {
        foreach (var quality in Enum.GetValues<EEquipQuality>())
            assets.AllEquipQualityPair[quality] = Kit.Sprite($"cell/{(int)quality + 1}");
        for (int i = 0; i < Count; i++)
            assets.EquipSpritePair[PieceOf(i).Icon] = Kit.Sprite($"icon/{PieceOf(i).Icon}");
        var list = Node.CellList(0, 110, 1016, 520);
        list.Init(this, new(Count, ItemLayout.Grid, new(Size), new(18), new(12, 12, 12, 12)));
        for (int i = 0; i < places.Length; i++)
            places[i] = Node.Well(-200 + i * 200, -260, Size + 20, Size + 20).Node.Add(new EquipGrid());
        lights = Node.Add(new UIEquip
        {
            images = [Node.Icon("star", -400, -260, 110), Node.Icon("star", 400, -260, 110)],
        });
        lights.Active(false);
    }

    static EquipDataConfig PieceOf(int index) => new()
    {
        Icon = $"{(index % 2 == 0 ? "saw body" : "rifle head")} {index % 20 + 1}",
        quality = (EEquipQuality)(index % 20 / 4),
    };

    void Take(int index, EquipDataConfig piece)
    {
        if (Array.Find(places, place => place.EquipItem == null) is not { } free)
            return;
        var item = EquipItem.Template(Size).Need<EquipItem>();
        free.SetItem(item);
        item.ItemShow(GetEntityParams(index));
        lights.Active(Array.TrueForAll(places, place => place.EquipItem != null));
    }
}
