namespace Orvane_Tools.Core;

/// <summary>Says which items belong to a view.</summary>
public interface IFilter<in T>
{
    bool Filter(T item);
}
