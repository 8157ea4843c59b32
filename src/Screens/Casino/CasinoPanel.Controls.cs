using System.Globalization;
using Art;
using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

// The buttons below the reels, and the energy above them.
partial class CasinoPanel
{
    /// <summary>Seconds for which the button is held until the machine goes on by itself.</summary>
    const float autoCD = 1;

    /// <summary>Seconds without a spin until the hand comes, and for which it stays.</summary>
    const float tutHandActCold = 5;
    const float tutHandDisCold = 2.2f;

    static readonly int[] rates = [1, 5, 10];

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

    /// <summary>Points at the button when nothing has happened for a while.</summary>
    public Node tutHand = null!;

    float tutHandTimmer;
    int apValue;

    /// <summary>Results of one spin. It begins at 1 with every start of the game.</summary>
    int Rate => rates[rateIndex];
    int rateIndex;

    void BindControls()
    {
        casinoBtn.Node.Add(new LongPress { Patience = autoCD, Held = HoldCasinoBtn, Pressed = CasinoBtnClick });
        casinoBtn.onClick.AddListener(() => tutorialManager.CloseTutorial(ETutMode.CasinoUnlock));
        pointBtn.onClick.AddListener(ExplainPoints);
        vipCloseBtn.onClick.AddListener(() =>
            ThisScope.Need<CasinoCloseExecutor>().Show(() => AskToLeave(byHand: true)));
        autoBtn.onClick.AddListener(() => SetAuto(!casinoManager.CasinoAuto.Value));
        addBtn.onClick.AddListener(() => ChangeRate(1));
        jianBtn.onClick.AddListener(() => ChangeRate(-1));
    }

    bool HoldCasinoBtn()
    {
        if (casinoManager.CasinoAuto.Value || tutorialManager.FirstSlot)
            return false;
        SetAuto(true);
        return true;
    }

    void CasinoBtnClick()
    {
        if (casinoManager.CasinoAuto.Value)
            SetAuto(false);
        else
            SpinNow();
    }

    void SetAuto(bool value)
    {
        casinoManager.CasinoAuto.Value = value;
        if (value && !casinoManager.CasinoPlaying.Value)
            SpinNow();
    }

    /// <summary>Only after the lessons, which have a hand of their own.</summary>
    void UpdateHand()
    {
        bool isWaiting = !casinoManager.CasinoWorking() && !casinoBtn.IsPressed && CanPay && tutorialManager.Unlockall()
            && !UISystem.HasWindow;
        tutHandTimmer = isWaiting ? (tutHandTimmer + DeltaTime) % (tutHandActCold + tutHandDisCold) : 0;
        tutHand.Active = tutHandTimmer >= tutHandActCold;
    }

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
        bool canSpin = CanPay && tutorialManager.TutorialSaveData.CasinoUnlock;
        casinoBtn.Paint(isAuto ? ButtonColour.Orange : canSpin ? ButtonColour.Green : ButtonColour.Grey);
        casinoBtn.Node.Need<ButtonFace>().StaysDown = casinoManager.CasinoPlaying.Value && !isAuto;
        casinoText.Text = I18n.GetText(isAuto ? "Casino_btn_stop" : "Casino_btn_spin");
        ShowPrice(vipFlag ? LegendCost : Cost);
        apText.Colour = profitManager.ApProperty.Value >= Cost ? Palette.Sun : Palette.Red;
        autoBtn.Paint(isAuto ? ButtonColour.Orange : ButtonColour.Violet);
        autoMark.Sprite = Kit.Sprite(isAuto ? "icon/check" : "icon/again");
        rateRect.Active = !vipFlag;
        vipRect.Active = vipLight.Active = vipFlag;
        rateText.Text = $"x{Rate}";
        addBtn.interactable = jianBtn.interactable = !casinoManager.CasinoWorking();
        foreach (var button in new[] { addBtn, jianBtn })
            button.Paint(button.interactable ? ButtonColour.Blue : ButtonColour.Grey);
    }

    void ShowPrice(int cost)
    {
        costImg.Node.Active = cost > 0;
        costImg.Sprite = Kit.Sprite(vipFlag ? "icon/diamond" : "icon/energy");
        costText.Text = cost > 0 ? cost.ToString(CultureInfo.InvariantCulture) : I18n.GetText("Main_btn_free");
    }
}
