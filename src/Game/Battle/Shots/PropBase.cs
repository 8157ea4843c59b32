using System.Numerics;
using Art;
using Brast;
using Host;

namespace Marrowfel;

/// <summary>
/// A shot on its way from a muzzle to a target. It decides how it flies and when it hits; what the hit does is its
/// owner's business. Its art points to the left.
/// </summary>
public abstract class PropBase : MonoBase
{
    /// <summary>A shot has arrived when it is so near.</summary>
    const float NearLimit = 0.1f;

    /// <summary>Shots fly in front of the units between them.</summary>
    const float Depth = 0.6f;

    Action<Vector3, int>? hitAction;
    Action<PropBase>? nextTargetAction;
    Node? target;
    int number;

    /// <summary>What it was made from.</summary>
    public Template Prefab { get; private set; } = null!;

    /// <summary>It is in use; a shot that came back can't come back again.</summary>
    public bool IsValid { get; private set; }

    /// <summary>Degrees in a second that it turns around itself; else its tip leads.</summary>
    public float rotateSpeed { get; init; }

    /// <summary>Moves a step in every frame.</summary>
    public virtual bool PerFrame => false;

    protected override Type LifeScopeType => MFLifetimeScope.LifetimeType;

    /// <summary>Where it flies to, in the field; null when the target is gone.</summary>
    protected Vector3? Goal => target.Gone() ? null : InField(target!);

    public void Init(Template prefab)
    {
        Prefab = prefab;
        IsValid = true;
    }

    /// <param name="startPos">The muzzle.</param>
    /// <param name="number">Which shot of an attack it is; the hit is told.</param>
    /// <param name="hitCall">The place of the hit in the field, and the number.</param>
    /// <param name="nextTarget">Asks where a shot goes on to that bounces.</param>
    public void Play(
        Node startPos, int number, Node target, Action<Vector3, int>? hitCall, Action<PropBase>? nextTarget)
    {
        nextTargetAction = nextTarget;
        Aim(target, number, hitCall);
        Node.Position = InField(startPos);
        SetOut();
    }

    /// <summary>Sends a shot that bounces on to another target; without one it is over.</summary>
    public void NextTarget(Node? target, int number, Action<Vector3, int>? hitCall)
    {
        if (target == null)
        {
            Recycle();
            return;
        }
        Aim(target, number, hitCall);
        SetOut();
    }

    /// <summary>A step of the flight, in battle time.</summary>
    public virtual void OnUpdate(float deltaTime)
    {
    }

    /// <summary>Ends the flight wherever it is.</summary>
    public void Stop() => IsValid = false;

    /// <summary>Prepares the flight from where it is to the first or another target.</summary>
    protected virtual void Begin()
    {
    }

    /// <summary>Flies on towards its target.</summary>
    protected void FlyStraight(float step, float deltaTime)
    {
        if (WayBefore(step) is not { } way)
            return;
        Node.Position += Vector3.Normalize(way) * step;
        Face(way, deltaTime);
    }

    /// <summary>The way to its target; null when this step ends the flight, there or because nobody is left.</summary>
    protected Vector3? WayBefore(float step)
    {
        if (Goal is not { } goal)
        {
            CompletedCall(null);
            return null;
        }
        var way = goal - Node.Position;
        if (way.Length() > MathF.Max(step, NearLimit))
            return way;
        Node.Position = goal;
        CompletedCall(goal);
        return null;
    }

    /// <summary>Turns its tip to where it flies, its upper side above, unless it spins.</summary>
    protected void Face(Vector3 way, float deltaTime)
    {
        if (rotateSpeed != 0)
        {
            Node.Angle += rotateSpeed * deltaTime;
            return;
        }
        float size = MathF.Abs(Node.Scale.Y);
        Node.Angle = MathF.Atan2(-way.Y, -way.X) * 180 / MathF.PI;
        Node.Scale = Node.Scale with { Y = way.X > 0 ? -size : size };
    }

    /// <param name="sprite">One of the shots in <see cref="BattleSprites"/>.</param>
    protected static Node Make(string sprite, PropBase shot)
    {
        var node = new Node(sprite);
        new Node("picture") { Scale = new Vector2(UnitViews.Scale) }.Under(node)
            .Add(new Image { Sprite = BattleSprites.Sheet[sprite] });
        return node.Add(shot).Node;
    }

    /// <summary>Goes back to where it waits for the next shot.</summary>
    protected void Recycle() => ThisScope.Need<PrefabPoolManager>().PushPropByPrefab(this);

    /// <summary>It has arrived: the hit, and then another target or the end.</summary>
    protected void CompletedCall(Vector3? place)
    {
        if (place is { } at)
            Hit(at);
        if (nextTargetAction != null && place != null)
            nextTargetAction(this);
        else
            Recycle();
    }

    protected void Hit(Vector3 place) => hitAction?.Invoke(place, number);

    Vector3 InField(Node place)
    {
        var field = ThisScope.Need<SceneManager>().SceneCtrl.Node;
        var at = field.ToLocal(place.WorldPosition.AsVector2());
        return new Vector3(at, place.WorldDepth - field.WorldDepth - Depth);
    }

    /// <summary>A first hair's breadth turns it to where it flies: it is painted before its next step.</summary>
    void SetOut()
    {
        const float FirstStep = 0.001f;
        Begin();
        if (IsValid)
            OnUpdate(FirstStep);
    }

    void Aim(Node target, int number, Action<Vector3, int>? hitCall)
    {
        this.target = target;
        this.number = number;
        hitAction = hitCall;
    }
}
