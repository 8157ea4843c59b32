namespace Orvane_Tools.Pooling;

/// <summary>Lends things and keeps those that come back, so that fewer are made.</summary>
public interface IPool<T> where T : class
{
    /// <summary>How many things it keeps while nobody needs them; at least 1.</summary>
    int MaxSize { get; set; }

    T Get();

    /// <summary>Who gives a thing back doesn't use it any more, and doesn't give it back again.</summary>
    void Put(T item);
}
