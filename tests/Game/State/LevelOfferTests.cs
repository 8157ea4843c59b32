using Marrowfel;
using Utility;

namespace Game.Tests.State;

/// <summary>How many levels a press brings, at 10 coins for each level that the player has.</summary>
public sealed class LevelOfferTests
{
    [Theory]
    [InlineData(1, 74, 12_750, 50, 12_750)]
    [InlineData(1, 74, 12_749, 10, 550)]
    [InlineData(1, 74, 360, 5, 150)]
    [InlineData(1, 74, 60, 1, 10)]
    [InlineData(1, 74, 9, 0, 10)]
    [InlineData(17, 20, 1_000_000, 1, 170)]     // three levels to the limit
    [InlineData(20, 20, 1_000_000, 0, 200)]
    [InlineData(25, 20, 1_000_000, 0, 250)]     // the limit was moved below the player
    public void A_press_brings_the_largest_step_that_can_be_paid(
        int level, int limit, int coins, int levels, int price) =>
        Assert.Equal(
            new LevelOffer(levels, new BigNum(price)),
            LevelOffer.Make(level, limit, from => from * 10, new BigNum(coins)));
}
