using Brast;

namespace Marrowfel.UI;

/// <summary>
/// The reels of a slot machine with what belongs to them. The owner asks for a spin that the player can pay; the view
/// buys it, and shows and pays what is won.
/// </summary>
public abstract class CasinoViewCtrl : MonoBase
{
    Action endCall = static () => { };
    Action completedCall = static () => { };
    Action<float> audioSpeedCall = static _ => { };
    bool isShowingAwards;

    protected override Type LifeScopeType => MFLifetimeScope.LifetimeType;

    /// <summary>The spin that runs, or the last one: ends it, whoever calls first.</summary>
    protected Action Complete => completedCall;

    /// <summary>What the running spin brings, or else the last one.</summary>
    protected Winnings Won { get; set; } = new([], []);

    protected CasinoManager CasinoManager { get; private set; } = null!;
    protected AssetsManager AssetsManager { get; private set; } = null!;
    protected SlotCashier Cashier { get; private set; } = null!;

    /// <summary>Once, when the game's managers stand.</summary>
    public virtual void Init()
    {
        CasinoManager = ThisScope.Need<CasinoManager>();
        AssetsManager = ThisScope.Need<AssetsManager>();
        Cashier = new(ThisScope);
    }

    /// <summary>One spin. It always ends, also when the view is hidden meanwhile.</summary>
    /// <param name="endAction">The reels have stopped.</param>
    /// <param name="comAction">The player has seen the awards; the next spin may begin.</param>
    /// <param name="audioAction">The sound of the reels gets another speed.</param>
    /// <param name="speed">How many results are drawn.</param>
    public virtual void Begin(Action endAction, Action comAction, Action<float> audioAction, int speed)
    {
        bool isOver = false;
        endCall = endAction;
        audioSpeedCall = audioAction;
        isShowingAwards = false;
        completedCall = () =>
        {
            if (isOver)
                return;
            isOver = true;
            comAction();
        };
    }

    public void Show() => Node.Active = true;

    public void Hide() => Node.Active = false;

    /// <summary>Between the spins.</summary>
    public virtual void Idle()
    {
    }

    /// <summary>1 is the usual speed; 0 holds the reels.</summary>
    public virtual void SetSpeed(float value)
    {
    }

    /// <summary>Who has seen enough of the awards goes on at once; false while the reels still roll.</summary>
    public bool Skip()
    {
        if (!isShowingAwards)
            return false;
        Won.Pay();              // what still flies pays for the next spin already
        completedCall();
        return true;
    }

    /// <summary>Behind other pages the machine goes on in silence.</summary>
    protected virtual bool IsHeard => CasinoManager.IsInSight.Value;

    protected void Hear(string sound, float pitch = 1)
    {
        if (IsHeard)
            ThisScope.Need<AudioManager>().PlayFxOnce(sound, pitch: pitch);
    }

    /// <summary>1 is usual; faster is more exciting.</summary>
    protected void SetSoundSpeed(float speed) => audioSpeedCall(speed);

    /// <summary>To be called when the last reel has stopped.</summary>
    protected void ReportStop()
    {
        isShowingAwards = true;
        endCall();
    }
}
