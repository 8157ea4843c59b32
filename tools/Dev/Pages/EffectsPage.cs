using Art;
using Host;

namespace Dev.Pages;

/// <summary>Film strips of all effects of the battle.</summary>
public sealed class EffectsPage : Page
{
    static readonly (Func<Figure> Make, string Clip, string Skin, float Scale)[] Clips =
    [
        (DeathEffects.Make, "bone", "", 0.5f),
        (DeathEffects.Make, "nobone", "", 0.5f),
        (DeathEffects.MakeTreasure, "die", "green", 0.5f),
        (HealEffect.Make, "qian", "", 0.5f),
        (HealEffect.Make, "hou", "", 0.5f),
        (LevelUpEffects.Make, "qianmian", "", 0.45f),
        (LevelUpEffects.Make, "houmian", "", 0.45f),
        (StrikeEffects.MakeClaws, "tutong", "", 0.55f),
        (StrikeEffects.MakeBite, "tutong", "", 0.55f),
        (StrikeEffects.MakeQuake, "tutong", "", 0.4f),
        (CampFire.Make, "idle", "", 0.6f),
    ];

    public override void Build(Stage stage)
    {
        var meadow = new Meadow(stage);
        for (int i = 0; i < Clips.Length; i++)
        {
            var (make, clip, skin, scale) = Clips[i];
            meadow.Strip(make(), clip, 8, -470, 850 - i * 168, 134, scale, skin);
        }
        meadow.Make();
    }
}
