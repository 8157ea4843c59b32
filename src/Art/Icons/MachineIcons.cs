namespace Art;

/// <summary>The turrets and the drone, as they stand in the battle.</summary>
static class MachineIcons
{
    public static readonly Icon[] All =
    [
        new("robot turret", pen => Turret(pen, Turrets.Robot)),
        new("coil turret", pen => Turret(pen, Turrets.Coil)),
        new("fish turret", pen => Turret(pen, Turrets.Fish)),
        new("drone", pen => pen.At(-4, 10, 0, () => Drone.Draw(pen), 0.74f)),
    ];

    static void Turret(Pen pen, Turret turret) => pen.At(-22, 84, 0, () => Turrets.Draw(pen, turret), 0.9f);
}
