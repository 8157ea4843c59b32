namespace Art;

/// <summary>A way to strike with a saw, or to fire a gun. All hit in the same moment.</summary>
public enum Stroke
{
    /// <summary>From above, with one arm's swing.</summary>
    Slash,

    /// <summary>Forwards, and bites twice.</summary>
    Thrust,

    /// <summary>With both hands over the head.</summary>
    Chop,

    /// <summary>From low behind to high in front.</summary>
    Sweep,

    /// <summary>Once around in front of a body that leans back.</summary>
    Whirl,

    /// <summary>Fires standing.</summary>
    Aim,

    /// <summary>Fires on one knee.</summary>
    Kneel,

    /// <summary>Fires low; the muzzle jumps up.</summary>
    Hip,

    /// <summary>Raised and tipped forwards.</summary>
    Pour,

    /// <summary>Nods before the shot, as if counting.</summary>
    Beat,
}
