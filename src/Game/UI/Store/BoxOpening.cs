using Art;
using Brast.UI;
using Host;

namespace Marrowfel.UI;

/// <summary>A large box that trembles and bursts open over the whole screen. A tap skips it.</summary>
public sealed class BoxOpening : Component
{
    Action? ended;

    public required Puppet Box { get; init; }
    public required IButton Ground { get; init; }

    public bool IsRunning => ended != null;

    public static BoxOpening In(Node parent)
    {
        var ground = parent.Ground();
        ground.Node.Shine(0, 120, 1500, Palette.Gold.WithAlpha(90));
        var box = ground.Node.Effect(BoxEffects.MakeOpening, 0, 120, 1.3f);
        ground.Node.Active = false;
        return ground.Node.Add(new BoxOpening { Box = box, Ground = ground });
    }

    /// <param name="kind">1 for the plainest box to 5.</param>
    public void Play(int kind, Action ended)
    {
        this.ended = ended;
        Node.Active = true;
        Box.Play($"lv.{kind}", loop: false, mix: 0);
    }

    /// <summary>Goes on with what comes after it, at once.</summary>
    public void End()
    {
        Node.Active = false;
        var next = ended;
        ended = null;
        next?.Invoke();
    }

    protected override void Start()
    {
        Ground.onClick.AddListener(End);
        Box.Complete += _ => End();
    }
}
