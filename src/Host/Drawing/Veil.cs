namespace Host;

/// <summary>Catches the pointer and shows nothing.</summary>
public sealed class Veil : Graphic
{
    public Veil() => Catches = true;

    public override void Paint(Painter painter)
    {
    }
}
