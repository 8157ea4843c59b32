using Host;

namespace Art.Tests;

/// <summary>The battle waits for these clips by name; one that is missing or never fires would stop it.</summary>
public sealed class FighterTests
{
    public static TheoryData<string, Func<IEnumerable<Figure>>, string[], string[]> Fighters => new()
    {
        { "monsters", () => Monsters.All.Select(Monsters.Make), ["idle", "move", "hit", "die"], [] },
        { "bosses", () => Bosses.All.Select(Bosses.Make), ["idle", "move", "hit", "die"], ["attack", "slam", "shoot"] },
        { "chests", () => Chests.All.Select(Chests.Make), ["idle", "move", "hit", "die"], ["attack"] },
        { "dummy", () => [Dummy.Make()], ["idle", "move", "hit", "die"], ["attack"] },
        { "turrets", () => [Turrets.Make()], ["idle", "jiqiren", "gaoneng", "xianyu"], ["attack"] },
        { "drone", () => [Drone.Make()], ["idle"], ["attack"] },
    };

    [Theory]
    [MemberData(nameof(Fighters))]
    public void Every_fighter_has_its_clips_and_every_attack_fires(
        string kind, Func<IEnumerable<Figure>> make, string[] clips, string[] attacks)
    {
        var faults = new List<string>();
        foreach (var figure in make())
        {
            faults.AddRange(Missing(figure, [.. clips, .. attacks]));
            faults.AddRange(attacks.Where(attack =>
                !Fires(figure, attack)).Select(attack => $"{figure.Name}: {attack} never fires"));
        }
        Assert.True(faults.Count == 0, $"{kind}: {string.Join("; ", faults)}");
    }

    [Fact]
    public void Every_effect_has_the_clips_that_the_battle_waits_for()
    {
        (Figure Figure, string[] Clips)[] effects =
        [
            (DeathEffects.Make(), ["bone", "nobone", "puff"]),
            (DeathEffects.MakeTreasure(), ["die"]),
            (HealEffect.Make(), ["qian", "hou"]),
            (LevelUpEffects.Make(), ["qianmian", "houmian"]),
            (StrikeEffects.MakeClaws(), ["tutong"]),
            (StrikeEffects.MakeBite(), ["tutong"]),
            (StrikeEffects.MakeQuake(), ["tutong"]),
            (BossWarning.Make(), ["animation"]),
            (VictoryBanner.Make(), ["general", "boss"]),
            (SpeedSign.Make(), ["animation"]),
            (CampFire.Make(), ["idle"]),
            (AwardEffects.Make(), ["coin_1", "coin_2", "coin_3", "zuanshi_1", "tili_1", "qianghuashi_1"]),
            (PrizeEffects.Make(), ["1", "2", "3", "4", "1_idle", "2_idle", "3_idle", "4_idle"]),
            (BoxEffects.MakeOpening(), ["lv.1", "lv.2", "lv.3", "lv.4", "lv.5"]),
            (BoxEffects.MakeDrop(), ["die"]),
            (MintEffects.Make(), ["idle", "x1", "x1.5", "x2", "x3"]),
            (TrunkEffects.Make(), ["bigat"]),
            (SlotEffects.MakeCoinDrop(), ["green"]),
            (SlotEffects.MakeRate(), ["x10", "X5"]),
            (SignEffects.MakeBattery(), ["1", "2", "3"]),
            (SignEffects.MakePower(), ["jiantou"]),
            .. SlotEffects.Highlights.Select(number => (SlotEffects.MakeHighlight(number), new[] { "texiao" })),
        ];
        Assert.Empty(effects.SelectMany(effect => Missing(effect.Figure, effect.Clips)));
    }

    static IEnumerable<string> Missing(Figure figure, string[] clips) =>
        clips.Where(clip => !(figure.Rig.FindClip(clip)?.Length > 0)).Select(
            clip => $"{figure.Name}: no clip '{clip}'");

    /// <summary>Plays the clip once, as a unit does.</summary>
    static bool Fires(Figure figure, string attack)
    {
        var stage = new Stage();
        var puppet = new Node(figure.Name).Under(stage.Field).Add(new Puppet { Rig = figure.Rig });
        int shots = 0;
        bool isOver = false;
        puppet.Happened += name => shots += name == "gongji" ? 1 : 0;
        puppet.Complete += _ => isOver = true;
        puppet.Play(attack, loop: false);
        stage.Play(puppet.LengthOf(attack) + 0.1f);
        return shots > 0 && isOver;
    }
}
