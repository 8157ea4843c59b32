/*
 * Checks views that follow an observable collection through its change events: one keeps the items
 * that pass a test, the other holds an item made from each source item. The tests change the
 * source or the view, then compare the view's content and the events or callbacks it caused. Event
 * listeners must be attached before the changes, since they hear nothing of what came earlier.
 */
using System.Collections.ObjectModel;
using System.Collections.Specialized;
using System.ComponentModel;
using Orvane_Tools.Collections;

namespace Library.Tests.Observable;

public sealed class ObservableTests
{
    /// <summary>What a collection announces, such as "Add 6@2 Remove 4@1".</summary>
    static List<string> Listen(INotifyCollectionChanged collection)
    {
        List<string> heard = [];
        collection.CollectionChanged += (_, change) => heard.Add(change.Action switch
        {
            NotifyCollectionChangedAction.Add => $"Add {change.NewItems![0]}@{change.NewStartingIndex}",
            NotifyCollectionChangedAction.Remove => $"Remove {change.OldItems![0]}@{change.OldStartingIndex}",
            _ => $"{change.Action}",
        });
        return heard;
    }

    [Fact]
    public void A_filtered_view_follows_its_source_and_writes_to_it()
    {
        ObservableCollection<int> source = [1, 2, 3, 4];
        var even = new ObservableFilteredCollection<int>(source, number => number % 2 == 0);
        // The view keeps the order in which items came to pass, not that of the source. So 6,
        // inserted at the front of the source, lands at index 2 behind 2 and 4, and moving it
        // within the source announces nothing.
        var heard = Listen(even);
        source.Insert(0, 6);
        source.Add(5);
        source[1] = 8;
        source.Move(0, 2);
        Assert.Equal([2, 4, 6, 8], even);
        // Adding goes to the source, which takes the 7 though the view doesn't show it. Removing
        // looks only at what the view shows, so 3 is refused and stays in the source.
        even.Add(7);
        even.Add(10);
        Assert.False(even.Remove(3));
        Assert.True(even.Remove(4));
        Assert.Equal(["Add 6@2", "Add 8@3", "Add 10@4", "Remove 4@1"], heard);

        // Clearing the view takes just the even numbers out of the source; 3, 5 and 7 were hidden
        // and remain.
        even.Clear();
        Assert.Equal([3, 5, 7], source);
        source.Clear();
        Assert.Equal(["Reset", "Reset"], heard[^2..]);
    }

    [Fact]
    public void A_view_goes_on_following_after_a_failure()
    {
        ObservableCollection<int> source = [];
        var view = new ObservableFilteredCollection<int>(source, _ => true);
        NotifyCollectionChangedEventHandler refuse = (_, _) => throw new InvalidOperationException();
        source.CollectionChanged += refuse;
        // The source's handler throws in the middle of the view's own Add. The view must start
        // listening again even then, or the 2 added next would be missed.
        Assert.Throws<InvalidOperationException>(() => view.Add(1));
        source.CollectionChanged -= refuse;
        source.Add(2);
        Assert.Contains(2, view);

        var heard = Listen(view);
        // This second listener throws on Add, after the first has heard it. The exception doesn't
        // reach the caller of source.Add; the view announces a Reset instead, so that listeners
        // read it afresh.
        view.CollectionChanged += (_, change) =>
        {
            if (change.Action == NotifyCollectionChangedAction.Add)
                throw new NotSupportedException();
        };
        source.Add(3);
        Assert.Equal(["Add 3@1", "Reset"], heard);
    }

    sealed class Hero : INotifyPropertyChanged
    {
        public event PropertyChangedEventHandler? PropertyChanged;

        public bool IsAwake { get; private set; }

        /// <summary>
        /// The announced name can differ from what changed, so a test can show that the view reacts
        /// only to the property it was told to watch.
        /// </summary>
        public void Wake(bool awake, string property = nameof(IsAwake))
        {
            IsAwake = awake;
            PropertyChanged?.Invoke(this, new(property));
        }
    }

    [Fact]
    public void Items_are_tested_again_as_long_as_the_source_holds_them()
    {
        Hero a = new(), b = new();
        ObservableCollection<Hero> source = [a];
        var awake = new ObservableFilteredCollection<Hero>(source, hero => hero.IsAwake, nameof(Hero.IsAwake));
        awake.Add(b);
        b.Wake(true, "Name");
        Assert.Empty(awake);
        // Both heroes are in the source as a, b, but b passes the test first and therefore stands
        // first in the view.
        b.Wake(true);
        a.Wake(true);
        Assert.Equal([b, a], awake);
        b.Wake(false);
        Assert.Equal([a], awake);

        // One hero leaves through the view, the other through a Reset of the source. Both ways
        // must end the listening, or waking them would bring them back.
        awake.Remove(a);
        source.Clear();
        a.Wake(true);
        b.Wake(true);
        Assert.Empty(awake);
    }

    [Fact]
    public void Made_items_mirror_their_source()
    {
        ObservableCollection<string> source = ["A", "B", "C"];
        List<string> gone = [];
        var small = new ObservableCollectionMapper<string, string>(source, text => text.ToLowerInvariant(), gone.Add);
        // Moving keeps the item already made, so nothing is reported as gone. Removing, replacing
        // and clearing each hand the dropped items to the callback.
        source.Move(2, 0);
        source.Remove("B");
        Assert.Equal(["c", "a"], small);
        source[0] = "D";
        source.Insert(1, "E");
        Assert.Equal(["d", "e", "a"], small);
        source.Clear();
        Assert.Equal(["b", "c", "d", "e", "a"], gone);
        // A plain List doesn't announce changes, so it can't be followed.
        Assert.Throws<ArgumentException>(() => new ObservableCollectionMapper<int, int>(new List<int>(), one => one));
    }

    /// <summary>Moves several items at once, as the standard list never does.</summary>
    sealed class Shelf(params string[] books) : List<string>(books), INotifyCollectionChanged
    {
        public event NotifyCollectionChangedEventHandler? CollectionChanged;

        /// <summary>
        /// The target index counts in the list after the items were taken out. Moving 2 from 1 to 2
        /// turns A B C D E into A D E, then into A D B C E.
        /// </summary>
        public void Move(int from, int count, int to)
        {
            var moved = GetRange(from, count);
            RemoveRange(from, count);
            InsertRange(to, moved);
            CollectionChanged?.Invoke(this, new(NotifyCollectionChangedAction.Move, moved, to, from));
        }
    }

    [Theory]
    [InlineData(0, 3)]
    [InlineData(3, 0)]
    [InlineData(1, 2)]
    [InlineData(2, 1)]
    public void Items_that_move_together_stay_in_order(int from, int to)
    {
        var shelf = new Shelf("A", "B", "C", "D", "E");
        var copy = new ObservableCollectionMapper<string, string>(shelf, book => book);
        shelf.Move(from, 2, to);
        Assert.Equal(shelf, copy);
    }
}
