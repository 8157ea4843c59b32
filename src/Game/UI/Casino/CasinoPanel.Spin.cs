using Brast;
using System.Globalization;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

// How a spin is asked for, paid and ended.
partial class CasinoPanel
{
    /// <summary>Seconds for which the button is held until the machine goes on by itself.</summary>
    const float autoCD = 1;

    static readonly int[] rates = [1, 5, 10];

    public CasinoViewCtrlNormal casinoNormal = null!;
    public IButton casinoBtn = null!;
    public Label casinoText = null!;
    public Label costText = null!;
    public Image costImg = null!;
    public IButton addBtn = null!;
    public IButton jianBtn = null!;
    public Label rateText = null!;
    public IButton autoBtn = null!;
    public Label autoText = null!;
    public Image autoMark = null!;

    /// <summary>The player's energy, and what has just been added to it.</summary>
    public Node apbg = null!;
    public Label apText = null!;
    public GainBadge addCoinTrs = null!;

    SoundSource reelSound = null!;
    float autoTimmer;
    bool isHeld;
    bool wasLongPress;
    int apValue;

    /// <summary>Results of one spin. It begins at 1 with every start of the game.</summary>
    int Rate => rates[rateIndex];
    int rateIndex;

    int Cost => casinoManager.GetCasinoPoolData().Consumvalue * Rate;

    void BindControls()
    {
        casinoBtn.onDownClick.AddListener(BeginHold);
        casinoBtn.onPointerExit.AddListener(() => isHeld = false);
        casinoBtn.onClick.AddListener(CasinoBtnClick);
        autoBtn.onClick.AddListener(() => SetAuto(!casinoManager.CasinoAuto.Value));
        addBtn.onClick.AddListener(() => ChangeRate(1));
        jianBtn.onClick.AddListener(() => ChangeRate(-1));
    }

    void BeginHold()
    {
        isHeld = true;
        wasLongPress = false;
        autoTimmer = 0;
    }

    void UpdateHold()
    {
        if (!isHeld || casinoManager.CasinoAuto.Value || tutorialManager.FirstSlot)
            return;
        autoTimmer += DeltaTime;
        if (autoTimmer < autoCD)
            return;
        isHeld = false;
        wasLongPress = true;
        SetAuto(true);
    }

    void CasinoBtnClick()
    {
        isHeld = false;
        if (wasLongPress)
        {
            wasLongPress = false;
            return;
        }
        if (casinoManager.CasinoAuto.Value)
            SetAuto(false);
        else
            SpinNow();
    }

    void SetAuto(bool value)
    {
        casinoManager.CasinoAuto.Value = value;
        if (value)
            SpinNow();
    }

    /// <summary>Also while the awards of the last spin are still flying.</summary>
    void SpinNow()
    {
        bool isFree = !casinoManager.CasinoPlaying.Value || casinoNormal.Skip() && !casinoManager.CasinoPlaying.Value;
        if (casinoManager.CasinoPause.Value || !isFree)
            return;
        audioManager.PlayFxOnce(AudioManager.Se_slotbutton, false, 1);
        CasinoBegin();
    }

    void CasinoBegin()
    {
        int cost = Cost;
        if (profitManager.ApProperty.Value < cost)
        {
            Refuse("Main_title_notenough");
            return;
        }
        profitManager.ApProperty.Value -= cost;
        ThisScope.Need<TaskManager>().SetTaskValve(TaskTypes.Spins, Rate);
        ReportPrice(EventManager.VL_Area_Normal, EProfitEventType.stamina, cost);
        casinoManager.CasinoPlaying.Value = true;
        reelSound.Play();
        casinoNormal.Begin(CasinoStoped, CasinoCompleted, Rate);
        SetSpeed();
    }

    void CasinoStoped()
    {
        reelSound.Stop();
        casinoNormal.Idle();
    }

    void CasinoCompleted()
    {
        casinoManager.CasinoPlaying.Value = false;
        if (casinoManager.CasinoAuto.Value)
            CasinoBegin();
    }

    void Refuse(string reason)
    {
        casinoManager.CasinoAuto.Value = false;
        ThisScope.Need<TipsExecutor>().Show(I18n.GetText(reason));
    }

    void ReportPrice(string machine, EProfitEventType currency, int price) =>
        eventManager.OnEventVL_Array(EventManager.VL_counting, new()
        {
            [EventManager.VL_target_key] = EventManager.VL_exchange,
            [EventManager.VL_target_id] = machine,
            [EventManager.VL_res_list] = new Dictionary<EProfitEventType, float> { [currency] = -price }.ToJson(),
        });

    void SetSpeed() => casinoNormal.SetSpeed(casinoManager.CasinoPause.Value ? 0 : casinoManager.CasinoSpeed.Value);

    void ChangeRate(int step)
    {
        rateIndex = (rateIndex + step + rates.Length) % rates.Length;
        ShowControls();
    }

    void ApChanged(int value)
    {
        if (value > apValue && apText.Text != "")
            addCoinTrs.Add(new(value - apValue));
        apValue = value;
        apText.Text = value.ToString(CultureInfo.InvariantCulture);
        ShowControls();
    }

    void ShowControls()
    {
        bool isAuto = casinoManager.CasinoAuto.Value;
        bool isEnough = profitManager.ApProperty.Value >= Cost;
        var colour = isAuto ? ButtonColour.Orange : isEnough ? ButtonColour.Green : ButtonColour.Grey;
        casinoBtn.Paint(colour);
        casinoText.Text = I18n.GetText(isAuto ? "Casino_btn_stop" : "Casino_btn_spin");
        costText.Text = Cost.ToString(CultureInfo.InvariantCulture);
        rateText.Text = $"x{Rate}";
        autoBtn.Paint(isAuto ? ButtonColour.Orange : ButtonColour.Violet);
        autoMark.Sprite = Kit.Sprite(isAuto ? "icon/check" : "icon/again");
        apText.Colour = isEnough ? Art.Palette.Sun : Art.Palette.Red;
        addBtn.interactable = jianBtn.interactable = !casinoManager.CasinoWorking();
        foreach (var button in new[] { addBtn, jianBtn })
            button.Paint(button.interactable ? ButtonColour.Blue : ButtonColour.Grey);
    }
}
