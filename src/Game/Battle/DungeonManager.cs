using System.Numerics;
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

    /// <summary>All damage that the player's side has done in this run.</summary>
    public float DamageAmount { get; set; }

    /// <summary>What the last monster of a floor leaves behind.</summary>
    /// <param name="anchors">Where it was hit, and where it stood.</param>
    public void ItemDrop(EBattleResult result, Vector3[] anchors) => Unbuilt.Asked(this);
}
