using System.Globalization;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>What a cell of the reward popup shows.</summary>
sealed record RewardLook(Sprite? Frame, Sprite? Icon, Sprite? HeroClass, string? Name, string Amount, float Rate)
{
    public static RewardLook Of(RewardData data, AssetsManager assets)
    {
        string amount = $"x{data.profitValue}";
        var hero = data.eGoodsType == EGoodsType.Role
            ? assets.RoleDataPair.GetValueOrDefault(data.id.ToString(CultureInfo.InvariantCulture))
            : null;
        if (hero != null)
            return new(
                assets.AllRoleQualityPair[hero.hero_quality], assets.GetRoleSprite(hero.IconID),
                assets.GetRoleSprite(hero.ProfessionIcon), I18n.GetText(hero.NameID), amount, data.rate);
        var item = assets.ItemPair[data.id];
        return new(
            FrameOf(data, item, assets), assets.GetItemSprite(data.id), null, I18n.GetText(item.NameDes[0]), amount,
            data.rate);
    }

    /// <summary>A piece of a hero has the hero's colour.</summary>
    static Sprite FrameOf(RewardData data, Item item, AssetsManager assets)
    {
        var hero = data.eGoodsType == EGoodsType.RoleFragment
            ? assets.RoleDatas.Find(row => row.Pieces_id == data.id)
            : null;
        return hero == null
            ? assets.GetItemQuality(item.Quality)
            : assets.AllRoleQualityForFragmentPair[hero.hero_quality];
    }
}
