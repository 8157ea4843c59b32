using Brast;

namespace Marrowfel;

/// <summary>Leads the battles of the dungeons and settles them.</summary>
public sealed class DungeonManager : AbstractSystem, ITick
{
    /// <summary>The running dungeon; Normal while there is none.</summary>
    public BindableProperty<EDungeonType> DungeonType { get; } = new(EDungeonType.Normal);

    protected override void OnInit()
    {
    }

    void ITick.Tick(float deltaTime)
    {
    }
}
