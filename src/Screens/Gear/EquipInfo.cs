using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>Tells more about a piece of gear: its slot, level and bonus, and what its set gives.</summary>
public sealed partial class EquipInfo : Component
{
    const string Reached = "<color=#23963A>{0}</color>";

    /// <summary>Everything around it; a tap there closes it.</summary>
    public required IButton Ground { get; init; }
    public required IButton CloseButton { get; init; }

    public required ItemCell Cell { get; init; }
    public required Label Title { get; init; }
    public required Label Slot { get; init; }
    public required Label Bonus { get; init; }
    public required Label SetTitle { get; init; }
    public required Label[] SetLines { get; init; }

    /// <summary>What the hero wears in a slot.</summary>
    public void Show(RoleSaveData hero, EEquipType slot, RoleDataManager heroes, AssetsManager assets) =>
        Node.Tell(() => Fill(hero, slot, heroes, assets));

    public void Close() => Node.Active = false;

    protected override void Start()
    {
        Ground.onClick.AddListener(Close);
        CloseButton.onClick.AddListener(Close);
    }

    void Fill(RoleSaveData hero, EEquipType slot, RoleDataManager heroes, AssetsManager assets)
    {
        int level = hero.EquipLevel[slot];
        if (heroes.Equip(slot, hero.characterType, level) is not { } piece)
            return;
        Show(piece, level, assets);
        int pieces = heroes.SuitFoeNumber(hero).GetValueOrDefault(piece.quality);
        ShowSet(assets.SuitPair.GetValueOrDefault(piece.quality), pieces);
    }

    void Show(EquipDataConfig piece, int level, AssetsManager assets)
    {
        Node.Active = true;
        Cell.Show(assets.AllEquipQualityPair[piece.quality], assets.GetEquipSprite(piece.Icon), "");
        Title.Text = I18n.GetText(piece.NameKey);
        string slot = piece.type switch
        {
            EEquipType.Weapon => "Pack_title_weapon",
            EEquipType.Head => "Pack_title_helmet",
            _ => "Pack_title_costume",
        };
        var attribute = EquipSlots.AttributeOf(piece.type);
        var (attack, defence, health) = assets.GetEqForLevelData(0, piece.type, level);
        Slot.Text = $"{I18n.GetText(slot)} · {Written.Level(level)}";
        string gain = string.Format(Reached, AttributeText.Gain(attribute, attack + defence + health));
        Bonus.Text = $"{AttributeText.Name(attribute)} {gain}";
    }

    /// <param name="pieces">How many of the set the hero wears.</param>
    void ShowSet(Suit? set, int pieces)
    {
        SetTitle.Text = set == null ? "" : I18n.GetFormattedText("Equip_text_setbonuses2", pieces);
        for (int i = 0; i < SetLines.Length; i++)
            SetLines[i].Text = set == null ? "" : SetLine(set, i, pieces);
    }

    static string SetLine(Suit set, int tier, int pieces)
    {
        string? count = I18n.GetFormattedText("Equip_text_bonuses", set.SuitNub[tier]);
        var type = set.SuitType[tier];
        string gain = $"{AttributeText.Name(type)} {AttributeText.Gain(type, set.SuitValue[tier])}";
        return $"{count}: {(pieces >= set.SuitNub[tier] ? string.Format(Reached, gain) : gain)}";
    }
}
