namespace Orvane_Tools.Collections;

/// <summary>Shows a list as a list of other things and passes on what is changed.</summary>
/// <inheritdoc cref="CollectionMapper{TIn, TOut}"/>
public class ListMapper<TIn, TOut>(IList<TIn> source, Func<TIn, TOut> mapping, Func<TOut, TIn>? reverseMapping = null)
    : CollectionMapper<TIn, TOut>(source, mapping, reverseMapping), IList<TOut>
{
    readonly IList<TIn> source = source;

    public TOut this[int index]
    {
        get => Mapping(source[index]);
        set => source[index] = Remap(value);
    }

    public int IndexOf(TOut item)
    {
        if (ReverseMapping is not null)
            return source.IndexOf(ReverseMapping(item));
        for (int i = 0; i < source.Count; i++)
        {
            if (AreEqual(this[i], item))
                return i;
        }
        return -1;
    }

    public void Insert(int index, TOut item) => source.Insert(index, Remap(item));

    public void RemoveAt(int index) => source.RemoveAt(index);

    public override bool Contains(TOut item) => IndexOf(item) >= 0;

    public override bool Remove(TOut item)
    {
        int index = IndexOf(item);
        if (index < 0)
            return false;
        RemoveAt(index);
        return true;
    }
}
