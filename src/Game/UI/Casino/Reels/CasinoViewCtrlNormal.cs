using Brast;
using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>
/// The three reels that cost energy. Each reel rolls and stops as the drawn award's row says, which may let the player
/// wait for the last one.
/// </summary>
public sealed partial class CasinoViewCtrlNormal : CasinoViewCtrl
{
    /// <summary>The cells from which a reel rolls and at which it rests.</summary>
    const int BeginSlotIndex = 12;
    const int ResultSlotIndex = 1;
    const int CellCount = 15;

    const float LeapTime = 0.1f;

    /// <summary>Seconds between the starts of two reels.</summary>
    const float ReelDelay = 0.25f;

    /// <summary>Seconds for which several awards are celebrated before the popup lists them.</summary>
    const float PopupDelay = 1.2f;

    /// <summary>The award whose weight the pool adjusts.</summary>
    const string id = "360001";

    readonly List<SlotPrize> prizes = [];
    readonly List<Action> promises = [];
    AssetsManager assetsManager = null!;
    CasinoManager casinoManager = null!;
    AudioManager audioManager = null!;
    SlotCashier cashier = null!;
    SlotPrize? shown;
    Tween? popup;
    int rollingReels;

    public required SlotReel[] Reels { get; init; }
    public required MachineLamps Lamps { get; init; }

    /// <summary>
    /// Light around three equal symbols: for diamonds the second, for energy the third, for all others the first.
    /// </summary>
    public required Puppet[] Highlights { get; init; }

    /// <summary>How many awards were won at once.</summary>
    public required Puppet Rate { get; init; }

    public override void Init()
    {
        assetsManager = ThisScope.Need<AssetsManager>();
        casinoManager = ThisScope.Need<CasinoManager>();
        audioManager = ThisScope.Need<AudioManager>();
        cashier = new SlotCashier(ThisScope);
        foreach (var reel in Reels)
            reel.Fill(CellCount, ResultSlotIndex, AnySymbol);
    }

    public override void Begin(Action endAction, Action comAction, int speed)
    {
        base.Begin(endAction, comAction, speed);
        HideEffects();
        Draw(speed);
        ThisScope.Need<EventManager>().ReportUse(EventManager.VL_stamina, EventManager.VL_casino, speed);
        if (shown == null)
        {
            ReportStop();
            Tweens.Wait(PopupDelay, Complete).For(Node);
            return;
        }
        Lamps.IsRolling = true;
        rollingReels = Reels.Length;
        for (int i = 0; i < Reels.Length; i++)
            Roll(i, shown.Award);
    }

    public override void SetSpeed(float value)
    {
        foreach (var reel in Reels)
            reel.Spinner.SetSpeed(value);
    }

    /// <summary>
    /// Promises the player what the spin brings, and chooses what the reels show of it: a jackpot, or the last result.
    /// </summary>
    void Draw(int count)
    {
        prizes.Clear();
        promises.Clear();
        for (int i = 0; i < count; i++)
            if (cashier.Reckon(casinoManager.CasinoNext(id, 0), isLegend: false) is { } prize)
            {
                prizes.Add(prize);
                promises.Add(cashier.Promise(prize, isLegend: false));
            }
        shown = prizes.FindLast(prize => prize.IsJackpot) ?? prizes.LastOrDefault();
    }

    void Roll(int reel, CasinoAwardConfig award)
    {
        Reels[reel].Result = assetsManager.GetItemSprite((int)award.ItemTypes[reel]);
        Reels[reel].Spinner.SpecialIPageListAnimBegin(
            BeginSlotIndex, LeapTime, award.RollingTime[reel], reel * ReelDelay, award.StopTime[reel],
            ReelCurves.Start, ReelCurves.Roll, ReelCurves.Stops[award.Stoptype[reel]], () => StopReel(reel));
    }

    void StopReel(int reel)
    {
        audioManager.PlayFxOnce(AudioManager.Se_solt, false, 1);
        if (--rollingReels > 0)
        {
            Tease();
            return;
        }
        foreach (var each in Reels)
            each.IsAwaited = false;
        ReportStop();
        Celebrate(shown!);
    }

    /// <summary>All that is missing is one symbol: the last reel glows.</summary>
    void Tease()
    {
        var symbols = shown!.Award.ItemTypes;
        if (rollingReels == 1 && symbols[0] == symbols[1])
            Reels[^1].IsAwaited = true;
    }

    Sprite AnySymbol()
    {
        var symbols = casinoManager.ItemType();
        return assetsManager.GetItemSprite((int)symbols[App.Current.Random.Next(symbols.Count)]);
    }
}
