using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

// Nobody pays diamonds by habit, though a legend spin stands where the others do.
partial class CasinoPanel
{
    /// <summary>Seconds for which the button rests when a spin begins to cost diamonds.</summary>
    const float PriceNotice = 1;

    /// <summary>The spin that runs, or the last one, was the free one of the legend mode.</summary>
    bool isFree;

    /// <summary>The reels may spend diamonds by themselves until this legend mode is over.</summary>
    bool isLegendAutoAgreed;

    bool CostsDiamonds => vipFlag && LegendCost > 0 && !(isFree && casinoManager.CasinoPlaying.Value);

    bool MustAskForAuto => CostsDiamonds && !isLegendAutoAgreed;

    /// <summary>After the free spin. A press that has begun already meant that one.</summary>
    void AnnouncePrice()
    {
        casinoBtn.Exit(Stage.Pointer);
        casinoBtn.interactable = false;
        casinoBtn.Node.Pulse();
        ThisScope.Need<TipsExecutor>().Tell("Main_des_guide66");
        Tweens.Wait(PriceNotice, () =>
        {
            casinoBtn.interactable = true;
            if (casinoManager.CasinoAuto.Value)         // switched on meanwhile
                SpinNow();
        }).For(Node);
    }

    void AskForLegendAuto()
    {
        casinoBtn.Exit(Stage.Pointer);
        ThisScope.Need<CasinoCloseExecutor>().Show(
            () => I18n.GetFormattedText("Main_des_legendauto", casinoManager.GetLegendPoolData().Consumvalue),
            () =>
            {
                if (!vipFlag || vipCloseFlag)
                    return;
                isLegendAutoAgreed = true;
                SetAuto(true);
            });
    }
}
