using Art;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;
using SkiaSharp;

namespace Marrowfel.UI;

/// <summary>
/// A hero in a list: face, level and stars, ringed in the team. Of others there is only the outline, and how many of
/// the fragments that make the hero are there.
/// </summary>
public sealed class RoleCell : Component
{
    public const float Width = 168;
    const float Height = 208;

    public required ItemCell Cell { get; init; }
    public required IButton Button { get; init; }
    public required StarRow Stars { get; init; }
    public required Node InTeam { get; init; }
    public required Node Lock { get; init; }

    /// <summary>The team would gain by somebody who rests.</summary>
    public required Node Better { get; init; }

    /// <summary>The fragments suffice.</summary>
    public required Node Ready { get; init; }
    public required Image Fragments { get; init; }
    public required Node FragmentSign { get; init; }
    public required Label UnlockText { get; init; }

    public static Node Template()
    {
        const float Size = 152;
        const float Corner = Size / 2 - 14;
        const float Foot = -80;
        var node = new Node("hero") { SizeDelta = new(Width, Height) };
        var cell = node.Cell(0, 20, Size);
        var button = cell.Frame.Pressable();
        var fragments = node.Bar(0, Foot, Size, 26, "orange", out var unlock);
        unlock.Node.Size = unlock.Node.Size with { X = Size - 12 };
        var sign = fragments.Node.Parent!.Icon("fragment", 12 - Size / 2, 0, 40);
        node.Add(new RoleCell
        {
            Cell = cell,
            Button = button,
            Stars = node.Stars(0, Foot, 12),
            InTeam = cell.Node.Icon("check", Corner, Corner, 62).Node,
            Lock = cell.Node.Icon("lock", Corner, Corner, 54).Node,
            Better = cell.Node.Icon("up", Corner, Corner, 58).Node,
            Ready = cell.Node.Mark(Corner, Corner),
            Fragments = fragments,
            FragmentSign = sign.Node,
            UnlockText = unlock,
        });
        return node;
    }

    public void Show(string id, RoleDataManager heroes, AssetsManager assets)
    {
        var hero = assets.RoleDataPair[id];
        var record = heroes.GetRoleData(id);
        bool isOwned = heroes.IsOwned(id);
        bool isInTeam = heroes.RoleFormationSaveData.FormationMap.ContainsKey(id);
        bool isReady = !isOwned && heroes.HasFragments(id);
        string amount = isOwned ? Written.Level(record.Level) : isReady ? "" : $"{record.fragment}/{hero.Pieces_num}";
        var frame = assets.AllRoleQualityForFragmentPair[hero.hero_quality];
        Cell.Show(frame, assets.GetRoleSprite($"face {hero.ID}"), amount);
        Cell.Icon.Colour = isOwned || isReady ? SKColors.White : Palette.Silhouette;
        Cell.Chosen.Active = InTeam.Active = isInTeam;
        Lock.Active = !isOwned && !isReady;
        Better.Active = heroes.WouldHelp(id);
        Ready.Active = isReady;
        Stars.Node.Active = isOwned;
        Stars.Show(record.StarLevel);
        Fragments.Node.Parent!.Active = !isOwned;
        FragmentSign.Active = !isReady;
        Fragments.Fill = Math.Min(1, record.fragment / (float)Math.Max(1, hero.Pieces_num));
        Fragments.Sprite = Kit.Sprite(isReady ? "bar/green" : "bar/orange");
        UnlockText.Text = isReady ? I18n.GetText("Role_btn_unlock") : "";
    }
}
