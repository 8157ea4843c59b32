using System.Numerics;
using Host;
using SkiaSharp;
using Utility;

namespace Marrowfel.UI;

/// <summary>A currency, a thing or a box: it falls, bounces, rests for a moment and flies.</summary>
public sealed class ProfitGizmo : DropGizmo
{
    const float SpawnDur = 0.5f;
    const float FadeDur = 0.15f;
    const float ScaleDur = 0.15f;
    const float Delay = 0.4f;
    const float FlyDur = 0.4f;
    const float BoxDelay = 1.5f;
    const float HeightOff = 100;
    const float HeightBounce = 80;
    const float EndPosXRangeMin = 0.3f;
    const float EndPosXRangeMax = 1;

    public required Image img { get; init; }

    /// <summary>How wooden boxes show off, and all others.</summary>
    public required Puppet skeleton { get; init; }
    public required Puppet skeleton1 { get; init; }

    /// <summary>An item that is shown by its icon.</summary>
    /// <param name="path">World points: where it comes from and the ground below. The ground point is moved aside, so
    /// that several things from one place lie apart.</param>
    /// <param name="target">Where it lands; without one it rises and is gone.</param>
    public void Play(Sprite sprite, Vector3[] path, Node? target, Action arrived)
    {
        var flight = Begin(sprite, arrived);
        Node.Scale = default;
        var fall = Fall(path);
        Node.Position = fall[0];
        flight.Append(Node.MoveAlong(Route.Straight([.. fall]), SpawnDur).Ease(Ease.Linear))
            .Insert(0, img.ColourTo(SKColors.White, FadeDur).Ease(Ease.Linear))
            .Insert(0, Node.ScaleTo(1, ScaleDur).Ease(Ease.Linear))
            .Wait(Delay)
            .Append(target == null ? Node.MoveYTo(fall[0].Y + 1, 1).Ease(Ease.Linear) : Flight(fall[^1], target));
    }

    /// <summary>A box, which shows off where the monster stood before it flies.</summary>
    public void PlayBox(Sprite sprite, bool isWooden, Vector3[] path, Node? target, Action arrived)
    {
        var flight = Begin(sprite, arrived);
        var lid = isWooden ? skeleton : skeleton1;
        lid.Node.Active = true;
        lid.Play("die", loop: false);
        var fall = Fall(path);
        Node.Position = fall[0];
        flight.Wait(BoxDelay);
        if (target != null)
            flight.Append(img.ColourTo(SKColors.White, FadeDur)).Insert(BoxDelay, Flight(fall[^1], target));
    }

    Sequence Begin(Sprite sprite, Action arrived)
    {
        img.Sprite = sprite;
        img.Colour = SKColors.White.WithAlpha(0);
        skeleton.Node.Active = skeleton1.Node.Active = false;
        return Play(arrived);
    }

    protected override void TimeScaleChanged(float value)
    {
        base.TimeScaleChanged(value);
        skeleton.Speed = skeleton1.Speed = value;
    }

    /// <summary>An arc to the ground and a smaller one beyond, in the parent's units.</summary>
    List<Vector3> Fall(Vector3[] path)
    {
        var random = App.Current.Random;
        float aside = float.Lerp(EndPosXRangeMin, EndPosXRangeMax, random.NextSingle());
        path[1].X += random.Next(2) == 0 ? aside : -aside;
        var from = ToParent(path[0]);
        var ground = ToParent(path[1]);
        var end = ground with { X = from.X + (ground.X - from.X) * 1.4f };
        var top = new Vector3((from.X + ground.X) / 2, MathF.Max(from.Y, ground.Y) + HeightOff, 0);
        var bounce = new Vector3((ground.X + end.X) / 2, ground.Y + HeightBounce, 0);
        return
        [
            .. CurveUtils.GetBezierCurveWithThreePoints(from, top, ground, 4, false),
            .. CurveUtils.GetBezierCurveWithThreePoints(ground, bounce, end, 3, false),
        ];
    }

    Tween Flight(Vector3 from, Node target)
    {
        var to = ToParent(target.WorldPosition);
        var bulge = new Vector3((from.X + to.X) / 2, from.Y + (from.Y < to.Y ? -HeightBounce : HeightBounce), 0);
        var line = CurveUtils.GetBezierCurveWithThreePoints(from, bulge, to, 4, false);
        return Node.MoveAlong(Route.Straight([.. line]), FlyDur).Ease(Ease.Linear);
    }

    Vector3 ToParent(Vector3 world) => new(Node.Parent!.ToLocal(new(world.X, world.Y)), 0);
}
