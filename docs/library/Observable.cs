using System.Collections.ObjectModel;
using Orvane_Tools.Collections;

namespace Library.Examples;

/// <summary>Views of a collection that are always up to date.</summary>
public sealed class Observable
{
    [Fact]
    public void A_list_is_shown_as_a_list_of_something_else()
    {
        List<int> cents = [150, 20];
        var prices = new ListMapper<int, decimal>(cents, cent => cent / 100m, price => (int)(price * 100));
        prices.Add(3.5m);

        Assert.Equal([1.5m, 0.2m, 3.5m], prices);
        Assert.Equal([150, 20, 350], cents);
    }

    [Fact]
    public void A_view_follows_what_passes_its_filter()
    {
        ObservableCollection<int> scores = [3, 12, 8];
        var high = new ObservableFilteredCollection<int>(scores, score => score >= 10);
        scores.Add(25);
        scores.Remove(12);

        Assert.Equal([25], high);
    }

    [Fact]
    public void Each_item_has_one_that_is_made_from_it()
    {
        ObservableCollection<string> names = ["Ada", "Bo"];
        var labels = new ObservableCollectionMapper<string, string>(names, name => $"[{name}]");
        names.Move(1, 0);

        Assert.Equal(["[Bo]", "[Ada]"], labels);
    }
}
