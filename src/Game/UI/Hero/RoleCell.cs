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

    /// <summary>The fragments suffice.</summary>
    public required Node Ready { get; init; }
    public required Image Fragments { get; init; }
    public required Label FragmentCount { get; init; }

    public static Node Template()
    {
        const float Size = 152;
        const float Corner = Size / 2 - 14;
        const float Foot = -80;
        var node = new Node("hero") { SizeDelta = new(Width, Height) };
        var cell = node.Cell(0, 20, Size);
        var button = cell.Frame.Pressable();
        button.isInDrag = true;
        var fragments = node.Bar(8, Foot, Size - 16, 26, "orange", out var count);
        fragments.Node.Parent!.Icon("fragment", 12 - Size / 2, 0, 40);
        node.Add(new RoleCell
        {
            Cell = cell,
            Button = button,
            Stars = node.Stars(0, Foot, 12),
            InTeam = cell.Node.Icon("check", Corner, Corner, 62).Node,
            Lock = cell.Node.Icon("lock", Corner, Corner, 54).Node,
            Ready = cell.Node.Mark(Corner, Corner),
            Fragments = fragments,
            FragmentCount = count,
        });
        return node;
    }

    public void Show(RoleData hero, RoleSaveData record, bool isOwned, bool isInTeam, AssetsManager assets)
    {
        var frame = assets.AllRoleQualityForFragmentPair[hero.hero_quality];
        Cell.Show(frame, assets.GetRoleSprite($"face {hero.ID}"), isOwned ? $"Lv.{record.Level}" : "");
        Cell.Chosen.Active = InTeam.Active = isInTeam;
        Stars.Node.Active = isOwned;
        Stars.Show(record.StarLevel);
        Fragments.Node.Parent!.Active = !isOwned;
        bool isReady = !isOwned && hero.Pieces_num > 0 && record.fragment >= hero.Pieces_num;
        Ready.Active = isReady;
        Lock.Active = !isOwned && !isReady;
        Cell.Icon.Colour = Lock.Active ? Palette.Silhouette : SKColors.White;
        ShowFragments(record.fragment, hero.Pieces_num, isReady);
    }

    void ShowFragments(int count, int needed, bool isReady)
    {
        Fragments.Fill = Math.Min(1, count / (float)Math.Max(1, needed));
        Fragments.Sprite = Kit.Sprite(isReady ? "bar/green" : "bar/orange");
        FragmentCount.Text = isReady ? I18n.GetText("Role_btn_unlock") : $"{count}/{needed}";
    }
}
