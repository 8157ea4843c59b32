using System.Numerics;
using Host;

namespace Marrowfel.UI;

/// <summary>
/// Turns a list into a reel of the slot machine. It starts, rolls and stops, always at the same place; what is seen
/// there its owner decides, who draws the cells. Between the spins a reel may drift.
/// </summary>
public sealed class SpecialRadianIPageListHor : Component
{
    /// <summary>A vertical reel passes all its cells in this time, again and again.</summary>
    const float Round = 0.5f;

    const float HorizontalRound = 0.2f;
    const float DriftTime = 8;

    /// <summary>
    /// How far beyond one frame a vertical reel rests: the gap between two cells as high as the frame.
    /// </summary>
    const float RestY = 26;

    /// <summary>The edge of the result's cell in the frame of a horizontal reel.</summary>
    const float RestX = 210;

    public eIPageListAnim eIPageList = eIPageListAnim.Vertical;

    IPageList? list;
    Tween? sequence;
    float speed = 1;

    public IPageList pageList => list ??= Node.Need<IPageList>();

    bool IsVertical => eIPageList == eIPageListAnim.Vertical;

    float Height => Node.SizeDelta.Y;

    /// <summary>Shows the result's cell of a reel that hasn't rolled yet, as after a spin.</summary>
    public void InitPagelistPos()
    {
        sequence?.Kill();
        Place(RestAt(0));
    }

    /// <summary>
    /// A whole spin. It rolls in whole rounds, at least one, so many as fit into the duration. A call at any time
    /// replaces what the reel does, whose callback never comes then.
    /// </summary>
    /// <param name="index">The cell from which a vertical reel rolls, and at which a horizontal one stops.</param>
    /// <param name="callBack">The reel has come to rest.</param>
    public void SpecialIPageListAnimBegin(
        int index, float begin, float duration, float delay, float stoptime,
        Func<float, float> curveBegin, Func<float, float> curve, Func<float, float> curvestop, Action? callBack)
    {
        var start = IsVertical ? RollTo(0, begin) : RollTo(-X(index), HorizontalRound);
        start.Ease(curveBegin).Delay(delay);
        start.Then(() => SpecialIPageListAnim(index, duration, stoptime, curve, curvestop, callBack));
    }

    /// <summary>Rolls and stops.</summary>
    public void SpecialIPageListAnim(
        int index, float duration, float stoptime,
        Func<float, float> curve, Func<float, float> curvestop, Action? callBack)
    {
        pageList.MoveToItemByIndex(IsVertical ? index : 0);
        var rounds = IsVertical ? RollTo(0, Round) : RollTo(-X(index), HorizontalRound);
        rounds.Ease(curve).Loops(Math.Max(1, (int)(duration / speed * 2)));
        rounds.Then(() => SpecialIPageListAnimStop(index, stoptime, curvestop, callBack));
    }

    /// <summary>Stops.</summary>
    public void SpecialIPageListAnimStop(int index, float stoptime, Func<float, float> curvestop, Action? callBack)
    {
        pageList.MoveToItemByIndex(IsVertical ? index : 0);
        var stop = RollTo(RestAt(index), IsVertical ? stoptime / speed : stoptime).Ease(curvestop);
        if (callBack != null)
            stop.Then(callBack);
    }

    /// <summary>Drifts from one cell to another, over and over, until the reel is told something else.</summary>
    public void SpecialIPageListAnimIdle(int index, int moveindex, float delay, Func<float, float> ease)
    {
        pageList.MoveToItemByIndex(index);
        Place(DriftAt(index));
        var drift = RollTo(DriftAt(moveindex), DriftTime).Ease(ease).Delay(delay);
        drift.Then(() => SpecialIPageListAnimIdle(index, moveindex, 0, Ease.Linear));
    }

    /// <summary>Acts at once; 0 holds the reel where it is. What it does next goes at the last speed above 0.</summary>
    public void SetSpeed(float value)
    {
        if (sequence != null)
            sequence.Speed = value;
        if (value > 0)
            speed = value;
    }

    /// <summary>
    /// Lets the cells before an index fly in one after another, and hides the others. To be run as a routine; without
    /// any cell it ends without a call.
    /// </summary>
    public IEnumerator<float> OnMidDragAction(eIPageListAnim way, int index, Action? aa)
    {
        const float Flight = 0.1f;
        const float Distance = 1000;
        var cells = pageList.Content.Children.ToArray()
            .Where(cell => cell.Active).OrderBy(cell => cell.Need<IPageListItem>().index).ToArray();
        foreach (var cell in cells)
            cell.Active = false;
        foreach (var cell in cells)
        {
            cell.Active = cell.Need<IPageListItem>().index < index;
            var place = cell.Anchored;
            cell.Anchored += way == eIPageListAnim.Vertical ? new Vector2(0, Distance) : new Vector2(Distance, 0);
            cell.AnchorTo(place, Flight);
            yield return Flight;
        }
        if (cells.Length == 0)
            yield break;
        pageList.Inertia = true;
        aa?.Invoke();
    }

    float X(int index) => pageList.GetVector3ByIndex(index).X;

    /// <summary>A vertical reel rests at one place, whatever the cell.</summary>
    float RestAt(int index) => IsVertical ? Height + RestY : -RestX - X(index);

    float DriftAt(int index) =>
        IsVertical ? Height / 2 - pageList.GetVector3ByIndex(index).Y : RestAt(index);

    void Place(float along)
    {
        var strip = pageList.Content;
        strip.Anchored = IsVertical ? new Vector2(strip.Anchored.X, along) : new Vector2(along, strip.Anchored.Y);
    }

    /// <summary>The one movement of this reel, from where its strip stands.</summary>
    Tween RollTo(float along, float seconds)
    {
        sequence?.Kill();
        var strip = pageList.Content;
        var goal = IsVertical ? new Vector2(strip.Anchored.X, along) : new Vector2(along, strip.Anchored.Y);
        return sequence = strip.AnchorTo(goal, seconds);
    }
}
