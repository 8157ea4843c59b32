using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>A turret in a list; dark as long as the player doesn't own it.</summary>
public sealed class TurretCell : Component
{
    public const float Width = 300;
    public const float Height = 260;

    public required ItemCell Cell { get; init; }
    public required IButton Button { get; init; }
    public required Label Name { get; init; }

    public static Node Template()
    {
        var node = new Node("turret") { SizeDelta = new(Width, Height) };
        var cell = node.Cell(0, 37, 172);
        var button = cell.Frame.Pressable();
        node.Add(new TurretCell
        {
            Cell = cell,
            Button = button,
            Name = node.Heading(0, -97, Width - 10, 28, side: Side.Middle).Tall(68),
        });
        return node;
    }

    public void Show(FortData turret, bool isOwned, bool isChosen, AssetsManager assets)
    {
        Cell.Show(assets.AllUserQualityPair[turret.quality], assets.GetRoleSprite(turret.icon), "");
        Cell.Locked.Active = !isOwned;
        Cell.Chosen.Active = isChosen;
        Name.Text = I18n.GetText(turret.Name);
    }
}
