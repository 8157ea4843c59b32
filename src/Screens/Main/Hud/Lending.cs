using System.Numerics;
using Host;
using Utility;

namespace Marrowfel.UI;

/// <summary>Lends the same few things again and again, and takes all back at once.</summary>
/// <param name="shown">Whether they are seen at once; else the borrower shows them.</param>
public sealed class Lending<T>(Node place, Func<Node> template, bool shown) where T : Component
{
    readonly OrvaneObjPool<T> pool = new(template);
    readonly List<T> lent = [];

    public T[] Lend(int count)
    {
        var things = new T[count];
        for (int i = 0; i < count; i++)
        {
            var thing = pool.PopOne();
            thing.Node.Under(place);
            thing.Node.Scale = Vector2.One;
            thing.Node.Active = shown;
            things[i] = thing;
        }
        lent.AddRange(things);
        return things;
    }

    public void TakeBack()
    {
        foreach (var thing in lent)
        {
            thing.Node.Active = false;
            pool.PushOne(thing);
        }
        lent.Clear();
    }
}
