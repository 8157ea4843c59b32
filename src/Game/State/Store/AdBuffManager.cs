using Brast;

namespace Marrowfel;

/// <summary>
/// What sponsor breaks give beyond goods: three boosts that run out (1 coins, 2 attack, 3 health), and a level that
/// stays.
/// </summary>
public sealed class AdBuffManager : AbstractSystem, IUpdate
{
    /// <summary>Seconds left of each boost.</summary>
    public BindableProperty<int> buff1Second { get; } = new(0);
    public BindableProperty<int> buff2Second { get; } = new(0);
    public BindableProperty<int> buff3Second { get; } = new(0);

    /// <summary>What the running boosts add, as a share; 0 while they don't run.</summary>
    public float coinBuff { get; private set; }
    public float atkBuff { get; private set; }
    public float hpBuff { get; private set; }

    /// <summary>What the level adds to every hero, as a share.</summary>
    public float allAtkBuff { get; private set; }
    public float allHpBuff { get; private set; }

    public bool activeCoinBuff => coinBuff > 0;
    public bool activeAtkBuff => atkBuff > 0;
    public bool activeHpBuff => hpBuff > 0;

    protected override void OnInit()
    {
    }

    public void Ready() => Unbuilt.Asked(this);

    /// <summary>Starts a boost, or lets it begin anew.</summary>
    public void AddBuff(int type) => Unbuilt.Asked(this);

    /// <summary>The level of a boost, and how many breaks count towards the next.</summary>
    public (int level, int remainder) AdLevel(int type) => default;

    /// <summary>The same of the level that stays.</summary>
    public (int level, int remainder) AllAdLevel() => default;

    public int AllAdLevel1() => AllAdLevel().level;

    /// <summary>Another sponsor break was watched.</summary>
    public void AllAdChange(int count) => Unbuilt.Asked(this);

    void IUpdate.Update(float deltaTime)
    {
    }
}
