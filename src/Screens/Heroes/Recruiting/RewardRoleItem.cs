using System.Globalization;
using System.Numerics;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>A card of a draw: its back tells how rare it is, its face who or what came.</summary>
public sealed partial class RewardRoleItem : Component
{
    /// <summary>Half a turn.</summary>
    public const float TurnTime = 0.18f;

    const float ShakeTime = 0.5f;

    /// <summary>In which the bow comes off.</summary>
    const float UntieTime = 0.2f;

    /// <summary>Of the ribbon that says so.</summary>
    const float NewSize = 0.6f;

    public required Node Back { get; init; }
    public required Image BackFrame { get; init; }
    public required Node Bow { get; init; }
    public required Node Face { get; init; }
    public required HeroFrame Portrait { get; init; }
    /// <summary>Leads to all about a hero.</summary>
    public required IButton About { get; init; }

    public required Image Class { get; init; }
    public required Label Name { get; init; }
    public required Label Amount { get; init; }

    /// <summary>How many fragments there are now, of as many as the hero or his next star takes.</summary>
    public required Image Fragments { get; init; }
    public required Label FragmentsText { get; init; }
    public required Label New { get; init; }

    /// <summary>Flashes when a rare card turns.</summary>
    public required Image Flash { get; init; }

    /// <summary>Its scale at rest.</summary>
    public float Size { get; set; } = 1;

    public ERoleQuality Quality { get; private set; }

    /// <summary>A Red hero or a fragment of one.</summary>
    public bool IsRed { get; private set; }

    /// <summary>Not a fragment.</summary>
    public bool IsHero { get; private set; }

    /// <summary>Who came, or what.</summary>
    public string Id { get; private set; } = "";

    public void Show(RewardData data, AssetsManager assets, RoleDataManager heroes)
    {
        IsHero = data.eGoodsType == EGoodsType.Role;
        Id = data.id.ToString(CultureInfo.InvariantCulture);
        var hero = IsHero ? assets.RoleDataPair[Id] : assets.RoleDatas.Find(row => row.Pieces_id == data.id);
        if (hero != null)
            Show(hero, assets);
        else
            Show(assets.ItemPair[data.id], assets);
        BackFrame.Sprite = assets.AllRoleQualityPair[Quality];
        New.Say(static () => I18n.GetText("Role_text_new"));
        New.Node.Parent!.Active = IsHero;
        New.Node.Parent!.Scale = Vector2.Zero;
        About.Node.Active = IsHero;
        ShowFragments(IsHero ? null : hero?.ID, heroes);
        Amount.Node.Parent!.Active = !IsHero;
        Amount.Text = $"x{data.profitValue}";
        Flash.Node.Alpha = 0;
        Bow.Scale = Vector2.One;
        Bow.Anchored = Vector2.Zero;
        Bow.Alpha = 1;
        Turn(isFace: false);
    }

    /// <summary>
    /// Loses its bow and turns over at a time of a sequence; a Red one shakes first. Returns when it has.
    /// </summary>
    public float Turn(Sequence show, float at)
    {
        if (IsRed)
        {
            show.Insert(at, Node.ShakeAngle(7, ShakeTime, 14, 0.2f));
            at += ShakeTime;
            show.Insert(at, Flash.Node.FadeTo(1, TurnTime));
            show.Insert(at + TurnTime, Flash.Node.FadeTo(0, 3 * TurnTime));
        }
        show.Insert(at - UntieTime, Bow.ScaleTo(1.35f, UntieTime).Ease(Ease.OutBack));
        show.Insert(at - UntieTime / 2, Bow.AnchorTo(new(0, Height / 2), UntieTime));
        show.Insert(at, Bow.FadeTo(0, TurnTime / 2));
        show.Insert(at, Node.ScaleTo(new Vector2(0, Size), TurnTime).Ease(Ease.InSine));
        show.CallAt(at + TurnTime, () => Turn(isFace: true));
        show.Insert(at + TurnTime, Node.ScaleTo(Size, TurnTime).Ease(Ease.OutBack));
        show.Insert(at + 2 * TurnTime, New.Node.Parent!.ScaleTo(NewSize, 0.25f).Ease(Ease.OutBack));
        return at + 2 * TurnTime;
    }

    void ShowFragments(string? hero, RoleDataManager heroes)
    {
        int needed = hero == null ? 0 : heroes.FragmentsNeeded(hero);
        Fragments.Node.Parent!.Active = needed > 0;
        if (needed <= 0)
            return;
        int owned = heroes.GetRoleData(hero!).fragment;
        Fragments.Fill = Math.Min(1, owned / (float)needed);
        FragmentsText.Text = $"{owned}/{needed}";
    }

    void Turn(bool isFace)
    {
        Face.Active = isFace;
        Back.Active = !isFace;
    }

    void Show(RoleData hero, AssetsManager assets)
    {
        Quality = hero.hero_quality;
        IsRed = Quality == ERoleQuality.Red;
        Portrait.Show(Quality, assets.GetRoleSprite(hero.IconID), assets);
        Class.Sprite = assets.GetRoleSprite(hero.ProfessionIcon);
        Class.Node.Active = true;
        Name.Say(() => I18n.GetText(hero.NameID));
    }

    /// <summary>Fragments of any hero, and whatever else a draw may hold.</summary>
    void Show(Item item, AssetsManager assets)
    {
        Quality = item.Quality switch
        {
            EItemQuality.Red => ERoleQuality.Red,
            EItemQuality.Epic => ERoleQuality.Epic,
            _ => ERoleQuality.Superior,
        };
        IsRed = false;
        Portrait.Show(Quality, assets.GetItemSprite(item.ItemId), assets);
        Class.Node.Active = false;
        Name.Say(() => I18n.GetText(item.NameDes[0]));
    }
}
