namespace Marrowfel;

/// <summary>One floor of the stone dungeon.</summary>
public sealed class StoneDungeon : DiamondDungeon;
