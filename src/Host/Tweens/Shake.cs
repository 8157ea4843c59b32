using System.Numerics;

namespace Host;

/// <summary>Swings up to four numbers of a node around where they stand, ever less, and leaves them there.</summary>
sealed class Shake : Motion
{
    readonly Node node;
    readonly Func<Node, Vector4> read;
    readonly Action<Node, Vector4> write;
    readonly Vector4[] swings;
    Vector4 rest;

    public Shake(Node node, Func<Node, Vector4> read, Action<Node, Vector4> write,
        Vector4 width, float seconds, int count, float wildness) : base(seconds)
    {
        this.node = node;
        this.read = read;
        this.write = write;
        swings = new Vector4[Math.Max(1, count)];
        var random = Stage.Current.Tweens.Random;
        for (int i = 0; i < swings.Length; i++)
        {
            var part = Vector4.One - wildness * new Vector4(random.NextSingle(), random.NextSingle(), 0, 0);
            part.X *= i % 2 == 0 ? 1 : -1;
            part.Y *= random.Next(2) == 0 ? 1 : -1;
            swings[i] = width * part * (1 - (float)i / swings.Length);
        }
        Ease(Host.Ease.Linear);
    }

    protected override void Begin() => rest = read(node);

    protected override void Apply(float progress)
    {
        float at = Math.Clamp(progress, 0, 1) * swings.Length;
        int swing = Math.Min((int)at, swings.Length - 1);
        write(node, rest + swings[swing] * MathF.Sin((at - swing) * MathF.PI));
    }
}
