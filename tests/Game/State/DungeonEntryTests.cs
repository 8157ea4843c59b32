using Marrowfel;

namespace Game.Tests.State;

public sealed class DungeonEntryTests : PlayedGame
{
    const DuplicatesType Abyss = DuplicatesType.Abysm;

    DuplicatesManager Entries => Get<DuplicatesManager>();
    DuplicatesTypeInfo Card => Entries.GetInfo(Abyss);

    [Fact]
    public void Entries_are_counted_over_restarts()
    {
        Assert.Equal((3, 50, EnterType.Free), (Card.sum, Card.DiamondEnter, Card.enterType));
        FinishRun(isSweep: false);
        Assert.Equal(EnterType.Advertising, Card.enterType);
        FinishRun(isSweep: true);
        Assert.Equal((2, true, EnterType.Diamond), (Card.count, Card.isSweep, Card.enterType));
        Entries.SetEnterType(Abyss, true);
        Restart();
        // The game ended during a run, which can be begun again for free.
        Assert.Equal((2, true, EnterType.Free), (Card.count, Card.isSweep, Card.enterType));
        FinishRun(isSweep: false);
        Assert.Equal((3, EnterType.Diamond), (Card.count, Card.enterType));
    }

    [Fact]
    public void Midnight_renews_entries_and_keeps_what_was_reached()
    {
        FinishRun(isSweep: true);
        Entries.SetDiamondTier(12);
        Clock.Time = Clock.Time.AddDays(-1);
        Play(5);
        Assert.Equal(1, Card.count);
        Clock.Time = Clock.Time.Date.AddDays(2);
        Get<DungeonManager>().LoadDungeon(EDungeonType.Equip);
        Play(5);
        FinishRun(isSweep: false);
        Assert.Equal(2, Card.count);
        Get<DungeonManager>().LoadDungeon(EDungeonType.Normal);
        Play(5);
        Assert.Equal((0, false, EnterType.Free), (Card.count, Card.isSweep, Card.enterType));
        Restart();
        Assert.Equal((0, false), (Card.count, Card.isSweep));
        Assert.Equal(12, Entries.GetInfo(DuplicatesType.Diamond).Tier);
    }

    void FinishRun(bool isSweep)
    {
        Entries.SetEnterType(Abyss, true);
        Entries.DuplicatesChange(Abyss, isSweep);
        Entries.SetEnterType(Abyss, false);
    }
}
