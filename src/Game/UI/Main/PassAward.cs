namespace Marrowfel.UI;

/// <summary>What a cleared stage pays, and its badge.</summary>
public sealed class PassAward(LevelConfig levelConfig)
{
    // Three lists side by side.
    public readonly EGoodsType[] ActAward = [.. levelConfig.ActAward];
    public readonly int[] Rewards = [.. levelConfig.Rewards];
    public readonly int[] ActAwardNum = [.. levelConfig.ActAwardNum];

    public readonly string StageIcon = levelConfig.StageIcon;
}
