namespace Host;

/// <summary>Gets what the player types, as <see cref="Stage.Typist"/>.</summary>
public interface ITypist
{
    /// <param name="text">Letters; or a key alone, as <see cref="Erase"/> and <see cref="End"/>.</param>
    void Type(string text);

    const string Erase = "\b";
    const string End = "\n";
}
