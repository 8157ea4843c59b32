namespace Marrowfel;

/// <summary>What opens as the campaign goes on, by its number in the table of openings.</summary>
public enum Feature
{
    Battery = 1,
    Boxes = 2,
    Heroes = 3,
    Dungeons = 4,
    Recruiting = 6,
    DailyStore = 7,
    Rewards = 8,
    Tasks = 9,

    /// <summary>Not a stage: the hero that a new player begins with.</summary>
    FirstHero = 10,
    FlyingGifts = 11,
    Tower = 12,
    DiamondDungeon = 13,
    GoldDungeon = 14,
    Abyss = 15,
    Boosts = 16,
    BetterBatteries = 17,
    Drone = 18,
}
