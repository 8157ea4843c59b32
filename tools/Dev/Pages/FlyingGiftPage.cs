using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>A gift that was caught. The subject is the number of its prize, 1 to 5.</summary>
public sealed class FlyingGiftPage : GamePage
{
    public override string[] States => ["1", "3", "4", "5"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        GrownPlayer.Give(game, "");
        int id = Subject == "" ? 2 : int.Parse(Subject);
        var prize = game.Need<AssetsManager>().FlyItems.Find(row => row.Id == id)!;
        int coins = game.Need<CasinoManager>().GetCurrentAlchemy().coin1;
        game.Need<FlyAdExecutor>().Show(new FlyingGift(game, prize, coins, factor: 3));
    }
}
