namespace Art.Tests;

public sealed class LetteringTests
{
    /// <summary>Where the game's own face lacks a letter, an ordinary font writes the whole text.</summary>
    [Theory]
    [InlineData("VICTOIRE\u00A0!", "VICTOIRE")]
    [InlineData("ПОБЕДА!", "ПОБЕДА")]
    [InlineData("BRAVO \U0001F600", "BRAVO")]
    public void No_letter_is_dropped(string text, string start)
    {
        using var whole = Lettering.Shape(text, capHeight: 100, out float width);
        using var part = Lettering.Shape(start, capHeight: 100, out float before);
        Assert.False(part.IsEmpty);
        Assert.True(whole.TightBounds.Right > part.TightBounds.Right);
        Assert.True(width > before);
    }

    [Theory]
    [InlineData("NAGY NYERÉS!", 2)]
    [InlineData("GROS GAIN\u00A0!", 2)]
    [InlineData("БОЛЬШОЙ КУШ!", 1)]
    public void The_words_of_a_headline_stand_on_one_line(string text, int words)
    {
        var headline = Headline.Make(text);
        Assert.Equal(words, headline.Places.Length);
        Assert.All(headline.Sheet.Sprites, word => Assert.Equal(0, word.Box.MidY, 0.01f));
    }
}
