using Brast;
using Host;

namespace Marrowfel.UI;

/// <summary>
/// The long reel of the legend mode. Between its spins it drifts by, so that everything that it holds is seen.
/// </summary>
public partial class CasinoViewCtrlVip : CasinoViewCtrl
{
    /// <summary>The cell at which the reel stops, and those between which it drifts.</summary>
    const int ResultSlotIndex = 12;
    const int BeginSlotIndex = 0;
    const int BeginToMoveSlotIndex = 8;
    const int CellCount = 18;

    /// <summary>Cells that are seen at once, and which of them is the result.</summary>
    const int Window = 4;
    const int Middle = 2;

    /// <summary>After a spin the result stands for a moment.</summary>
    const float Rest = 1;

    readonly Sprite[] seen = new Sprite[Window];
    Sprite[] symbols = [];
    bool hasResult;
    bool isRolling;

    protected virtual float RollingTime => 5;
    protected virtual float StopTime => 1.5f;

    /// <summary>What the reel can bring.</summary>
    protected virtual CasinoPoolConfig Pool => CasinoManager.GetLegendPoolData();

    public required SpecialRadianIPageListHor Spinner { get; init; }
    public required MachineLamps Lamps { get; init; }

    /// <summary>A frame around the result, for as long as it stands.</summary>
    public required Node Result { get; init; }

    public override void Init()
    {
        base.Init();
        var pool = Pool;
        symbols = [.. pool.ContentId.Select(id => SymbolOf(AssetsManager.CasinoAwardConfigPair[id])).Distinct()];
        for (int i = 0; i < seen.Length; i++)
            seen[i] = AnySymbol();
        Spinner.pageList.Data(CellCount, null, Draw);
    }

    public override void Begin(Action endAction, Action comAction, Action<float> audioAction, int speed)
    {
        base.Begin(endAction, comAction, audioAction, speed);
        Won = Buy();
        if (Won.Shown is not { } prize)
        {
            ReportStop();
            Tweens.Wait(Rest, Complete).For(Node);
            return;
        }
        for (int i = 0; i < seen.Length; i++)
            seen[i] = i == Middle ? SymbolOf(prize.Award) : AnySymbol();
        Lamps.IsRolling = isRolling = true;
        var stop = ReelCurves.Hitting(ReelCurves.LongStop, () => Hear(AudioManager.Se_solt));
        Spinner.SpecialIPageListAnimBegin(
            ResultSlotIndex, 0, RollingTime, 0, StopTime,
            ReelCurves.LongStart, ReelCurves.LongRoll, stop, Stop);
    }

    /// <summary>The drift begins with the cells at which the reel has stopped.</summary>
    public override void Idle()
    {
        Lamps.IsRolling = isRolling = false;
        Spinner.SpecialIPageListAnimIdle(
            BeginSlotIndex, BeginToMoveSlotIndex, hasResult ? Rest : 0, Ease.Linear);
        hasResult = false;
    }

    public override void SetSpeed(float value) => Spinner.SetSpeed(value);

    protected virtual Winnings Buy() => Cashier.Spin(1, isLegend: true);

    protected virtual void ShowAward(AwardShow show) => ThisScope.Need<CasinoRewardExecutor>().Show(show);

    void Stop()
    {
        hasResult = true;
        Result.Active = true;
        Tweens.Wait(Rest, () => Result.Active = false).For(Result);
        ReportStop();
        if (Spinner.pageList.GetItemByIndex(Middle) is { } cell)
            Tweens.Sequence()
                .Append(cell.ScaleTo(1.2f, 0.15f))
                .Append(cell.ScaleTo(1, 0.3f).Ease(Ease.OutBack));
        ShowAward(new(Won, [Result], Complete));
    }

    void Draw(int index, Node cell)
    {
        bool isSeen = index < Window || index / Window == 2 && !isRolling || index / Window == 3;
        cell.Need<ReelSymbol>().Detail.Sprite = isSeen ? seen[index % Window] : AnySymbol();
    }

    Sprite SymbolOf(CasinoAwardConfig award) => AssetsManager.GetItemSprite((int)award.ItemTypes[0]);

    Sprite AnySymbol() => symbols[App.Current.Random.Next(symbols.Length)];
}
