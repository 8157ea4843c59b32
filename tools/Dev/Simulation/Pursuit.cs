namespace Dev.Simulation;

/// <summary>What a player may leave out.</summary>
enum Pursuit
{
    Batteries,
    Gear,
    Drone,
    Boosts,
    Tower,
    Dungeons,
    Legend,
}
