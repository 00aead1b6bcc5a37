/*
 * Lets an automatic player run the whole game through the driver and checks the outcome instead of
 * single steps. The first test measures the pace of a fresh game, the second the soundness of its
 * saves. Both advance the game through the player, which stops at a condition or a time limit.
 */
namespace Velmora.Game.Tests;

public sealed class AutoPlayerTests
{
    [Fact]
    public void A_person_sells_what_his_new_factory_makes_and_reaches_the_second_tier_in_about_half_an_hour()
    {
        using var game = new GameDriver(new GameSetup { Lessons = true, Offers = true });
        var player = new AutoPlayer(game, new Manner { Style = Style.Person });
        double full = 0;

        player.PlayUntil(() =>
        {
            // The condition doubles as a probe: it overwrites the share while the tier is 1, so
            // the value left is the last one before the second tier.
            if (player.Tier == 1) full = player.Jams.Share;
            return player.Tier == 2;
        }, withinMinutes: 35);
        Assert.InRange(player.Played / 60, 25, 35);
        Assert.InRange(full, 0, .1);
        Assert.Contains(player.Diary.Entries, static entry => entry is { What: "order", Tier: 1 });

        player.PlayUntil(() => player.Diary.Entries.Any(static entry => entry is { What: "order", Tier: 2 }), withinMinutes: 20);
    }

    [Fact]
    public void Restarts_neither_lose_nor_double_goods_and_a_kill_keeps_what_was_bought()
    {
        using var game = new GameDriver(new GameSetup { Tier = 7, Money = 1e15 });
        var player = new AutoPlayer(game);
        player.PlayUntil(() => player.Survey().Machines.Count == 11, withinMinutes: 15);
        player.Play(minutes: 1);
        var audit = new GoodsAudit(game);
        // A fixed seed repeats the same moments of restart in each run.
        var chance = new Random(1);

        for (int restart = 0; restart < 6; restart++)
        {
            player.Play(minutes: chance.NextDouble() / 2);
            // Up to 29 more steps let the restart fall at an uneven moment.
            game.Host.Step(chance.Next(30));
            audit.Restart();
            Assert.Equal(0, audit.Surplus());
        }
        // Without a sale, a surplus of zero would prove little.
        Assert.True(audit.Sold > 0);

        game.Purse.Money = 1e15;
        player.Play(minutes: .2);
        game.Pass(1.5);
        var bought = Owned(game);
        game.Kill();
        Assert.Equal(bought, Owned(game));
    }

    /// <summary>
    /// The lists are compared in order, and a line without a machine still yields a blank entry, so
    /// a purchase that moved to another line is noticed too.
    /// </summary>
    private static string[] Owned(GameDriver game) =>
    [
        .. from seller in game.All<IPurchaseManufacturer>()
           from line in Enumerable.Range(0, MachinePlan.Lines)
           let machine = seller.Manufacturer(line)
           select $"{machine?.StringID} {machine?.Level} {machine?.OptimizationLevel}",
        .. game.All<ITransportsController>().Select(static fleet => $"{fleet.Type} {fleet.Count} {fleet.Level}"),
        .. ((ManagersController)game.Get<IManagerController>()).All.Select(static manager => $"{manager.ID} {manager.Level}"),
        $"{game.Get<IBrigadesController>().Fields.Count} {game.Get<IBrigadesController>().PickersBrigades.Count}",
    ];
}
