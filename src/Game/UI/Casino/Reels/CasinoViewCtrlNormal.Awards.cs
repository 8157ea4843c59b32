using Brast;
using Host;

namespace Marrowfel.UI;

// From the last reel's stop to the end of the spin.
partial class CasinoViewCtrlNormal
{
    /// <summary>More awards than this are "x10".</summary>
    const int Few = 5;

    void Celebrate(SlotPrize prize)
    {
        foreach (int reel in prize.Reels)
            Reels[reel].ShowWin();
        if (prizes.Count > 1)
        {
            Rate.Node.Active = true;
            Rate.Play(prizes.Count > Few ? "x10" : "X5", loop: false, mix: 0);
        }
        var complete = Complete;
        bool isList = prizes.Count > 1 && !casinoManager.CasinoAuto.Value;
        if (prize.IsJackpot)
            FlyHome(prize, isList ? () => ShowPopup(complete) : complete);
        else if (isList)
            popup = Tweens.Wait(PopupDelay, () => ShowPopup(complete)).For(Node);
        else if (prizes is [{ Kind: EGoodsType.Key or EGoodsType.battery }])
            ShowPopup(complete);
        else
            FlyHome(prize, complete);
    }

    /// <summary>What was won flies to where it belongs; automatic spins aren't held up by a popup.</summary>
    void FlyHome(SlotPrize prize, Action completed)
    {
        Action[] pay = [.. promises];
        ThisScope.Need<CasinoRewardExecutor>().Show(new AwardShow(
            [.. prizes], [.. prize.Reels.Select(reel => Reels[reel].Node)], () => PayAll(pay), completed));
    }

    void ShowPopup(Action complete)
    {
        PayAll([.. promises]);
        ThisScope.Need<RewardExecutor>().Show([.. prizes.Select((prize, index) => new RewardData(
            prize.Kind, (int)prize.Item, prize.Kind == EGoodsType.Coin ? prize.Amount : prize.Amount.ToInt(), null, 1,
            index == 0 ? RewardPanel.ClosesItself : 0))]);
        complete();
    }

    static void PayAll(Action[] promises)
    {
        foreach (var pay in promises)
            pay();
    }

    void HideEffects()
    {
        popup?.Kill();
        Rate.Node.Active = false;
        foreach (var reel in Reels)
            reel.HideWin();
    }
}
