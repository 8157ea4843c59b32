using Brast;

namespace Marrowfel;

/// <summary>Leads the battles of the dungeons and settles them.</summary>
public sealed class DungeonManager : AbstractSystem, ITick
{
    /// <summary>The running dungeon; Normal while there is none.</summary>
    public BindableProperty<EDungeonType> DungeonType { get; } = new(EDungeonType.Normal);

    /// <summary>What the buffs of a run add to an attribute; nothing while there is no run.</summary>
    public float TypeForValue(IntensifyType type) => 0;

    protected override void OnInit()
    {
    }

    void ITick.Tick(float deltaTime)
    {
    }

    public bool DungeonFlag => DungeonType.Value != EDungeonType.Normal;

    /// <summary>Whether the running dungeon has a time limit.</summary>
    public bool ShowTimmer => false;

    /// <summary>Seconds that are left of a run.</summary>
    public BindableProperty<int> Timmer { get; } = new(0);
}
