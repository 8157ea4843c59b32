namespace Art;

/// <summary>Proportions beside the standard hero. Without them a line-up looks stamped out.</summary>
/// <param name="Size">Of the whole figure.</param>
/// <param name="Width">Of the body and the stance.</param>
/// <param name="Stance">Of the distance between the feet alone.</param>
/// <param name="Bow">How far the knees stand apart: 0.25 leaves a round gap between the legs.</param>
public readonly record struct Build(
    float Size = 1, float Width = 1, float Legs = 1, float Head = 1, float Stance = 1, float Bow = 0)
{
    public static readonly Build Standard = new(1, 1, 1, 1);
    public static readonly Build Slim = new(1, 0.88f, 1.12f, 0.97f);
    public static readonly Build Stout = new(1, 1.32f, 0.74f, 1.03f);
    public static readonly Build Child = new(0.86f, 0.92f, 0.82f, 1.08f);
    public static readonly Build Giant = new(1.12f, 1.18f, 1.16f, 0.94f);
    public static readonly Build Small = new(0.9f, 0.86f, 0.95f, 1.04f);
    public static readonly Build Strong = new(1.04f, 1.22f, 1, 0.97f);
}
