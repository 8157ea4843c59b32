using System.Text;
using Orvane_Tools.Text;

namespace Library.Examples;

/// <summary>Tables for spreadsheets, and text that is changed while it flows.</summary>
public sealed class Text
{
    [Fact]
    public void Items_become_a_table()
    {
        var heroes = new[] { (Name: "Ada", Level: 7), (Name: "Bo, the brave", Level: 3) };
        string table = heroes.ToCsv(
            ("Name", hero => hero.Name),
            ("Level", hero => $"{hero.Level}"));

        Assert.Equal("Name,Level,\nAda,7,\n\"Bo, the brave\",3,\n", table.ReplaceLineEndings("\n"));
    }

    [Fact]
    public void A_word_is_replaced_even_when_it_arrives_in_pieces()
    {
        var written = new StringBuilder();
        var filter = new StreamReplacement(c => written.Append(c), mask: "secret", replacement: "***");
        filter.Write("The sec");
        filter.Write("ret is s");
        filter.Flush();

        Assert.Equal("The *** is s", written.ToString());
    }
}
