using System.Numerics;
using Host;

namespace Marrowfel.UI;

/// <summary>One reel of the machine: what it shows, and how it shines when it has won.</summary>
public sealed partial class SlotReel : Component
{
    const float WinScale = 1.12f;
    const float Pulse = 0.5f;

    Func<Sprite> anySymbol = null!;
    int resultCell;
    Tween? bounce;
    float time;

    public required SpecialRadianIPageListHor Spinner { get; init; }

    /// <summary>Light behind the symbol, and a bright frame around it.</summary>
    public required Node Rays { get; init; }
    public required Image Frame { get; init; }

    /// <summary>What it stops at.</summary>
    public Sprite? Result { get; set; }

    /// <summary>Everything depends on this reel: its light breathes while it rolls.</summary>
    public bool IsAwaited
    {
        get;
        set
        {
            field = value;
            time = 0;
            Frame.Node.Active = Rays.Active = value;
        }
    }

    public void Fill(int cells, int resultCell, Func<Sprite> anySymbol)
    {
        this.resultCell = resultCell;
        this.anySymbol = anySymbol;
        Spinner.pageList.Data(cells, null, Draw);
        Spinner.InitPagelistPos();
    }

    /// <summary>The symbol jumps for joy, and shines for so many seconds.</summary>
    public void ShowWin(float seconds)
    {
        Rays.Active = true;
        Frame.Node.Active = true;
        Frame.Node.Alpha = Rays.Alpha = 1;
        if (Spinner.pageList.GetItemByIndex(resultCell) is not { } cell)
            return;
        cell.Scale = Vector2.One;
        bounce = Tweens.Sequence()
            .Wait(0.05f)
            .Append(cell.ScaleTo(new Vector2(0.8f, 1.2f), 0.1f).Ease(Ease.Linear))
            .Append(cell.ScaleTo(new Vector2(1.2f, 0.9f), 0.1f).Ease(Ease.Linear))
            .Append(cell.ScaleTo(WinScale, 0.1f).Ease(Ease.OutBack))
            .Wait(seconds)
            .Append(cell.ScaleTo(1, 0.2f))
            .Join(Rays.FadeTo(0, 0.2f))
            .Join(Frame.Node.FadeTo(0, 0.2f));
    }

    public void HideWin()
    {
        bounce?.Kill();
        IsAwaited = false;
        if (Spinner.pageList.GetItemByIndex(resultCell) is { } cell)
            cell.Scale = Vector2.One;
    }

    protected override void Update(float dt)
    {
        if (!IsAwaited)
            return;
        time += dt;
        Frame.Node.Alpha = Rays.Alpha = 0.7f + 0.3f * MathF.Sin(time / Pulse * MathF.Tau);
    }

    void Draw(int index, Node cell)
    {
        cell.Scale = Vector2.One;
        cell.Need<ReelSymbol>().Detail.Sprite = index == resultCell && Result != null ? Result : anySymbol();
    }
}
