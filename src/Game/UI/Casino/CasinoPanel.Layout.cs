using System.Numerics;
using Host;

namespace Marrowfel.UI;

partial class CasinoPanel
{
    public static Node Template() =>
        new Node { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One }.Add(new CasinoPanel()).Node;
}
