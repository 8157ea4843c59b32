using Brast;
using Host;

namespace Marrowfel.UI;

// From the last reel's stop to the end of the spin.
partial class CasinoViewCtrlNormal
{
    /// <summary>More awards than this are "x10".</summary>
    const int Few = 5;

    /// <summary>Seconds for which several awards are celebrated before the popup lists them.</summary>
    const float ListDelay = 1.2f;

    /// <summary>Seconds for which the winning reels shine.</summary>
    const float WinTime = 1;
    const float JackpotTime = 2;

    /// <summary>Seconds for which the lamps flash, for a pair and for three equal symbols.</summary>
    const float PairFlash = 0.5f;
    const float TripleFlash = 1.5f;

    /// <summary>Until the popup lists several awards.</summary>
    Tween? listing;

    /// <summary>Whoever doesn't wait for the list sees the awards fly.</summary>
    protected override void HurryAwards()
    {
        if (listing is not { Running: true })
            return;
        listing.Kill();
        FlyHome(winnings, static () => { });
    }

    void Celebrate(SlotPrize prize)
    {
        Shine(prize);
        int count = winnings.Prizes.Length;
        if (count > 1)
            Play(Rate, count > Few ? "x10" : "X5");
        bool hasPopup = CasinoManager.IsInSight.Value && !CasinoManager.CasinoAuto.Value;
        var (won, complete) = (winnings, Complete);
        if (!hasPopup)
            FlyHome(won, complete);
        else if (count > 1 && won.Jackpot != null)
            FlyHome(won, () => List(won, complete));
        else if (count > 1)
            listing = Tweens.Wait(ListDelay, () => List(won, complete)).For(Node);
        else if (prize.Kind is EGoodsType.Key or EGoodsType.battery)
            List(won, complete);
        else
            FlyHome(won, complete);
    }

    void Shine(SlotPrize prize)
    {
        foreach (int reel in prize.Reels)
            Reels[reel].ShowWin(winnings.Jackpot == null ? WinTime : JackpotTime);
        Lamps.IsRolling = false;
        if (prize.Reels.Length > 1)
            Lamps.Flash(prize.IsThreeOfAKind ? TripleFlash : PairFlash);
        if (!prize.IsThreeOfAKind)
            return;
        Play(Highlights[prize.Kind switch { EGoodsType.Diamond => 1, EGoodsType.Ap => 2, _ => 0 }], "texiao");
        if (winnings.Jackpot == null)
            Hear(AudioManager.Se_goodpop);
        else if (ThisScope.Need<UserManager>().ShakeFlag.Value)
            Node.ShakePlace(new(14, 9), 0.5f);
    }

    static void Play(Puppet effect, string clip)
    {
        effect.Node.Active = true;
        effect.Play(clip, loop: false, mix: 0);
    }

    /// <summary>What was won flies to where it belongs.</summary>
    void FlyHome(Winnings won, Action completed) => ThisScope.Need<CasinoRewardExecutor>().Show(
        new AwardShow(won, [.. won.Shown!.Reels.Select(reel => Reels[reel].Node)], completed));

    /// <summary>A popup lists what was won, unless the player has gone to another page meanwhile.</summary>
    void List(Winnings won, Action complete)
    {
        won.Pay();
        if (CasinoManager.IsInSight.Value)
            ShowList(won);
        complete();
    }

    void ShowList(Winnings won)
    {
        RewardData[] prizes = [.. won.Prizes.Select(prize => RewardData.Of(prize.Kind, (int)prize.Item, prize.Amount))];
        prizes[0].pauseScene = RewardData.ClosesItself;
        ThisScope.Need<RewardExecutor>().Show(prizes);
    }

    void HideEffects()
    {
        foreach (var effect in Highlights.Append(Rate))
            effect.Node.Active = false;
        foreach (var reel in Reels)
            reel.HideWin();
    }
}
