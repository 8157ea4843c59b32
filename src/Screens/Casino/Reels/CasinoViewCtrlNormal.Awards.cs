using Brast;
using Host;

namespace Marrowfel.UI;

// From the last reel's stop to the end of the spin.
partial class CasinoViewCtrlNormal
{
    /// <summary>More awards than this are "x10".</summary>
    const int Few = 5;

    /// <summary>Seconds for which the winning reels shine.</summary>
    const float WinTime = 1;
    const float JackpotTime = 2;

    /// <summary>Seconds for which the lamps flash, for a pair and for three equal symbols.</summary>
    const float PairFlash = 0.5f;
    const float TripleFlash = 1.5f;

    void Celebrate(SlotPrize prize)
    {
        Shine(prize);
        int count = Won.Prizes.Length;
        if (count > 1)
            Play(Rate, count > Few ? "x10" : "X5");
        bool isRead = CasinoManager.IsInSight.Value && !CasinoManager.CasinoAuto.Value;
        bool isListed = isRead && (count > 1 || prize.Kind is EGoodsType.Key or EGoodsType.battery);
        if (isListed)
            Haul.Show(Won.Gains, AssetsManager);
        Node[] reels = [.. prize.Reels.Select(reel => Reels[reel].Node)];
        ThisScope.Need<CasinoRewardExecutor>().Show(new AwardShow(Won, reels, Complete) { IsListed = isListed });
    }

    void Shine(SlotPrize prize)
    {
        foreach (int reel in prize.Reels)
            Reels[reel].ShowWin(Won.Jackpot == null ? WinTime : JackpotTime);
        Lamps.IsRolling = false;
        if (prize.Reels.Length > 1)
            Lamps.Flash(prize.IsThreeOfAKind ? TripleFlash : PairFlash);
        if (!prize.IsThreeOfAKind)
            return;
        Play(Highlights[prize.Kind switch { EGoodsType.Diamond => 1, EGoodsType.Ap => 2, _ => 0 }], "texiao");
        if (Won.Jackpot == null)
            Hear(AudioManager.Se_goodpop);
        else if (ThisScope.Need<UserManager>().ShakeFlag.Value)
            Node.ShakePlace(new(14, 9), 0.5f);
    }

    static void Play(Puppet effect, string clip)
    {
        effect.Node.Active = true;
        effect.Play(clip, loop: false, mix: 0);
    }

    void HideEffects()
    {
        foreach (var effect in Highlights.Append(Rate))
            effect.Node.Active = false;
        foreach (var reel in Reels)
            reel.HideWin();
        Haul.Hide();
    }
}
