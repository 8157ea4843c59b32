using System.Numerics;
using Host;

namespace Marrowfel.UI;

partial class ScenePanel
{
    public static Node Template() =>
        new Node { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One }.Add(new ScenePanel()).Node;
}
