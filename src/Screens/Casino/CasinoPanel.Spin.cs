using Brast;
using Host;
using OrvaneSDK.Internationalization;
using Utility;

namespace Marrowfel.UI;

// How a spin is asked for, paid and ended.
partial class CasinoPanel
{
    /// <summary>How much faster the reels get when somebody can't wait.</summary>
    const float Hurry = 2.5f;

    public CasinoViewCtrlNormal casinoNormal = null!;

    SoundSource reelSound = null!;

    int Cost => casinoManager.GetCasinoPoolData().Consumvalue * Rate;

    bool CanPay => vipFlag
        ? profitManager.DiamondProperty.Value >= new BigNum(LegendCost)
        : profitManager.ApProperty.Value >= Cost;

    /// <summary>
    /// Also while the awards of the last spin are still flying. Rolling reels only hurry: the player wants to see them.
    /// </summary>
    void SpinNow()
    {
        if (casinoManager.CasinoPause.Value || isChanging)
            return;
        if (casinoManager.CasinoPlaying.Value && !View.Skip())
            View.SetSpeed(Hurry);
        if (casinoManager.CasinoPlaying.Value || isChanging)
            return;
        audioManager.PlayFxOnce(AudioManager.Se_slotbutton, false, 1);
        CasinoBegin();
    }

    void CasinoBegin()
    {
        if (!(vipFlag ? PayDiamonds() : PayEnergy()))
            return;
        casinoManager.CasinoPlaying.Value = true;
        AudioSpeedChanged(1);
        reelSound.Play();
        View.Begin(CasinoStoped, CasinoCompleted, AudioSpeedChanged, vipFlag ? 1 : Rate);
        SetSpeed();
    }

    bool PayEnergy()
    {
        int cost = Cost;
        if (profitManager.ApProperty.Value < cost)
            return Refuse("Main_title_notenough");
        profitManager.ApProperty.Value -= cost;
        ThisScope.Need<TaskManager>().SetTaskValve(TaskTypes.Spins, Rate);
        ReportPrice(EventManager.VL_Normal, EProfitEventType.stamina, cost);
        return true;
    }

    /// <summary>The first spin of a legend mode is free, and no task counts it.</summary>
    bool PayDiamonds()
    {
        if (profitManager.ProfitSaveData.CasinoFree)
        {
            profitManager.ProfitSaveData.CasinoFree = false;
            profitManager.SaveData();
            return true;
        }
        var cost = new BigNum(LegendCost);
        if (profitManager.DiamondProperty.Value < cost)
            return Refuse("Main_des_nodiamond");
        profitManager.DiamondProperty.Value -= cost;
        ThisScope.Need<TaskManager>().SetTaskValve(TaskTypes.Spins, 1);
        ReportPrice(EventManager.VL_Legend, EProfitEventType.diamond, LegendCost);
        return true;
    }

    void AudioSpeedChanged(float value) => reelSound.Pitch = value;

    void CasinoStoped()
    {
        reelSound.Stop();
        View.Idle();
    }

    void CasinoCompleted()
    {
        casinoManager.CasinoPlaying.Value = false;
        CheckLegend();
        if (casinoManager.CasinoAuto.Value)
            CasinoBegin();
    }

    bool Refuse(string reason)
    {
        casinoManager.CasinoAuto.Value = false;
        ThisScope.Need<TipsExecutor>().Show(I18n.GetText(reason));
        return false;
    }

    void ReportPrice(string machine, EProfitEventType currency, int price) =>
        eventManager.OnEventVL_Array(EventManager.VL_counting, new()
        {
            [EventManager.VL_target_key] = EventManager.VL_exchange,
            [EventManager.VL_target_id] = machine,
            [EventManager.VL_res_list] = new Dictionary<EProfitEventType, float> { [currency] = -price }.ToJson(),
        });

    void MuteReels() =>
        reelSound.Mute = !ThisScope.Need<UserManager>().SoundFxFlag.Value || !casinoManager.IsInSight.Value;

    void SetSpeed()
    {
        var speed = vipFlag ? casinoManager.CasinoVipSpeed : casinoManager.CasinoSpeed;
        View.SetSpeed(casinoManager.CasinoPause.Value ? 0 : speed.Value);
    }
}
