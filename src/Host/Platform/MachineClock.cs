using System.Globalization;

namespace Host;

/// <summary>What the machine knows of time. Tests put their own in its place.</summary>
public class MachineClock
{
    const string BootIdentityFile = "/proc/sys/kernel/random/boot_id";
    const string UptimeFile = "/proc/uptime";

    public virtual DateTime UtcNow => DateTime.UtcNow;

    /// <summary>How long the machine runs, its sleep included.</summary>
    public virtual TimeSpan SinceBoot => OperatingSystem.IsLinux()
        ? TimeSpan.FromSeconds(double.Parse(File.ReadAllText(UptimeFile).Split(' ')[0], CultureInfo.InvariantCulture))
        : TimeSpan.FromMilliseconds(Environment.TickCount64);

    /// <summary>Differs after every start of the machine; "" where it can't be told.</summary>
    public virtual string BootIdentity { get; } = File.Exists(BootIdentityFile) ? File.ReadAllText(BootIdentityFile).Trim() : "";
}
