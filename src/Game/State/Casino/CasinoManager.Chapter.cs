namespace Marrowfel;

// What the player's chapter is worth, here and wherever goods are granted.
partial class CasinoManager
{
    /// <summary>What coins of slot awards, dungeons, boxes and goods are multiplied by.</summary>
    public float CoinCoefficient()
    {
        int chapter = Chapter;
        return FirstOrLast(assetsManager.LevelCoinDrops, row => row.Level >= chapter).CoinDropMuti;
    }

    /// <summary>The coins that an exchange gives.</summary>
    public Alchemy GetCurrentAlchemy()
    {
        int chapter = Chapter;
        return FirstOrLast(assetsManager.AlchemyPair.Values, row => row.level >= chapter);
    }

    public PrizeWheelConfig GetCurrentPrizeWheel()
    {
        int chapter = Chapter;
        return FirstOrLast(assetsManager.PrizeWheelConfigs, row => row.roll_level >= chapter);
    }

    public ProfitAdConfig GetCurrentProfitAdConfig()
    {
        int level = sceneManager.SceneSaveData.LevelIndex;
        return FirstOrLast(assetsManager.ProfitAdConfigs, row => row.ad_level > level);
    }

    int Chapter => sceneManager.SceneSaveData.Chapter;

    static T FirstOrLast<T>(IEnumerable<T> rows, Func<T, bool> fits) where T : class =>
        rows.FirstOrDefault(fits) ?? rows.Last();
}
