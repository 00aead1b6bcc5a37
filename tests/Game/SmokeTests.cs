namespace Velmora.Game.Tests;

public sealed class SmokeTests
{
    [Fact]
    public void A_new_game_starts_plays_is_killed_and_starts_again_without_an_error()
    {
        using var game = new GameDriver();
        game.Skip(40);
        game.Purse.Crystals += 7;
        int crystals = game.Purse.Crystals;
        game.Pass(2);

        game.Kill();
        game.Skip(10);

        Assert.Equal(crystals, game.Purse.Crystals);
    }

    /// <summary>Something always happens now and then, but whatever makes garbage in every frame is wrong.</summary>
    [Fact]
    public void A_frame_in_which_nothing_happens_leaves_no_garbage()
    {
        using var game = new GameDriver(new GameSetup { Tier = 3 });
        foreach (var fleet in game.All<ITransportsController>().Where(static fleet => fleet is { IsInCity: true, Count: 0 })) fleet.AddTransport(0);
        foreach (var fleet in game.All<IAwakeEntities>()) fleet.AwakeEntities();
        Assert.Equal(0, LeastGarbage());

        game.Click(nameof(ActivatePrestigeWindowButton));
        Assert.Equal(0, LeastGarbage());

        long LeastGarbage()
        {
            game.Pass(2);
            long least = long.MaxValue;
            for (int frame = 0; frame < 60; frame++)
            {
                long before = GC.GetAllocatedBytesForCurrentThread();
                game.Host.Step();
                least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
            }
            return least;
        }
    }
}
