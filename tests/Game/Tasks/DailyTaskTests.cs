using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>The tasks of the day, the rewards of the week, and their lesson.</summary>
public sealed class DailyTaskTests
{
    /// <summary>
    /// These are paths into the scene built from type names, so the tests find nothing if a scene
    /// object and its class stop sharing a name.
    /// </summary>
    private const string Window = nameof(DailyTaskWindow), HudButton = nameof(ActivateDailyPanelButton), Points = $"{Window}/points";

    [Theory]
    [InlineData(2, true, false)]
    [InlineData(3, false, false)]
    [InlineData(3, true, true)]
    public void They_and_their_lesson_need_the_tier_and_the_switch(int tier, bool isOn, bool expected)
    {
        // Untaught has already turned the switch on through On, so this later Switch must win for
        // the row with false to mean anything.
        using var game = new GameDriver(Untaught(tier).Switch("0.9", row => row.A1 = isOn));
        game.Skip(3);

        Assert.Equal((expected, expected),
            (game.Get<ActivateDailyPanelButton>().Object.ActiveSelf, game.Get<ITutorialBehaviour>().IsShowingTutorial));
    }

    [Fact]
    public void The_hand_leads_to_the_window_and_the_lesson_never_comes_again()
    {
        using var game = new GameDriver(Untaught(tier: 3));
        // The lesson asks for these four in exactly this order; a step that is missing or out of
        // turn leaves Until waiting for a name that doesn't come.
        foreach (string awaited in (string[])[Pupil.Tutor, Pupil.Hand, Pupil.Tutor, Pupil.Tutor])
        {
            game.Until(() => Pupil.Awaited() == awaited);
            game.Pass(1.1);
            Pupil.Follow(game);
        }
        game.Until(() => !game.Get<ITutorialBehaviour>().IsShowingTutorial);

        // A lesson that gives up on a step could also end with the right window open, so the log
        // is searched for the line that would tell of it.
        Assert.DoesNotContain(game.Host.Lines, static line => line.Text.StartsWith("A lesson goes on without", StringComparison.Ordinal));
        Assert.IsType<DailyTaskWindow>(game.Window);
        game.Click($"{Window}/WindowCloser");
        game.Pass(1);
        game.Click(HudButton);
        Assert.IsType<DailyTaskWindow>(game.Window);
        // The lesson must not return after a kill either, which shows that its end was already
        // stored by then.
        game.Kill();
        game.Skip(3);
        Assert.False(game.Get<ITutorialBehaviour>().IsShowingTutorial);
    }

    [Fact]
    public void Sales_boxes_and_workshop_orders_each_count_for_their_own_task_only()
    {
        var setup = With(WorkshopPlay.Built(), Task("Orders"), Task("FreeLootbox", action: "open", levels: 2), Task("WorkshopOrders"));
        var orders = new WarehouseControllerSnapshot { ManualOrdersAvailable = true, SalesOrders = [Depository.Sale().GetSnapshot()] };
        using var place = new Depository(Depository.Saved(orders, setup: setup));
        var game = place.Game;

        // The first task wants an order, so this box must not count now, nor later for the second
        // task: after the claim one more free box has to leave that task at 1 of 2. Had this one
        // been remembered, it would stand at 2 and the button would call.
        Open(game, "FreeLootbox");
        Assert.False(IsCalling(game));
        place.Click("offer 1");
        place.Click("accept");
        place.Deliver();
        place.Click("claim");
        Claim(game);

        Open(game, "PremiumLootbox");
        Open(game, "FreeLootbox");
        Assert.False(IsCalling(game));
        Open(game, "FreeLootbox");
        // A third free box goes beyond the goal of 2. It must neither spoil the claim nor spill
        // over into the workshop task that follows.
        Open(game, "FreeLootbox");
        Claim(game);

        Assert.False(IsCalling(game));
        game.BuildBlueprint();
        game.ClaimBlueprint();
        Claim(game);
        Assert.Contains("3/3", game.Texts(HudButton));
    }

    [Theory]
    [InlineData("Orders", "make", typeof(WarehouseUiView))]
    [InlineData("WorkshopOrders", "make", typeof(WorkshopWindow))]
    [InlineData("FreeLootbox", "open", typeof(ShopWindow))]
    public void Go_leads_to_where_the_task_can_be_done_also_from_the_park(string thing, string action, Type place)
    {
        using var game = new GameDriver(With(ParkPlay.Open(), Task(thing, action)));
        // Go runs once from the factory and once from the park, because the second time the game
        // has to leave the park before it can show the window.
        Go();
        game.EnterPark();
        Go();

        void Go()
        {
            game.Click(HudButton);
            game.Click($"{Window}/go");
            game.Pass(1);
            Assert.IsType(place, game.Window);
        }
    }

    [Fact]
    public void A_claim_needs_a_finished_task_and_pays_it_and_the_week_once_even_when_the_game_is_killed()
    {
        var analytics = new StandIn<IAnalyticsController>();
        using var game = new GameDriver(With(new() { Tier = 3, ManagerCoins = 0 }, BoxTask("WeekPoint", 80), BoxTask("ManagerCoins", 1000))
            .Replace(analytics));
        // Nothing is finished yet, so this claim has to be refused and the count stays at 0/2.
        AskForClaim(game);
        Assert.Contains("0/2", game.Texts(HudButton));

        Open(game, "FreeLootbox");
        // Read after the box was opened, so that the difference checked below holds nothing the
        // box itself may have brought.
        int coins = game.Purse.ManagerCoins;
        game.Click(HudButton);
        game.Click($"{Window}/claim");
        // The second claim follows at once, while the first is still being shown. The next task is
        // unfinished, so its 1000 coins must stay out of the sum: coins grow by 50, which is the
        // week's reward.
        AskForClaim(game);
        game.Pass(1.1);
        game.Kill();
        game.Click(HudButton);

        Assert.Equal(["80"], game.Texts(Points));
        Assert.Equal((coins + 50, 1, 2), (game.Purse.ManagerCoins, game.Held.GetStackCount("SkipTime1"), Tickets(game)));
        Assert.Equal(["3_1"], analytics.Calls(it => it.OnDailyTaskComplete("")).Select(static call => call[0]));
        // The 80 points of one claim reach two rows of the week, at 30 and at 80, and both are
        // paid and reported in that order.
        Assert.Equal(["1 30 1", "2 80 1"], WeekReports(analytics));
    }

    [Fact]
    public void Every_kind_of_reward_arrives_and_cards_without_a_manager_become_money()
    {
        string[] keys = ["BM1", "BM2", "SkipTime2", "CardManagersLegendary", "CardManagersSales", "Unheard"];
        var cards = new StandIn<ICardInventory>();
        // With no sales manager active, the cards for sales have nobody to go to and are paid as
        // money instead.
        var sales = new StandIn<ISalesManagers>().Answer(it => it.GetActiveSalesManagersStr, []);
        using var game = new GameDriver(With(WorkshopPlay.Built(), [.. keys.Select(static key => BoxTask(key, 3, levels: 0))])
            .Replace(cards).Replace(sales).Earning(100));
        var (before, money) = (game.Materials, game.Purse.Money);

        // The unknown key is left for last, since it raises an error that has to be announced with
        // ExpectError before the claim that causes it.
        foreach (string _ in keys[..^1]) Claim(game);
        game.ExpectError("Unheard");
        AskForClaim(game);
        game.Pass(.2);

        Assert.False(QuietMoment.IsRewardShowing);
        Assert.Equal((before.Wood + 3, before.Bricks + 3, 3), (game.Materials.Wood, game.Materials.Bricks, game.Held.GetStackCount("SkipTime2")));
        // Two rewards of 3 cards lead to 3 calls and not 6; the other 3 cards become 3 times the
        // earning of 100, hence 300.
        Assert.Equal((3, money + 300), (cards.Calls(it => it.CollectCards("", 0)).Count, game.Purse.Money));
    }

    [Fact]
    public void Two_seasons_renew_the_day_at_midnight_and_the_week_after_its_end_and_pay_nothing_twice()
    {
        // The player comes every second day, and a week lasts from a visit to the eighth midnight.
        const int Visits = 30, VisitsOfWeek = 4;
        var analytics = new StandIn<IAnalyticsController>();
        using var game = new GameDriver(With(new() { Tier = 3 }, BoxTask("WeekPoint", 60, levels: 0)).Replace(analytics));
        for (int visit = 0; visit < Visits; visit++)
        {
            AskForClaim(game);
            game.SeeRewards();
            if (visit % 10 == 0) game.Restart(away: 60);
            // Asks again on the same day, after a restart on visits 0, 10 and 20, and must get
            // nothing; the count of completions after the loop would show a second payment.
            AskForClaim(game);
            Assert.False(IsCalling(game));

            // Reaches ten minutes past the second midnight from now, whatever the time of day.
            // Visits therefore fall on days 0, 2, 4 and 6, and the one on day 8 opens a new week.
            long away = DayChecker.GetSecondsUntilNextDay() + TimeSpan.SecondsPerDay + 600;
            if (visit % 5 == 3) game.Kill(away);
            else game.Leave(away);
            game.Skip(2);
            Assert.True(IsCalling(game));
        }

        Assert.Equal(Visits, analytics.Calls(it => it.OnDailyTaskComplete("")).Count);
        // Works out the reports from the sheet: a full week of 4 visits brings 240 points, and the
        // last chunk of 30 visits has just 2, so 120. Rows within those sums are due, in sheet
        // order, with the week counted from 1.
        var due = Enumerable.Range(0, Visits).Chunk(VisitsOfWeek).SelectMany((visits, week) => game.Tables<MiniGameDataContainer>().WeeklyTaskData
            .Where(row => row.RequiredWeekPoint <= 60 * visits.Length)
            .Select(row => $"{row.Number} {row.RequiredWeekPoint} {week + 1}"));
        Assert.Equal(due, WeekReports(analytics));
    }

    [Fact]
    public void Midnight_takes_the_chain_back_to_its_first_task_and_leaves_the_week_alone()
    {
        using var game = new GameDriver(With(new() { Tier = 3 }, BoxTask("WeekPoint", 20), BoxTask("WeekPoint", 20, levels: 2)));
        Open(game, "FreeLootbox");
        Claim(game);
        Open(game, "FreeLootbox");
        // Comes back half a minute before midnight, with the first task claimed and the second at
        // 1 of 2, so that the day changes while the window is open.
        game.Restart(away: DayChecker.GetSecondsUntilNextDay() - 30);
        game.Skip(3);
        game.CloseWindows();
        game.Click(HudButton);
        Assert.Contains("1/2", game.Texts($"{Window}/DailyTaskItem#2"));

        game.Skip(30);

        // The first task is open again at 0/1 although it was claimed, while its 20 points for the
        // week remain.
        Assert.Contains("0/1", game.Texts($"{Window}/DailyTaskItem"));
        Assert.Equal(["20"], game.Texts(Points));
    }

    [Fact]
    public void The_end_of_the_week_closes_the_window_and_a_week_without_a_reward_is_not_counted()
    {
        var analytics = new StandIn<IAnalyticsController>();
        using var game = new GameDriver(With(new() { Tier = 3 }, BoxTask("WeekPoint", 20, levels: 0), BoxTask("WeekPoint", 20, levels: 0))
            .Replace(analytics));
        Claim(game);
        // The first midnight plus seven days is the eighth, where the week ends; the game returns
        // 30 seconds before it and still shows the old 20 points.
        game.Restart(away: DayChecker.GetSecondsUntilNextDay() + 7 * TimeSpan.SecondsPerDay - 30);
        game.Skip(3);
        game.CloseWindows();
        game.Click(HudButton);
        Assert.Equal(["20"], game.Texts(Points));

        game.SkipUntil(() => game.Window is not DailyTaskWindow, within: 30);
        game.Skip(3);
        // If the old points were carried over, this claim would make 40 and reach the row at 30.
        // No report proves that the week began at zero.
        Claim(game);
        Assert.Empty(WeekReports(analytics));
        Claim(game);

        // Now 20 and 20 make 40, which pays the row at 30. The last number is still 1, because the
        // week that paid nothing did not use up a number.
        Assert.Equal(["1 30 1"], WeekReports(analytics));
    }

    [Fact]
    public void Rewards_that_were_reached_but_not_paid_come_at_the_start_and_a_tier_beyond_the_sheet_has_its_last_row()
    {
        var analytics = new StandIn<IAnalyticsController>();
        // The sheet is cut to two rows before their first task is made free, and tier 5 lies
        // beyond them. The saved 230 points have earned rewards that were never handed out.
        using var game = new GameDriver(On(new() { Tier = 5 })
            .Data(static data => data._dailyTaskData = data._dailyTaskData[..2])
            .Sheet<DailyTaskData>(static row => row.Tasks[0].Levels = 0)
            .Saved("MG_weekPointsClaimed", 230)
            .Replace(analytics));

        // Checked before any claim, so these can come from the start alone.
        Assert.Equal((5, 1), (Tickets(game), game.Held.GetStackCount("SkipTime3")));
        Claim(game);
        Assert.Equal("4_1", analytics.Calls(it => it.OnDailyTaskComplete("")).Single()[0]);
    }

    [Fact]
    public void The_automatic_player_finishes_the_first_task_by_his_usual_play()
    {
        // The sheet keeps its own tasks here and just the first goal is lowered to 1, so the
        // player must find and do the real thing.
        using var game = new GameDriver(On(new() { Tier = 3, Money = 1e10 }).Sheet<DailyTaskData>(static row => row.Tasks[0].Levels = 1));

        new AutoPlayer(game).PlayUntil(() => game.Get<ActivateDailyPanelButton>().Caption.Text == "1/5", withinMinutes: 20);
    }

    private static GameSetup On(GameSetup setup) => setup.Switch("0.9", static row => row.A1 = true);

    private static GameSetup Untaught(int tier) => On(new() { Tier = tier }).Saved($"tutorialFinished.{TutorialStep.DailyTasksMeetStep}", false);

    /// <summary>
    /// The rows are given one and the same array, so a change to a task through one row shows in
    /// the others.
    /// </summary>
    private static GameSetup With(GameSetup setup, params DailyTaskType[] tasks) => On(setup).Sheet<DailyTaskData>(row => row.Tasks = tasks);

    private static DailyTaskType Task(string thing, string action = "make", int levels = 1) =>
        new() { Object = thing, MainAction = action, Levels = levels };

    /// <summary>
    /// With levels at 0 the task is finished from the beginning and can be claimed without opening
    /// a box.
    /// </summary>
    private static DailyTaskType BoxTask(string reward, int amount, int levels = 1) =>
        new() { Object = "FreeLootbox", MainAction = "open", Levels = levels, RewardType1 = reward, Reward1 = amount };

    private static void Open(GameDriver game, string box) => game.Get<ILootboxes>().Generate(box, LootboxActionBy.free);

    private static bool IsCalling(GameDriver game) => game.Get<ActivateDailyPanelButton>().IsShowing;

    private static int Tickets(GameDriver game) => game.Get<IMiniGameTicketsCurrency>().MiniGameTicketsBalance;

    /// <summary>
    /// Gives a report as "row points week", for example "2 80 1". The arguments in the lambda
    /// merely pick the method; calls with other values are found too.
    /// </summary>
    private static IEnumerable<string> WeekReports(StandIn<IAnalyticsController> analytics) =>
        analytics.Calls(it => it.OnDailyTasksWeekRewardGet("", 0, 0)).Select(static call => string.Join(' ', call));

    /// <summary>Whether or not a button offers it.</summary>
    private static void AskForClaim(GameDriver game) => game.All<IInit>().OfType<DailyTaskController>().Single().ClaimDailyTask();

    private static void Claim(GameDriver game)
    {
        // A reward or window left from an earlier step would lie over the button, so the screen is
        // cleared before the clicks, and again afterwards for the next step.
        game.SeeRewards();
        game.CloseWindows();
        Assert.True(IsCalling(game));
        game.Click(HudButton);
        game.Click($"{Window}/claim");
        game.SeeRewards();
        game.CloseWindows();
    }
}
