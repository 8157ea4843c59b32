using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;
using Utility;

namespace Marrowfel.UI;

/// <summary>The batteries: what runs now and for how long, and what else could.</summary>
public sealed partial class BatteryPanel : UIPanel
{
    /// <summary>In which a battery flies into the turret's back.</summary>
    const float FlightTime = 0.35f;

    public IButton closeBtn = null!;
    public IButton bgClose = null!;
    public Label titleText = null!;
    public TurretFigure turret = null!;

    /// <summary>A row for each kind of the table.</summary>
    public BatteryRow[] batteryItems = [];

    /// <summary>The time that is left; without a running battery the hint is in its place.</summary>
    public Node timeBG = null!;
    public Label timetips = null!;
    public Label time = null!;
    public Image timeBar = null!;
    public Label tipsText = null!;

    public BatteryInfo Tips = null!;
    public WaysToGet buyTips = null!;

    AssetsManager assetsManager = null!;
    FortManager fortManager = null!;
    BagManager bagManager = null!;
    int chosen;

    protected override void OnInit()
    {
        assetsManager = ThisScope.Need<AssetsManager>();
        fortManager = ThisScope.Need<FortManager>();
        bagManager = ThisScope.Need<BagManager>();
    }

    public override void UpdatePanel()
    {
        chosen = 0;
        fortManager.MeetBatteries();
        Tips.Hide();
        buyTips.Hide();
        turret.Show(fortManager.attribute, assetsManager, fortManager.Growth);
        turret.IsAsleep = fortManager.OnFortSecond <= 0;
        base.UpdatePanel();
        ThisScope.Need<DayWatch>().Look -= ShowRows;
        ThisScope.Need<DayWatch>().Look += ShowRows;            // a new day brings a new gift
    }

    public override void Invoke(int msgID, object?[] args)
    {
        switch (msgID)
        {
            case BatteryExecutor.MSG_TimeChange:
                ShowTime();
                break;
            case BatteryExecutor.MSG_BuyBattery:
                buyTips.Hide();
                ShowRows();
                break;
            case BatteryExecutor.MSG_BatteryOver:
                turret.IsAsleep = true;
                ShowTime();
                break;
        }
    }

    public override bool Escape()
    {
        bool isBusy = buyTips.IsShown || Tips.Node.Active;
        buyTips.Hide();
        Tips.Hide();
        return isBusy;
    }

    protected override void UpdateText()
    {
        titleText.Text = I18n.GetText("Main_btn_battrey");
        timetips.Text = I18n.GetText("Main_des_duration");
        tipsText.Text = I18n.GetText("Main_text_batterytips2");
        ShowRows();
        ShowTime();
        if (Tips.Node.Active)
            Explain(chosen);
    }

    protected override void OnStart()
    {
        CloseOn(closeBtn, bgClose);
        for (int i = 0; i < batteryItems.Length; i++)
            Bind(batteryItems[i], i);
    }

    protected override void OnHide()
    {
        base.OnHide();
        ThisScope.Need<DayWatch>().Look -= ShowRows;
    }

    void Bind(BatteryRow row, int index)
    {
        row.item.onClick.AddListener(() => Choose(index));
        row.tipsBtn.onClick.AddListener(() => Explain(index));
        row.userBtn.onClick.AddListener(() => UserBtnClick(index));
        row.GetBtn.onClick.AddListener(() =>
        {
            Choose(index);              // whoever has some and was looking for the way to use them finds it then
            buyTips.Show(ThisScope, KindOf(index).ItemId, KindOf(index).CostType);
        });
    }

    BatteryType KindOf(int row) => assetsManager.BatteryTypeList[row];

    Item ItemOf(BatteryType battery) => assetsManager.ItemPair[battery.ItemId];

    bool IsOpen(int row) => fortManager.fortSaveData.batteryIDs.Contains(KindOf(row).ID);

    void ShowTime()
    {
        int left = fortManager.OnFortSecond;
        timeBG.Active = left > 0;
        tipsText.Node.Active = left <= 0;
        if (left <= 0)
            return;
        time.Text = Written.Duration(left);
        int full = assetsManager.BatteryTypes[fortManager.fortSaveData.batteryID].Duration * Common.MinusPerSecond;
        timeBar.Fill = Math.Min(1, left / (float)full);
    }

    void ShowRows()
    {
        for (int i = 0; i < batteryItems.Length; i++)
            ShowRow(batteryItems[i], i);
    }

    void ShowRow(BatteryRow row, int index)
    {
        var kind = KindOf(index);
        var item = ItemOf(kind);
        int charges = bagManager.GetBagItem(kind.ItemId).number;
        bool isOpen = IsOpen(index);
        row.Battery.Show(assetsManager.Look(item.ItemId));
        row.Name.Text = I18n.GetText(item.NameDes[0]);
        row.Minutes.Text = I18n.GetFormattedText("Main_des_min", kind.Duration);
        row.Rate.Text = $"{kind.Timespeed}";
        row.Speed.Text = I18n.GetFormattedText("Main_des_times", Written.Number(kind.Speed));
        row.Lock(isOpen ? null : Locks.Describe(ThisScope, assetsManager.OpeningOf(Feature.BetterBatteries)));
        row.value.Text = new BigNum(charges).ToString();
        row.btnText.Text = I18n.GetText(charges > 0 ? "Main_btn_usable" : "Main_btn_disabled");
        row.userBtn.Paint(charges > 0 ? ButtonColour.Green : ButtonColour.Grey);
        row.Choose(index == chosen);
        row.GetMark.Active = isOpen && kind.CostType.Any(IsGiftLeft);
    }

    /// <summary>One more costs no diamonds today.</summary>
    bool IsGiftLeft(string id) =>
        assetsManager.AllGoodsConfigPair[id] is { CostType: ECostType.free or ECostType.incentive } goods
        && ThisScope.Need<StoreManager>().OpenProfitAd(goods);

    void Choose(int index)
    {
        if (!IsOpen(index))
        {
            int opening = assetsManager.OpeningOf(Feature.BetterBatteries);
            ThisScope.Need<TipsExecutor>().Show(Locks.Describe(ThisScope, opening));
            return;
        }
        chosen = index;
        ShowRows();
    }

    void Explain(int index)
    {
        if (IsOpen(index))
            Choose(index);
        Tips.Show(KindOf(index), ItemOf(KindOf(index)));
    }

    void UserBtnClick(int index)
    {
        var kind = KindOf(index);
        if (bagManager.GetBagItem(kind.ItemId).number > 0 && fortManager.LostBy(kind.ID) is { } running)
            ThisScope.Need<SellResultBatteryExecutor>().Show(
                ItemOf(running).NameDes[0], ItemOf(kind).NameDes[0], () => Use(index));
        else
            Use(index);
    }

    void Use(int index)
    {
        if (!fortManager.UserBattery(KindOf(index).ID, 1))
            return;
        ShowRows();
        ShowTime();
        Insert(batteryItems[index].Battery.Icon);
    }

    /// <summary>The battery flies into the turret's back; there is a click, and its eyes light up.</summary>
    void Insert(Image battery)
    {
        var flying = TweenTarget!.Box(0, 0, battery.Node.Size.X, battery.Node.Size.Y, "battery");
        flying.Add(new Image { Sprite = battery.Sprite });
        flying.WorldPosition = battery.Node.WorldPosition;
        flying.ScaleTo(0.5f, FlightTime).Ease(Ease.InSine);
        flying.FlyTo(turret.Node.ToWorld(turret.Back), FlightTime).Ease(Ease.InSine).Then(() =>
        {
            flying.Destroy();
            turret.Wake();
            ThisScope.Need<AudioManager>().PlayFxOnce(AudioManager.Se_power);
        });
    }
}
