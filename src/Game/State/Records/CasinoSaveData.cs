namespace Marrowfel;

/// <summary>How often the reels have turned.</summary>
public sealed class CasinoSaveData
{
    /// <summary>All spins ever, normal and legend.</summary>
    public int AllCount;

    /// <summary>Normal spins ever; also the key of the scripted results.</summary>
    public int NormalCount;

    /// <summary>
    /// Legend spins in the current legend window; the slot panel sets it to 0 when a window opens and reports it when
    /// the window closes.
    /// </summary>
    public int VipCount;

    /// <summary>A saved on/off setting mirrored by EquipAttRepeat; nothing else reads it.</summary>
    public bool EquipAttributeRepeat = true;

    /// <summary>The ten-spin attribution event has been sent.</summary>
    public bool Attribution;
}
