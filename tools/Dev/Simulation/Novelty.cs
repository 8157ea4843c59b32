using Marrowfel;

namespace Dev.Simulation;

/// <summary>Something that players find when they reach a stage.</summary>
sealed record Novelty(string Name, int Stage)
{
    /// <summary>What opens from the slot machine on, in order.</summary>
    public static Novelty[] All(AssetsManager tables)
    {
        Novelty[] all =
        [
            new("slot machine", HabitPlayer.FirstSpins), At("heroes", Feature.Heroes), At("boxes", Feature.Boxes),
            At("recruiting", Feature.Recruiting), At("tasks, coin exchange", Feature.Tasks),
            At("reward bubble", Feature.FlyingGifts), new("starter pack", HabitPlayer.StarterStage),
            At("sign-in, free card, wheel", Feature.Rewards), At("battery", Feature.Battery),
            At("stone dungeon", Feature.Dungeons), At("tower", Feature.Tower), At("daily store", Feature.DailyStore),
            At("diamond dungeon", Feature.DiamondDungeon), At("boosts", Feature.Boosts),
            At("gold dungeon", Feature.GoldDungeon), At("abyss", Feature.Abyss),
            At("better batteries", Feature.BetterBatteries), At("drone", Feature.Drone),
        ];
        return [.. all.OrderBy(static opening => opening.Stage)];

        Novelty At(string name, Feature feature) => new(name, tables.OpeningOf(feature));
    }
}
