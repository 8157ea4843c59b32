using Marrowfel.UI;

namespace Screens.Tests;

public sealed class TimeLeftTests : PlayedGame
{
    [Theory]
    [InlineData("3.02:00:00", "3d 2h", "3d 2h")]
    [InlineData("1.00:00:00", "1d", "1d")]
    [InlineData("23:59:59", "23:59:59", "23:59:59")]
    [InlineData("00:05:09", "00:05:09", "05:09")]
    public void Days_are_counted_from_the_first_on(string time, string words, string few)
    {
        Assert.Equal(words, TimeLeft.Format(TimeSpan.Parse(time)));
        Assert.Equal(few, TimeLeft.Short(TimeSpan.Parse(time)));
    }
}
