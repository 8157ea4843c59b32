using System.Globalization;
using System.Numerics;
using Art;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;
using SkiaSharp;

namespace Marrowfel.UI;

/// <summary>Where the team is: the chapter, its place, and the way through its stages to the boss.</summary>
public sealed partial class StageRow : HudPart
{
    /// <summary>What a stage's list of monsters calls the boss and the elite.</summary>
    const int Boss = 2;
    const int Elite = 3;

    public required Label Chapter { get; init; }
    public required Label Place { get; init; }

    /// <summary>The line with all dots.</summary>
    public required Node Way { get; init; }

    /// <summary>The part of it that is done.</summary>
    public required Image Done { get; init; }

    public required Image[] Dots { get; init; }
    public required Node Now { get; init; }
    public required Label Number { get; init; }

    public required IButton Sign { get; init; }

    /// <summary>Falls on the boss's place when the chapter is won.</summary>
    public required Node Crown { get; init; }

    Tween? celebration;

    protected override void Start() => Explain(Sign, "Main_des_explainstages");

    /// <param name="current">The stage that is fought, counted from 0.</param>
    public void Show(int chapter, string? place, List<NodeConfig> stages, int current)
    {
        Chapter.Text = I18n.GetFormattedText("Main_des_level", chapter);
        Place.Text = place;
        celebration?.Kill();            // of the chapter before
        Crown.Active = false;
        for (int i = 0; i < Dots.Length; i++)
        {
            Dots[i].Node.Active = i < stages.Count;
            if (i < stages.Count)
                Show(Dots[i], stages[i], i < current, PlaceOf(i, stages.Count));
        }
        float reached = PlaceOf(current, stages.Count);
        Done.Fill = reached / Width + 0.5f;
        Now.Anchored = new(reached, 0);
        Now.Active = !Has(stages[current], Boss);
        Number.Text = (current + 1).ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>All stages of the chapter light up, one by one, and the boss's place gets a crown.</summary>
    /// <param name="step">Called with the number of each one.</param>
    public void Celebrate(Action<int> step)
    {
        const float Between = 0.08f;
        Now.Active = false;
        Done.Fill = 1;
        var dots = Dots.Where(dot => dot.Node.Active).ToArray();
        var steps = Tweens.Sequence();
        for (int i = 0; i < dots.Length; i++)
        {
            int number = i;
            var dot = dots[i];
            bool isBoss = i == dots.Length - 1;
            steps.CallAt(i * Between, () =>
            {
                step(number);
                if (isBoss)
                    Crown.Active = true;
                else
                    dot.Colour = Palette.Sun;
            });
            steps.Insert(i * Between, dot.Node.ScaleTo(isBoss ? 1.25f : 1.5f, 0.08f));
            steps.Insert(i * Between + 0.08f, dot.Node.ScaleTo(1, 0.2f));
        }
        Crown.Active = false;
        Crown.Scale = new(3);
        steps.Insert((dots.Length - 1) * Between, Crown.ScaleTo(1, 0.25f).Ease(Ease.InQuad));
        celebration = steps.For(Node);
    }

    /// <summary>The last one needs more room.</summary>
    static float PlaceOf(int stage, int count) => stage == count - 1
        ? Width / 2
        : stage * (Width - BossRoom) / Math.Max(1, count - 2) - Width / 2;

    static void Show(Image dot, NodeConfig stage, bool isDone, float x)
    {
        bool isBoss = Has(stage, Boss);
        string state = isDone ? "done" : "ahead";
        dot.Sprite = Kit.Sprite(isBoss ? "stage/boss" : Has(stage, Elite) ? $"stage/elite {state}" : $"stage/{state}");
        dot.NativeSize();
        dot.Colour = SKColors.White;
        dot.Node.Scale = Vector2.One;
        dot.Node.Anchored = new(x, 0);
        dot.Node.Find("skull").Active = isBoss;
    }

    static bool Has(NodeConfig stage, int kind) => stage.MonsterType.Contains(kind);
}
