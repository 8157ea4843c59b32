using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>A hero in a list: face, level and stars; locked if it isn't owned, ringed in the team.</summary>
public sealed class RoleCell : Component
{
    public const float Width = 168;
    const float Height = 208;

    public required ItemCell Cell { get; init; }
    public required IButton Button { get; init; }
    public required StarRow Stars { get; init; }
    public required Node InTeam { get; init; }

    public static Node Template()
    {
        const float Size = 152;
        var node = new Node("hero") { SizeDelta = new(Width, Height) };
        var cell = node.Cell(0, 20, Size);
        var button = cell.Frame.Pressable();
        button.isInDrag = true;
        var check = cell.Node.Icon("check", Size / 2 - 14, Size / 2 - 14, 62).Node;
        node.Add(new RoleCell { Cell = cell, Button = button, Stars = node.Stars(0, -80, 12), InTeam = check });
        return node;
    }

    public void Show(RoleData hero, RoleSaveData record, bool isOwned, bool isInTeam, AssetsManager assets)
    {
        var frame = assets.AllRoleQualityForFragmentPair[hero.hero_quality];
        Cell.Show(frame, assets.GetRoleSprite($"face {hero.ID}"), isOwned ? $"Lv.{record.Level}" : "");
        Cell.Locked.Active = !isOwned;
        Cell.Chosen.Active = InTeam.Active = isInTeam;
        Stars.Node.Active = isOwned;
        Stars.Show(record.StarLevel);
    }
}
