using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>A hero's portrait in the frame of the hero's rarity, with class, level, name, stars and power.</summary>
public sealed class HeroCard : Component
{
    public required HeroFrame Portrait { get; init; }
    public required Image Class { get; init; }
    public required Label Level { get; init; }
    public required Label Name { get; init; }
    public required StarRow Stars { get; init; }
    public required Label Power { get; init; }

    /// <summary>Who it is; what the hero has reached is up to the caller.</summary>
    public void Show(RoleData hero, AssetsManager assets)
    {
        Portrait.Show(hero.hero_quality, assets.GetRoleSprite(hero.IconID), assets);
        Class.Sprite = assets.GetRoleSprite(hero.ProfessionIcon);
        Name.Text = I18n.GetText(hero.NameID);
    }
}
