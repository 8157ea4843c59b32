using Host;

namespace Marrowfel.UI;

/// <summary>Pictures that are grey together.</summary>
public sealed class UIEquip : Component
{
    public required Image[] images { get; init; }

    public void Active(bool value)
    {
        foreach (var image in images)
            image.IsGrey = !value;
    }
}
