namespace Marrowfel;

/// <summary>
/// Something that acts on a unit until it is removed. A class for each kind derives from it and carries a
/// <see cref="GeneAttribute"/>.
/// </summary>
public abstract class BaseGene
{
    public EGeneType.BuffterType BuffType { get; private set; }

    public Geneinfo BuffInfo { get; private set; } = new();

    public IGeneUnit? Creater { get; private set; }

    public IGeneUnit? Owner { get; private set; }

    /// <summary>It has no effect any more and leaves the unit with its next frame.</summary>
    public bool IsEnd { get; private set; }

    /// <summary>It ends when the unit dies.</summary>
    public bool IsPassive { get; protected set; }

    public int Uid { get; private set; }

    public int BuffId => BuffInfo.Id;

    public int GroupId => BuffInfo.GroupId;

    /// <summary>How many have been put on top of each other.</summary>
    public int BuffStack { get; private set; }

    /// <summary>Nothing counts it down: genes that end by themselves do so in <see cref="OnBuffLogicFrame"/>.</summary>
    public int BuffTime { get; private set; }

    public List<int> Args { get; } = [];

    /// <summary>The <see cref="EGeneType.EUnitState"/>s that the unit lacks meanwhile.</summary>
    public List<EGeneType.EUnitState> States { get; } = [];

    /// <summary>Makes the object as good as new; it may have served before.</summary>
    internal void Init(int uid, Geneinfo data, IGeneUnit? creater, IGeneUnit owner)
    {
        BuffInfo = data;
        Uid = uid;
        BuffTime = TimeOf(data);
        BuffStack = 1;
        BuffType = (EGeneType.BuffterType)data.GeneType;
        Creater = creater;
        Owner = owner;
        Args.Clear();
        Args.AddRange(data.valuesourcetypeList);
        IsEnd = false;
    }

    internal static int TimeOf(Geneinfo data) => data.BuffTime < 0 ? int.MaxValue : data.BuffTime;

    public void SetStack(int stack) => BuffStack = stack;

    public void Execute()
    {
        OnExecute();
        RegisterChangeState();
    }

    public void OnLogicFrame()
    {
        if (!IsEnd)
            OnBuffLogicFrame();
    }

    public void End()
    {
        if (IsEnd)
            return;
        IsEnd = true;
        RemoveChangeState();
        OnEnd();
    }

    public void TriggerBuff() => OnTriggerBuff();

    // For kinds that count what is put on top, end on a condition, choose their target or are seen.

    public virtual int TargetType2 => 0;

    public virtual void AddStack()
    {
    }

    public virtual void AddBuffEndCondition()
    {
    }

    public virtual void RemoveBuffEndCondition()
    {
    }

    public virtual void InitView()
    {
    }

    public bool IsMaxEffect(Geneinfo buffInfo) => MaxEffect(buffInfo);

    public void OnMove() => RemoveBuff();

    public void KillOne() => RemoveBuff();

    public void OnBeHurt() => RemoveBuff();

    public void OnDeath() => RemoveBuff();

    public void OnHitTarget() => RemoveBuff();

    void RemoveBuff() => GeneManager.instance.RemoveGene(Uid);

    /// <summary>Whether a gene that is to take this one's place is the stronger one.</summary>
    protected virtual bool MaxEffect(Geneinfo buffInfo) => true;

    protected virtual void OnTriggerBuff()
    {
    }

    protected virtual void OnBuffLogicFrame()
    {
    }

    protected virtual void OnExecute()
    {
    }

    protected virtual void OnEnd()
    {
    }

    /// <summary>Takes from the owner what <see cref="States"/> names, if the game has such a thing.</summary>
    protected virtual void RegisterChangeState()
    {
    }

    /// <summary>Gives it back.</summary>
    protected virtual void RemoveChangeState()
    {
    }
}

/// <summary>Stuns its unit.</summary>
[Gene((int)EGeneType.BuffterType.xuanyun, argCount: 0)]
public sealed class Gene01 : BaseGene;
