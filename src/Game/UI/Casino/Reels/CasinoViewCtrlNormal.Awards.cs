using Brast;
using Host;

namespace Marrowfel.UI;

// From the last reel's stop to the end of the spin.
partial class CasinoViewCtrlNormal
{
    /// <summary>More awards than this are "x10".</summary>
    const int Few = 5;

    /// <summary>Seconds for which the lamps dance around three equal symbols.</summary>
    const float LampTime = 1.5f;

    void Celebrate(SlotPrize prize)
    {
        foreach (int reel in prize.Reels)
            Reels[reel].ShowWin();
        if (prize.IsThreeOfAKind)
            LightUp(prize.Kind);
        else
            Lamps.IsRolling = false;
        if (prize.IsJackpot && ThisScope.Need<UserManager>().ShakeFlag.Value)
            Node.ShakePlace(new(14, 9), 0.5f);
        if (prizes.Count > 1)
            Play(Rate, prizes.Count > Few ? "x10" : "X5");
        var complete = Complete;
        bool hasPopup = !casinoManager.CasinoAuto.Value;
        bool isList = hasPopup && prizes.Count > 1;
        if (prize.IsJackpot)
            FlyHome(prize, isList ? () => ShowPopup(complete) : complete);
        else if (isList)
            popup = Tweens.Wait(PopupDelay, () => ShowPopup(complete)).For(Node);
        else if (hasPopup && prize.Kind is (EGoodsType.Key or EGoodsType.battery))
            ShowPopup(complete);
        else
            FlyHome(prize, complete);
    }

    void LightUp(EGoodsType kind)
    {
        Play(Highlights[kind switch { EGoodsType.Diamond => 1, EGoodsType.Ap => 2, _ => 0 }], "texiao");
        Tweens.Wait(LampTime, () => Lamps.IsRolling = rollingReels > 0).For(Node);
    }

    static void Play(Puppet effect, string clip)
    {
        effect.Node.Active = true;
        effect.Play(clip, loop: false, mix: 0);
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
        foreach (var effect in Highlights.Append(Rate))
            effect.Node.Active = false;
        foreach (var reel in Reels)
            reel.HideWin();
    }
}
