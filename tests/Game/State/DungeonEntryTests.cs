using Brast;
using Marrowfel;

namespace Game.Tests.State;

public sealed class DungeonEntryTests : IDisposable
{
    const DuplicatesType Abyss = DuplicatesType.Abysm;

    readonly string folder = Directory.CreateTempSubdirectory("marrowfel-").FullName;
    readonly TestClock clock = new();

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Entries_are_counted_over_restarts_and_renewed_at_midnight()
    {
        Play((run, entries) =>
        {
            var card = entries.GetInfo(Abyss);
            Assert.Equal((3, 50, EnterType.Free), (card.sum, card.DiamondEnter, card.enterType));
            FinishRun(entries);
            Assert.Equal(EnterType.Advertising, card.enterType);
            entries.DuplicatesChange(Abyss, true);
            entries.SetEnterType(Abyss, false);
            Assert.Equal((2, true, EnterType.Diamond), (card.count, card.isSweep, card.enterType));
            entries.SetEnterType(Abyss, true);
        });
        Play((run, entries) =>
        {
            // The game ended during the run, which can be begun again for free.
            var card = entries.GetInfo(Abyss);
            Assert.Equal((2, true, EnterType.Free), (card.count, card.isSweep, card.enterType));
            FinishRun(entries);
            Assert.Equal((3, EnterType.Diamond), (card.count, card.enterType));
            entries.SetDiamondTier(12);

            clock.Time = clock.Time.AddDays(-1);
            Wait(run);
            Assert.Equal(3, card.count);
            clock.Time = clock.Time.Date.AddDays(2);
            Wait(run);
            Assert.Equal((0, false, EnterType.Free), (card.count, card.isSweep, card.enterType));
        });
        Play((run, entries) =>
        {
            Assert.Equal(0, entries.GetInfo(Abyss).count);
            Assert.Equal(12, entries.GetInfo(DuplicatesType.Diamond).Tier);
        });
    }

    static void FinishRun(DuplicatesManager entries)
    {
        entries.SetEnterType(Abyss, true);
        entries.DuplicatesChange(Abyss, false);
        entries.SetEnterType(Abyss, false);
    }

    static void Wait(GameRun run)
    {
        for (int second = 0; second < 6; second++)
            run.Stage.Step(1);
    }

    void Play(Action<GameRun, DuplicatesManager> act)
    {
        using var run = new GameRun(folder, clock);
        act(run, run.Load().Need<DuplicatesManager>());
        Assert.Empty(run.Errors);
    }
}
