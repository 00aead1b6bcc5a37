/*
 * Covers the life of a season: when it starts, ends and is followed by another, and how its tasks
 * count and pay. The tests move the clock by skipping, by restarting after an absence or by
 * passing midnight, and compare points, level and ownership before and after. Midnight renews the
 * tasks but not the rewards already taken, while a new season resets the level and uses up a
 * ticket if there is one.
 */
using static Velmora.Game.Tests.PassPlay;

namespace Velmora.Game.Tests;

public sealed class SeasonTests
{
    [Fact]
    public void Spending_and_a_look_at_the_leaderboard_count_in_a_city_and_the_points_come_home()
    {
        using var game = new GameDriver(new GameSetup { City = CityEventType.Water, Crystals = 5000 });
        game.Settle();
        var (spending, looking) = (game.PassTask(TaskTypesBP.expendHard), game.PassTask(TaskTypesBP.openLeaderboard));
        // The expected sum is fixed before anything is done: each of the two tasks is to be
        // fulfilled exactly once.
        int points = game.PassPoints + spending.Reward + looking.Reward;

        game.Get<IHardCurrency>().HardCurrencyPurchase("shop", "test", "test", spending.Progression);
        // One look is one step of progress, so the loop runs as often as a single repetition
        // needs.
        for (int looks = 0; looks < looking.Progression; looks++)
        {
            game.Settle();
            game.Click(nameof(ActivateLeaderboardButton));
            game.Pass(1);
        }
        Assert.Equal(points, game.PassPoints);
        game.Restart();
        Assert.Equal(points, game.PassPoints);
    }

    [Fact]
    public void Below_its_tier_the_pass_is_off_unless_the_player_has_paid_for_it()
    {
        using (var game = new GameDriver(new GameSetup { Tier = 2 }))
        {
            game.Shop.OnProductPurchase(BattlePassOfferFamily.Premium);
            Assert.False(game.Sees(HudButton));
            // Level 0 means that no season has begun, and the purchase made below the tier has
            // left nothing behind.
            Assert.Equal((0, false), (game.Season.Level, game.BattlePass.Premium.IsOwned));
        }

        GameTimestamp? end = new GameTimestamp
        {
            NetworkTime = new DateTime(2026, 3, 10).Ticks, TargetOSStartTime = 8 * TimeSpan.TicksPerDay, IsNetworkTimeSynced = true,
        };
        // The save already holds an owned pass and the end of a running season, which is what
        // keeps the pass on at this tier.
        using var owner = new GameDriver(new GameSetup { Tier = 2 }.Saved("PemiumIsActive", true).Saved("BattlePassEndTimer", end));
        Assert.True(owner.Sees(HudButton));
        // Ten days carry the game past the saved end, and at this tier no other season follows.
        owner.Restart(away: 10 * Day);
        Assert.False(owner.Sees(HudButton));
    }

    [Fact]
    public void Two_seasons_renew_their_lists_at_midnight_and_pay_nothing_twice()
    {
        using var game = new GameDriver(WithPass());
        int days = game.Season.Data.DurationInDays;
        game.Shop.OnProductPurchase(BattlePassOfferFamily.Premium);

        for (int season = 0; season < 2; season++)
        {
            // The purchase brings one ticket. It reads 1 in the first season and 0 in the second,
            // which it has paid for.
            Assert.Equal((1, true, 1 - season), (game.Season.Level, game.BattlePass.Premium.IsOwned, game.BattlePass.Premium.Tickets));
            // A season ends at a midnight, counted from the start of the day on which it began.
            // The second of slack covers the time that passes while the test runs.
            Assert.Equal(GameTime.Now.ToDateTime().Date.AddDays(days), game.Season.End!.Value.ToDateTime(), TimeSpan.FromSeconds(1));
            Assert.True(game.BattlePass.TakeReward(1, isPremium: true));
            game.BattlePass.CheckTask(TaskTypesBP.openSalesLootbox);
            var (points, crystals) = (game.PassPoints, game.Purse.Crystals);
            game.Skip(2);

            game.Kill(away: 5);
            // The task was already fulfilled before the kill, so doing it again must add no
            // points, or the save has lost its count.
            game.BattlePass.CheckTask(TaskTypesBP.openSalesLootbox);
            Assert.False(game.BattlePass.TakeReward(1, isPremium: true));
            Assert.Equal((points, crystals), (game.PassPoints, game.Purse.Crystals));

            game.PassMidnight();
            Assert.False(game.PassTask(TaskTypesBP.openSalesLootbox).IsFinished);

            // Once for the new day, and once for the reward of the absence.
            Assert.Equal(2, game.PassTask(TaskTypesBP.Return).CurrentNumberRepeat);
            // The new day brings back the tasks, but a reward stays taken for the whole season.
            Assert.False(game.BattlePass.TakeReward(1, isPremium: true));

            game.RiseTo(2);
            // Comes back with one hour left, so the level must still be that of the old season.
            game.Restart(away: game.Season.SecondsLeft - Hour);
            Assert.Equal(2, game.Season.Level);
            // Passes the end by three days. The next season counts from the return and not from
            // the old end, as the check at the top of the loop shows.
            game.Restart(away: Hour + 3 * Day);
        }
        // No ticket is left for a third season, so only the free reward of level 1 is open.
        Assert.Equal((1, false, 1), (game.Season.Level, game.BattlePass.Premium.IsOwned, game.BattlePass.Track.OpenCount));
    }

    [Fact]
    public void A_season_that_ends_before_the_players_eyes_is_followed_by_a_whole_one()
    {
        using var game = new GameDriver(WithPass());
        // With 20 seconds left, the 25 skipped below cross the end while the window of the pass is
        // open.
        game.Restart(away: game.Season.SecondsLeft - 20);
        game.OpenPass();
        game.Skip(25);

        Assert.IsNotType<BattlePassWindow>(game.Window);
        // Nothing of the old season remains; the only points are those for the return, which
        // counts anew.
        Assert.Equal(game.PassTask(TaskTypesBP.Return).Reward, game.PassPoints);
        // The old season ended at midnight, so the new one has nearly its full length, less the
        // few seconds since then.
        Assert.InRange(game.Season.Data.DurationInDays * Day - game.Season.SecondsLeft, 0, 60);
    }

    [Fact]
    public void A_task_pays_once_for_each_repetition_and_carries_nothing_over()
    {
        using var game = new GameDriver(WithPass(crystals: 1000));
        var task = game.PassTask(TaskTypesBP.expendHard);
        int before = game.PassPoints;
        void Spend(int price) => game.Get<IHardCurrency>().HardCurrencyPurchase("", "", "", price);

        Spend(task.Progression - 1);
        Assert.Equal(before, game.PassPoints);
        // With a progression of 100, 99 are already spent and 300 follow: still only one
        // repetition is paid, and the progress falls back to 0 instead of keeping the rest.
        Spend(3 * task.Progression);
        Assert.Equal((before + task.Reward, 0), (game.PassPoints, task.CurrentProgress));
        // One repetition is already done, so these go two beyond the limit, and those two must pay
        // nothing.
        for (int i = 0; i < task.NumberRepeat + 1; i++) Spend(task.Progression);
        Assert.Equal(before + task.NumberRepeat * task.Reward, game.PassPoints);
    }

    [Fact]
    public void A_member_of_the_club_never_gets_the_advert_task_back()
    {
        using var game = new GameDriver(WithPass().Replace(new StandIn<IVipClub>().Answer(club => club.Purchased, true)));
        Assert.Null(game.BattlePass.Tasks.Find(TaskTypesBP.lookRewardADS));
        // Midnight builds the list again, and the task must be left out then too.
        game.PassMidnight();
        Assert.Null(game.BattlePass.Tasks.Find(TaskTypesBP.lookRewardADS));
    }

    [Fact]
    public void A_saved_list_gains_the_tasks_that_the_sheet_has_got_since()
    {
        BattlePassTaskSnapshot old =
            new() { ID = "2", Type = TaskTypesBP.treesPick, CurrentProgress = 7, Progression = 9, Reward = 1, NumberRepeat = 1 };
        using var game = new GameDriver(WithPass());
        // Written straight to the database under the key that the tasks are loaded from, in place
        // of the list that the game has made itself.
        new DbValue<BattlePassTaskSnapshots?>(game.Get<IDataBase>(), "BattlePassTasks", null, SaveType.CityIndependent)
            .Save(new() { Snapshots = [old] });
        // A fresh object has to read the list from the database, while the game's own already
        // holds its tasks in memory.
        var tasks = new PassTasks(game.Get<IDataBase>());

        tasks.Load(game.Tables<BattlePassContainer>().BattlePassTasks);

        // Each kind must appear exactly once, so the saved task is neither lost nor doubled by the
        // one in the sheet.
        Assert.Equal(Enum.GetValues<TaskTypesBP>(), tasks.Shown.Select(static task => task.Type).Order());
        Assert.Equal(7, tasks.Find(TaskTypesBP.treesPick)!.CurrentProgress);
    }

    [Fact]
    public void A_working_factory_and_the_features_around_it_report_to_the_pass()
    {
        // With a progression of 1, a single deed fulfils a task, so the test asks only whether the
        // deed is reported.
        using var game = new GameDriver(WithPass(crystals: 500).Sheet<BattlePassTasksData>(static row => row.Progression = 1));
        game.Purse.Money = 1e9;
        var player = new AutoPlayer(game, new Manner { Style = Style.Free });
        game.Shop.OnProductPurchase("Hard2");
        foreach (string box in (string[])["Free", "Premium", "Sales", "Workshop", "Recipe", "PM", "ModuleBig"])
            game.Get<ILootboxes>().Generate(box + "Lootbox", LootboxActionBy.free);
        game.Get<IParkSoftCurrency>().AddParkSoftCurrency(5);
        // Left out of the demand, as the run is not expected to do these deeds.
        TaskTypesBP[] elsewhere =
            [TaskTypesBP.openLeaderboard, TaskTypesBP.increaseParkPrints, TaskTypesBP.increaseWorkshopPrints, TaskTypesBP.makeOrdersWorkshop];
        // The query reads the tasks anew whenever it is run through, so the loop sees what the
        // last minute has brought.
        IEnumerable<TaskTypesBP> Silent() =>
            game.BattlePass.Tasks.Shown.Where(static task => task.CurrentNumberRepeat == 0).Select(static task => task.Type).Except(elsewhere);

        // Stops as soon as no task is silent, and gives up after 25 minutes.
        for (int minute = 0; minute < 25 && Silent().Any(); minute++) player.Play(minutes: 1);

        Assert.Empty(Silent());
    }

    [Fact]
    public void An_order_of_the_workshop_pays_its_own_points_and_those_of_its_task()
    {
        using var game = new GameDriver(WorkshopPlay.Built());
        game.BuildBlueprint();
        game.CloseWindows();
        // Read after the order is built and before it is claimed, so that only what the claim
        // brings is measured.
        int before = game.PassPoints;
        game.ClaimBlueprint();

        var task = game.PassTask(TaskTypesBP.makeOrdersWorkshop);
        Assert.Equal(1, task.CurrentNumberRepeat);
        // A lower bound, since the claim may bring points from other tasks as well.
        Assert.True(game.PassPoints >= before + task.Reward + game.Season.Data.WorkshopOrderPoints);
    }
}
