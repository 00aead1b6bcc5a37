using Velmora.Driver;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>Ends a working factory at random moments and starts it again: no box may be lost or doubled.</summary>
internal static class GoodsTrial
{
    /// <summary>Enough for every machine of the seventh tier, and for their first levels.</summary>
    private const double Wealth = 1e17;

    /// <summary>restarts [TIMES] [SEED]: so many in a young factory, and as many in a finished one.</summary>
    public static int Run(int times, int seed)
    {
        int faults = Run(times, new GameSetup { Tier = 2, Money = 1e7, Host = new HostOptions { Seed = seed } })
            + Run(times, new GameSetup { Tier = 7, Money = Wealth, Host = new HostOptions { Seed = seed } });
        return faults == 0 ? 0 : 1;
    }

    private static int Run(int times, GameSetup setup)
    {
        using var game = new GameDriver(setup);
        var player = new AutoPlayer(game, new Manner { SittingsADay = 0 });
        player.HabitOf<PrestigeHabit>().LastTier = setup.Tier;
        player.Play(minutes: 15); // until every machine stands: the last ones end kinds of goods, whose rest is sold at once
        var audit = new GoodsAudit(game);
        var chance = new Random(setup.Host.Seed!.Value);
        var (faults, surplus) = (0, 0d);
        for (int restart = 1; restart <= times; restart++)
        {
            player.Play(minutes: chance.NextDouble());
            game.Host.Step(chance.Next(30));
            var before = audit.Stock();
            Compare("while playing", before);
            audit.Restart();
            Compare("by the restart", before);

            void Compare(string when, Dictionary<string, double> earlier)
            {
                double now = audit.Surplus();
                if (now == surplus) return;
                var changes = audit.Stock().Where(place => place.Value != earlier[place.Key])
                    .Select(place => $"{place.Key} {place.Value - earlier[place.Key]}");
                Console.WriteLine($"  {restart}: {now - surplus:+0.##;-0.##} boxes {when}. {string.Join(", ", changes)}");
                surplus = now;
                faults++;
            }
        }
        int machines = player.Survey().Machines.Count;
        Console.WriteLine($"Tier {setup.Tier}, {machines} machines, {times} restarts: {audit.Picked} boxes picked, {audit.Sold} sold,");
        Console.WriteLine($"  {audit.LeftBehind} left at their bushes, {audit.CutAgain} cut again, {surplus} too many; {faults} faults.");
        return faults;
    }
}
