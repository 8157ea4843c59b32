using Host;

namespace Art;

/// <summary>
/// The sheet with every piece and icon of the interface, and the letters of its texts. The sprites exist from the start;
/// <see cref="Sheet.Make"/> gives them their pixels.
/// </summary>
public static class Interface
{
    public static readonly Sheet Sheet = new("interface");
    public static readonly Faces Faces;

    static Interface()
    {
        Lights.AddTo(Sheet);
        Windows.AddTo(Sheet);
        Cards.AddTo(Sheet);
        Buttons.AddTo(Sheet);
        Bars.AddTo(Sheet);
        Tabs.AddTo(Sheet);
        Cells.AddTo(Sheet);
        Badges.AddTo(Sheet);
        Machine.AddTo(Sheet);
        Icons.AddTo(Sheet);
        Faces = new Faces(Sheet);
    }
}
