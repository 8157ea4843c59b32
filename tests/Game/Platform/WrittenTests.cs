using Host;
using Marrowfel;
using OrvaneSDK.Internationalization;
using Utility;

namespace Game.Tests.Platform;

public sealed class WrittenTests : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("marrowfel-");

    public WrittenTests() => GameContent.AddTo(new App(folder.FullName, "1.0") { Languages = ["en"] }.Assets);

    public void Dispose()
    {
        folder.Delete(recursive: true);
        Fonts.Language = "en";
        BigNumUnit.I.Point = '.';
    }

    [Theory]
    [InlineData(0, "0s", "0 s")]
    [InlineData(59, "59s", "59 s")]
    [InlineData(600, "10m", "10 min")]
    [InlineData(3605, "1h", "1 h")]
    [InlineData(4859, "1h 20m", "1 h 20 min")]
    [InlineData(86400 * 3 + 7259, "3d 2h", "3 T 2 h")]
    public void Durations_have_the_two_largest_units(int seconds, string english, string german)
    {
        Assert.Equal(english, In(SystemLanguageExtend.English, () => Written.Duration(seconds)));
        Assert.Equal(german, In(SystemLanguageExtend.German, () => Written.Duration(seconds)));
    }

    [Fact]
    public void Decimals_follow_the_point_or_comma_of_the_language()
    {
        Assert.Equal("6.25%", In(SystemLanguageExtend.English, () => Written.Percent(6.25)));
        Assert.Equal("6,25 %", In(SystemLanguageExtend.German, () => Written.Percent(6.25)));
        Assert.Equal("%6,25", In(SystemLanguageExtend.Turkish, () => Written.Percent(6.25)));
        Assert.Equal("$4,99", In(SystemLanguageExtend.German, () => Written.Price("$4.99")));
        Assert.Equal("6,50/10", In(SystemLanguageExtend.German, () => $"{Written.Money(6.5)}/{Written.Money(10)}"));
        Assert.Equal("1,234K", In(SystemLanguageExtend.Turkish, () => new BigNum(1234).ToString()));
    }

    /// <summary>With plain gaps in place of those at which no line breaks.</summary>
    static string In(SystemLanguageExtend language, Func<string> write)
    {
        I18n.Init(language);
        return write().Replace('\u00A0', ' ');
    }
}
