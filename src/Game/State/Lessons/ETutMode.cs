namespace Marrowfel;

/// <summary>The lessons.</summary>
public enum ETutMode
{
    BattleStart = 0,
    FirstSlot = 1,
    DungeonTower = 2,
    RoleShow = 3,
    RoleLevel = 4,
    EquipLevel = 5,
    FirstBuy = 6,
    Recruit = 7,
    CasinoUnlock = 8,
}
