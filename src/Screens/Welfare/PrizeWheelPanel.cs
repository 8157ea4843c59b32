using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>Eight prizes a day: the first spin is free, each other one costs a sponsor break.</summary>
public sealed partial class PrizeWheelPanel : WelfarePage
{
    public required PrizeRing Ring { get; init; }
    public required RunningLight ligth { get; init; }

    /// <summary>All that lies under the wheel; a tap ends the run.</summary>
    public required IButton Field { get; init; }
    public required Label guideText { get; init; }

    /// <summary>The free spin; grey while the light runs and when all is won.</summary>
    public required IButton okBtn { get; init; }
    public required Label okText { get; init; }
    public required IButton adBtn { get; init; }
    public required Label adText { get; init; }

    PrizeWheelManager wheelManager = null!;

    public override string Title => "Main_title_luckywheel";

    public override bool IsMarked => StoreManager.WheelRed();

    public override void OnInit()
    {
        base.OnInit();
        wheelManager = ThisScope.Need<PrizeWheelManager>();
    }

    public override void OnOpen()
    {
        base.OnOpen();
        ThisScope.Need<EventManager>().ReportWindow(EventManager.VL_slot);
    }

    /// <summary>A prize on its way is paid at once.</summary>
    public override void OnHide()
    {
        ligth.End();
        base.OnHide();
    }

    public override void Refresh()
    {
        var wheel = wheelManager.Wheel;
        for (int i = 0; i < Ring.Cells.Length; i++)
        {
            var (frame, icon, amount) = AssetsManager.Look(wheel.EGoodsType[i], wheel.Item_id[i], wheel.Number[i]);
            Ring.Cells[i].Show(frame, icon, amount);
            Ring.Cells[i].Claimed.Active = wheelManager.IsPrizeWon(i) && i != ligth.Target;
        }
        int left = wheelManager.PrizesLeft;
        bool isRunning = ligth.Target != null;
        guideText.Text = $"{I18n.GetText("Main_des_remain")}: {left}/{wheel.Item_id.Length}";
        adBtn.Node.Active = !isRunning && left > 0 && !StoreManager.WheelRed();
        okBtn.Node.Active = !adBtn.Node.Active;
        okBtn.Paint(!isRunning && left > 0 ? ButtonColour.Green : ButtonColour.Grey);
        okText.Text = I18n.GetText(left > 0 || isRunning ? "Main_btn_draw" : "Main_btn_collected");
        adText.Text = I18n.GetText("Main_btn_draw");
    }

    protected override void Created()
    {
        base.Created();
        okBtn.onClick.AddListener(OkBtnClick);
        adBtn.onClick.AddListener(OkBtnClick);
        Field.onClick.AddListener(ligth.Hurry);
    }

    void OkBtnClick()
    {
        if (ligth.Target == null)
            wheelManager.Spin(Extract);
        else
            ligth.Hurry();
    }

    /// <summary>Whoever has left during the sponsor break gets the prize without the wheel.</summary>
    void Extract(int place, Action pay)
    {
        if (!Node.Active)
        {
            pay();
            return;
        }
        ThisScope.Need<AudioManager>().PlayFxOnce(AudioManager.Se_roll);
        ligth.Run(place, () =>
        {
            pay();
            Refresh();
            Ring.Cells[place].Node.Pulse(1.3f);
        });
    }
}
