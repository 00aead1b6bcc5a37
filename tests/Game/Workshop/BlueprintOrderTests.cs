/*
 * Plays workshop orders from offer to reward, with the material they use, the crystals that
 * shorten them and the deadlines of express orders. Built, from WorkshopPlay, gives the setup, and
 * a GameDriver clicks through the window, passes time and restarts or kills the game. An order is
 * accepted, launched, finished by time or a skip, and then claimed. Goods are counted in quarters
 * of a panel, so 40 panels appear as 160.
 */
using Velmora.Engine;
using static Velmora.Game.Tests.WorkshopPlay;

namespace Velmora.Game.Tests;

public sealed class BlueprintOrderTests
{
    [Fact]
    public void The_first_order_takes_moments_and_pays_once_wherever_the_game_is_killed()
    {
        var posts = new StandIn<IParkCityTradePosts>().Instead(park => park.UnlockTradePost(""));
        using var game = new GameDriver(Built(isFirstOrder: true).Replace(posts));
        // Fifty panels are 200 quarters. The order uses 160, so 40 are left after the launch.
        game.Workshop.CollectMaterials(Panel, 50);
        game.AcceptBlueprint();
        game.Click($"{Window}/launch");
        Assert.Equal((40, 0, 0), game.Materials);
        Assert.InRange(game.Workshop.TimeUntilComplete.Seconds, 40, 45);

        game.Pass(1);
        // The order needs at most 45 seconds, so it finishes while the game is closed.
        game.Kill(away: 50);
        game.CloseWindows();
        game.Tap(nameof(WorkshopRewardClaimButton));
        // Comes right after the tap, before time passes, so a second claim would show as more than
        // the 12 medals and one order expected below.
        game.Workshop.ProcessInput();
        game.Pass(1.1);
        Assert.Null(game.Window);
        // A kill after the claim must neither lose the reward nor offer it again.
        game.Kill();
        Assert.Equal((12, 12, 1),
            (game.Purse.Medals, game.Get<IWorkshopBlueprintExperience>().GetBlueprintExperience("BasePrint"), game.Workshop.GetCompletedOrders));
        Assert.Equal("BasePrint", Assert.Single(posts.Calls(park => park.UnlockTradePost("")))[0]);
        Assert.False(game.Sees(nameof(WorkshopRewardClaimButton)));

        game.CloseWindows();
        game.BuildBlueprint();
        game.ClaimBlueprint();
        Assert.Equal((24, 150), (game.Purse.Medals, game.Get<IParkSoftCurrency>().ParkSoftBalance));
    }

    [Fact]
    public void An_order_pays_by_what_the_factory_earned_when_it_was_made()
    {
        double perMinute = 100;
        // The income is read from the variable at each call, so changing perMinute later changes
        // what the game sees.
        var income = new StandIn<IGetProductionIncome>().Answer(it => it.ProductionIncome, _ => perMinute);
        using var game = new GameDriver(Built().Replace(income));
        // Opening the window makes the orders while the income is 100, and they are saved with it.
        // If the pay followed the income at claim time, it would be ten thousand times higher and
        // miss the range.
        game.Click(HudButton);
        game.CloseWindows();
        perMinute = 1e6;
        game.Restart();
        game.BuildBlueprint();

        double money = game.Purse.Money;
        game.ClaimBlueprint();
        var blueprint = game.Tables<WorkshopGameDataContainer>().Blueprints[Blueprint.First];
        Assert.InRange(game.Purse.Money - money, 100 * blueprint.MinSoftMod, 100 * blueprint.MaxSoftMod);
    }

    [Fact]
    public void Without_the_newer_switches_stages_run_one_by_one_and_the_reward_waits_in_the_window()
    {
        using var game = new GameDriver(Built()
            .Switch("0.8.1", static row => row.A6 = false)
            .Switch("0.8.3", static row => row.A1 = row.A2 = row.A5 = false)
            .Switch("0.8.7", static row => row.A2 = false));
        game.Workshop.CollectMaterials(Panel, 40);
        game.AcceptBlueprint();
        // Goods start at 160 and the stages take 20, 60 and 80, each when it is launched.
        foreach (var (key, left) in new[] { ("EndStageWorkshop", 140), ("EndStageWorkshop", 80), ("EndOrderWorkshop", 0) })
        {
            game.Click($"{Window}/launch");
            Assert.Equal((key, left), (game.Workshop.TimeUntilComplete.Key, game.Materials.Goods));
            game.Click($"{Window}/skip");
        }
        // The three skips cost 1, 2 and 3 crystals, so 94 remain.
        Assert.Equal(100 - 1 - 2 - 3, game.Purse.Crystals);
        game.Click($"{Window}/claim");
        Assert.Equal(12, game.Purse.Medals);
    }

    [Fact]
    public void A_skip_that_is_not_paid_skips_nothing_and_a_manager_shortens_what_runs()
    {
        // The purchase is refused, so the skip inside the build must leave the full 1800 seconds
        // running.
        var crystals = new StandIn<IHardCurrency>().Answer(purse => purse.HardCurrencyPurchase("", "", "", 0), false);
        using var game = new GameDriver(Built().Replace(crystals));
        game.BuildBlueprint();
        Assert.InRange(game.Workshop.TimeUntilComplete.Seconds, 1790, 1800);
        var manager = game.Get<IWorkshopManagers>().GetManagerByType(WorkshopManagerType.Time);
        manager.Upgrade(force: true);
        // The modifier divides the time of the order already under way: with 1.5 it would be about
        // 1200 seconds. Two seconds are allowed for time that has passed.
        Assert.InRange(game.Workshop.TimeUntilComplete.Seconds, 1800 / manager.Modifier - 2, 1800 / manager.Modifier);
    }

    [Fact]
    public void Missing_material_is_sold_as_far_as_the_day_allows_and_a_stuck_order_can_be_given_up()
    {
        using var game = new GameDriver(Built().Sheet<WorkshopBasicGameData>(static row =>
        {
            // Without starting wood the first stage can't be launched, and no more than 7 may be
            // bought in a day.
            row.CapacityData.BaseBM1Amount = 0;
            row.BuyingInsufficientMats.BM1DailyAmount = 7;
        }));
        game.Workshop.CollectMaterials(Panel, 60);
        game.AcceptBlueprint();
        // The purchase costs 6 crystals and brings 4 wood, which leaves 3 for the day.
        BuyAndSee(crystals: 94, stock: (240, 4, 0));
        game.Click($"{Window}/launch");
        game.Click($"{Window}/skip");
        // The skip has cost 1 crystal and this purchase costs 10. It brings just the last 3 wood
        // along with 2 bricks, so the launch button stays dead.
        BuyAndSee(crystals: 93 - 10, stock: (220, 3, 2));
        Assert.False(game.Find($"{Window}/launch").Get<Engine.Button>()!.Interactable);

        game.Click($"{Window}/cancel");
        game.Click("ConfirmationPopup/accept");
        game.Find($"{Window}/offer 3");
        // Giving up pays no medals, and the material in store stays as it was.
        Assert.Equal((0, (220, 3, 2)), (game.Purse.Medals, game.Materials));

        void BuyAndSee(int crystals, (int, int, int) stock)
        {
            game.Click($"{Window}/launch");
            game.Click("InsufficientMaterialsWindow/buy");
            game.Skip(8);
            Assert.Equal((crystals, stock), (game.Purse.Crystals, game.Materials));
        }
    }

    [Fact]
    public void Quick_clicks_on_the_next_stage_of_an_express_order_buy_no_material()
    {
        // With this saved count the next set of orders holds an express order.
        using var game = new GameDriver(Built().Saved("workshop.generate.orders", 2)
            .Sheet<WorkshopBasicGameData>(static row => row.CapacityData.BaseBM1Amount = 0));
        game.Workshop.CollectMaterials(Panel, 240);
        game.AcceptBlueprint();
        // The point is taken once, before the window for missing material opens, so the second
        // click lands on whatever lies there by then. It must not buy anything.
        var button = Engine.TestHost.PointOf(game.Find($"{Window}/launch"));
        game.Pass(1);
        game.Host.Click(button);
        game.Pass(.5f);
        game.Host.Click(button);
        game.Pass(.5f);
        Assert.Equal(100, game.Purse.Crystals);
        Assert.IsType<InsufficientMaterialsWindow>(game.Window);
    }

    [Fact]
    public void The_counted_set_brings_an_express_order_that_pays_double()
    {
        using var game = new GameDriver(Built().Saved("workshop.generate.orders", 2));
        game.BuildBlueprint();
        game.ClaimBlueprint();
        // An ordinary order pays 12 medals.
        Assert.Equal(24, game.Purse.Medals);
    }

    [Theory]
    [InlineData(false, "offer 1")]
    [InlineData(true, "discard")]
    public void An_express_order_is_lost_when_its_time_is_up(bool isAccepted, string shown)
    {
        using var game = new GameDriver(Built().Saved("workshop.generate.orders", 2));
        game.Click(HudButton);
        Assert.Contains("×2", game.Texts($"{Window}/offer 1"));
        if (isAccepted) game.Click($"{Window}/accept");
        // An accepted express order is tried one second past 8 hours, one still on offer one
        // second past an hour.
        game.Restart(away: isAccepted ? 8 * 3600 + 1 : 3601);
        game.CloseWindows();
        game.Click(HudButton);
        // The accepted order, now lost, is discarded first so that new offers can be read; in the
        // other case this merely selects the first offer.
        game.Click($"{Window}/{shown}");
        Assert.DoesNotContain("×2", game.Texts($"{Window}/offer 1"));
    }

    [Fact]
    public void No_saved_deadline_is_further_ahead_than_an_order_may_take()
    {
        using var game = new GameDriver(Built().Saved("workshop.generate.orders", 2));
        game.AcceptBlueprint();
        var saved = new DbValue<WorkshopControllerSnapshot?>(game.Get<IDataBase>(), "workshop.orders", new(), SaveType.CityIndependent);
        // Ninety hours is far beyond the 8 an order may take. The restarted game must cut this
        // down, so that moments later the text says 7h and some minutes.
        saved.Value!.Snapshots[0].AvailableLimitTimestamp = GameTime.Now.AddSeconds(90 * 3600);
        saved.Save(saved.Value);
        game.Restart();
        game.Click(HudButton);
        Assert.Contains(game.Texts(Window), static text => text.StartsWith("Finish within 7h", StringComparison.Ordinal));
    }

    [Fact]
    public void The_store_takes_what_fits_keeps_gifts_whole_and_spends_them_first()
    {
        using var game = new GameDriver(Built());
        game.Workshop.CollectMaterials(Panel, 59);
        // Fifty-nine panels take 236 of 240 places, so four of these seven quarter pieces fit and
        // three are turned away.
        game.Workshop.CollectMaterials(ProductType.ProductType3, 7);
        game.Workshop.CollectMaterials(Wood, 20);
        game.Workshop.AddPurchasedMaterials(Bricks, 40);
        game.Workshop.CollectMaterials(Bricks, 5);
        Assert.Equal((240, 30, 46), game.Materials);
        Assert.False(game.Workshop.CanCreateWarehouseToWorkshopOrder);
        // A negative count takes material out: 30 wood becomes 10.
        game.Workshop.CollectMaterials(Wood, -20);
        Assert.Equal(10, game.Materials.Wood);
    }

    [Fact]
    public void A_fault_among_the_tasks_is_heard_and_costs_no_reward()
    {
        const string Fault = "Nobody counts orders today";
        var tasks = new StandIn<ITaskBehaviour>().Instead(static all => all.ProcessActiveTaskChange(default, default, "", 0), static call =>
        {
            if (call[2] is "Orders" or "WorkshopOrders") throw new InvalidOperationException(Fault);
        });
        using var game = new GameDriver(Built().Replace(tasks));
        game.ExpectError(Fault);
        game.BuildBlueprint();
        game.ClaimBlueprint();
        Assert.Equal(12, game.Purse.Medals);
        Assert.Contains(game.Host.Lines, static line => line.Text.Contains(Fault, StringComparison.Ordinal));
    }

    [Fact]
    public void Orders_and_blueprints_that_have_left_the_sheets_harm_nothing()
    {
        var order = new WorkshopBlueprintOrderSnapshot { BlueprintID = "Gone", OrderState = OrderState.Accepted };
        // Three accepted orders and an opened blueprint name something the sheets don't have. They
        // must neither show among the blueprints nor stand in the way of a new order.
        using var game = new GameDriver(Built()
            .Saved("workshop.orders", new WorkshopControllerSnapshot { Snapshots = [order, order, order] })
            .Saved("workshop.blueprints", new WorkshopBlueprintSnapshots { Snapshots = [new() { ID = "Gone", Opened = true }] }));
        Assert.Equal(["BasePrint", "Print2"], game.Workshop.AvailableBlueprints!);
        game.BuildBlueprint();
        game.ClaimBlueprint();
        Assert.Equal(12, game.Purse.Medals);
    }
}
