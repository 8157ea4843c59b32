using Brast;
using Utility;

namespace Game.Tests.Framework.Storage;

public class JsonTests
{
    enum Kind
    {
        Coin,
        Stone,
    }

    class Record
    {
        public int Level = 1;
        public Kind Kind = Kind.Stone;
        public string? Name { get; set; }
        public BigNum Coins = new(5, 3);
        public DateTimeEx Seen = new DateTime(2020, 1, 1);
        public TimeSpanEx Played = TimeSpan.Zero;
        public List<int> Steps = [1];
        public int[] Slots = [1, 2];
        public Dictionary<Kind, int> Found = new() { [Kind.Coin] = 1 };
        public Dictionary<int, float> Rates { get; set; } = [];
    }

    [Fact]
    public void A_record_has_the_form_that_old_saves_have()
    {
        var record = new Record
        {
            Coins = new BigNum(1_500_000),
            Seen = new DateTime(2024, 3, 18, 14, 5, 9, 750),
            Played = TimeSpan.FromHours(26),
            Rates = { [7] = float.NaN },
        };
        Assert.Equal(
            """
            {"Name":null,"Rates":{"7":"NaN"},"Level":1,"Kind":1,"Coins":{"TempValue":1.5,"Unit":2},
            "Seen":{"str":"03/18/2024 14:05:09"},"Played":{"str":"1.02:00:00"},"Steps":[1],"Slots":[1,2],
            "Found":{"Coin":1}}
            """.ReplaceLineEndings(""),
            record.ToJson());
    }

    [Fact]
    public void Reading_fills_what_the_constructor_made()
    {
        var record =
            """
            {"Coins":{"Unit":0,"TempValue":0.5},"Seen":{"str":"03/18/2024 14:05:09"},"Steps":[2],"Slots":[3],
            "Found":{"Stone":2},"Gone":{"from":["an","older","version"]}}
            """.ToObject<Record>()!;

        Assert.Equal(1, record.Level);
        Assert.Equal(new BigNum(0.5, 0), record.Coins);
        Assert.Equal(new DateTime(2024, 3, 18, 14, 5, 9), record.Seen);
        Assert.Equal([1, 2], record.Steps);
        Assert.Equal([3], record.Slots);
        Assert.Equal(2, record.Found.Count);
    }

    [Fact]
    public void Big_numbers_come_back_as_they_were()
    {
        var random = new Random(3);
        for (int i = 0; i < 1000; i++)
        {
            var number = new BigNum(random.NextDouble() * 1000, random.Next(9));
            Assert.Equal(number, number.ToJson().ToObject<BigNum>());
        }
        // Rounded up to 1000 and not normalised since.
        Assert.Equal(1e9, new BigNum(999.9999999, 2).ToJson().ToObject<BigNum>().ToDouble());
    }

    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("{")]
    [InlineData("""{"Level":"high"}""")]
    public void What_is_no_record_gives_none(string? text) => Assert.Null(text.ToObject<Record>());

    [Fact]
    public void Damaged_dates_and_durations_give_the_earliest()
    {
        Assert.Equal(DateTime.MinValue, new DateTimeEx());
        Assert.Equal(DateTime.MinValue, new DateTimeEx { str = "" });
        Assert.Equal(DateTime.MinValue, new DateTimeEx { str = "31/31/2024" });
        Assert.Equal(TimeSpan.Zero, new TimeSpanEx { str = "26:00:00" }.TimeSpan);
        Assert.Equal(TimeSpan.Zero, new TimeSpanEx().TimeSpan);
        Assert.Equal("02:05", new TimeSpan(1, 2, 5).ToStrFormat(DTCommon.DT_FORMAT_MINUTE));
    }
}
