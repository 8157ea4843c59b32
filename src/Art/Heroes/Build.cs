namespace Art;

/// <summary>Proportions beside the standard hero. Without them a line-up looks stamped out.</summary>
/// <param name="Size">Of the whole figure.</param>
/// <param name="Width">Of the body and the stance.</param>
/// <param name="Stance">Of the distance between the feet alone.</param>
/// <param name="Bow">How far the knees stand apart: 0.25 leaves a round gap between the legs.</param>
public readonly record struct Build(
    float Size = 1, float Width = 1, float Legs = 1, float Head = 1, float Stance = 1, float Bow = 0);
