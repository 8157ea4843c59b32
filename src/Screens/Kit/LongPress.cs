using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>Lets a button do something else when it is held for a while. Letting go is no press then.</summary>
public sealed class LongPress : Component
{
    IButton button = null!;
    bool wasHeld;

    /// <summary>Seconds.</summary>
    public required float Patience { get; init; }

    /// <summary>What holding it does; false while that means nothing.</summary>
    public required Func<bool> Held { get; init; }

    public required Action Pressed { get; init; }

    protected override void Created()
    {
        button = Node.Need<IButton>();
        button.onDownClick.AddListener(() => wasHeld = false);
        button.onClick.AddListener(LetGo);
    }

    protected override void Update(float dt)
    {
        if (!wasHeld && button.IsPressed && Stage.Pointer.HeldFor >= Patience)
            wasHeld = Held();
    }

    /// <summary>A busy system may tell too late that it was let go after all.</summary>
    void LetGo()
    {
        if (!wasHeld || Stage.Pointer.HeldFor < Patience)
            Pressed();
    }
}
