using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>A piece of gear that a hero wears, large enough to be chosen.</summary>
public sealed class GearSlot : Component
{
    const float Width = 332;
    const float Height = 304;

    public required IButton Button { get; init; }
    public required ItemCell Cell { get; init; }
    public required Label Name { get; init; }

    /// <summary>Around the chosen one.</summary>
    public required Node Halo { get; init; }

    public static GearSlot In(Node parent, float x, float y)
    {
        var halo = parent.Halo(x, y, Width + 24, Height + 24).Node;
        halo.Active = false;
        var card = parent.Card(x, y, Width, Height);
        return card.Node.Add(new GearSlot
        {
            Button = card.Pressable(),
            Cell = card.Node.Cell(0, 42, 184),
            Name = card.Node.Heading(0, -101, 300, 28, side: Side.Middle).Tall(70),
            Halo = halo,
        });
    }

    public void Show(EquipDataConfig piece, int level, bool isChosen, AssetsManager assets)
    {
        Cell.Show(assets.AllEquipQualityPair[piece.quality], assets.GetEquipSprite(piece.Icon), Written.Level(level));
        Name.Text = I18n.GetText(piece.NameKey);
        Halo.Active = isChosen;
    }
}
