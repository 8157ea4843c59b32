using Brast;
using Host;
using Marrowfel;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>
/// One piece of gear. Subjects: "poor" too few stones, "top" nothing is left to raise, "costume" another piece, "ask"
/// the question before gear is taken apart, "apart" the stones that it gave.
/// </summary>
public sealed class PackPage : GamePage
{
    public override string[] States => ["poor", "top", "costume", "ask", "apart"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        const int Stones = 1250;
        GrownPlayer.Give(game, Subject);
        if (Subject == "ask")
            game.Need<SellConfirm2Executor>().Show(null, Stones);
        else if (Subject == "apart")
            game.Need<SellResultExecutor>().Show(Stones, null);
        else
            game.Need<PacksackExecutor>().Show(
                GrownPlayer.Team[0], Subject == "costume" ? EEquipType.Body : EEquipType.Weapon);
    }
}
