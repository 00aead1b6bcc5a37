/*
 * Follows goods, orders and managers through an event city and checks that they stay apart from
 * the next event and from the factory. Most tests use Depository, which stocks the warehouse and
 * clicks through offers, delivery and claim. The first instead compares two Surveys, lists of
 * labelled lines about everything a city owns. Game sheets, switches and services are replaced in
 * the setup where a test needs a certain outcome.
 */
using static Velmora.Game.CityEventType;
using static Velmora.Game.Tests.ChainWork;
using static Velmora.Game.Tests.Depository;
using static Velmora.Game.Tests.EventPlay;

namespace Velmora.Game.Tests;

/// <summary>Stores, orders and managers in the real city of an event, and what the next event finds of them.</summary>
public sealed class CityTradeTests
{
    [Fact]
    public void The_next_event_finds_no_machine_vehicle_stock_order_or_manager_of_the_last()
    {
        using var game = new GameDriver(new GameSetup { Event = Space, Schedule = true }.WithPlainRewards());
        game.Get<ILeaderboard>().ForceSetPlayerNickname("Ann");
        game.Enter(Space);
        // The state of an untouched city, against which the next event is measured.
        var fresh = Survey(game);
        game.ClearScreen();

        game.Purse.Money = 1e40;
        game.ClearScreen();
        Build(game, MachineOrder.All);
        foreach (var manager in ManagersOf(game))
        {
            manager.Unlock();
            manager.Upgrade(force: true);
        }
        game.SkipUntil(() => game.Get<IWarehouse>().ManualOrderIsAvailable);
        // The sale is given 100 days, longer than the 25 days away, so it can't have simply run
        // out by the next event.
        game.Get<ISuddenSale>().SetActiveSuddenSale(true, 100 * (float)Day);
        game.Get<IBoxesDepotStorages>().FillStorageAtEventStart();
        // Waits until not one line of the survey is as it was at the start. Otherwise a value that
        // never changed would pass the final comparison without showing that it was reset.
        game.SkipUntil(() => !Survey(game).Intersect(fresh).Any());

        game.Restart(away: 25 * Day);
        game.ClearScreen();
        game.Enter(Space);
        Assert.Equal(fresh, Survey(game));
    }

    [Fact]
    public void Orders_pay_the_citys_money_and_coins_and_bring_its_own_managers()
    {
        using var place = new Depository(new GameSetup { City = Sky }.WithPlainRewards());
        var game = place.Game;
        var loaders = game.Get<ITransportationManagers>().GetWarehouseLoaderManager!;
        game.ClearScreen();
        place.Store(0, Panel, 10);
        game.Get<ISuddenSale>().SetActiveSuddenSale(true, 600);

        for (int claims = 0; claims < 5; claims++)
        {
            // Checked before each of the five claims, so the manager must still be locked after
            // four and be unlocked by the fifth.
            Assert.False(place.Manager.IsUnlocked);
            game.Until(() => place.HasOffers);
            // When the first offer is a VIP order, the second is chosen, so that a plain one is
            // accepted.
            if (place.Shows("accept vip")) place.Click("offer 2");
            place.Click("accept");
            var order = (SalesOrder)place.Current!;
            place.Deliver();
            var (money, coins) = (game.Purse.Money, game.Purse.ManagerCoins);
            place.Click("claim");
            // The city may earn from other sales in the same moment, so money has only a lower
            // bound. Manager coins must match the order's reward exactly.
            Assert.True(game.Purse.Money >= money + order.Reward);
            Assert.Equal(coins + order.ManagerPointReward, game.Purse.ManagerCoins);
            game.ClearScreen();
            // Stocks the warehouse again for the next round.
            place.Store(0, Panel, 10);
        }

        Assert.Equal(("Storage.Manager.Sky", true), (place.Manager.ID, place.Manager.IsUnlocked));
        Assert.Equal(("Order.Loader.Manager.Sky", true), (loaders.ID, loaders.UnlockConditionCounter >= 5));
        game.Enter(None);
        // Back in the factory, the warehouse's manager has no claims counted and the store is
        // empty, so nothing done in the city has leaked over.
        Assert.Equal((0, 0), (place.Manager.UnlockConditionCounter, place.Warehouse.TotalStoredItems));
    }

    [Fact]
    public void A_VIP_order_brings_cards_of_the_city()
    {
        // A drop chance of 100 makes the VIP order certain, so the test doesn't hang on luck.
        using var place = new Depository(new GameSetup { City = Asia }.Sheet<OrdersBasicGameData>(row => row.VipOrderData.VipOrderDropChance = 100));
        place.Game.ClearScreen();
        place.Store(0, Panel, 10);
        place.Game.SkipUntil(() => place.HasOffers);
        int before = Cards();

        place.Click("accept vip");
        place.Deliver();
        place.Click("claim");
        place.Game.ClearScreen();
        Assert.True(Cards() > before);

        // Adds up the cards of all managers, as the order may give them to any of them.
        int Cards() => ManagersOf(place.Game).Sum(static manager => manager.CardsCollected);
    }

    [Fact]
    public void The_manager_of_a_citys_warehouse_sells_without_the_player()
    {
        // Records the calls made to it, so the test can ask later who completed an order.
        var analytics = new StandIn<IAnalyticsController>();
        using var place = new Depository(new GameSetup { City = Water }.Replace(analytics));
        place.Game.ClearScreen();
        place.Store(0, Panel, 10);
        place.HireManager();

        place.Game.SkipUntil(() => place.Current is IManagerOrder);
        place.Deliver();
        // The lambda only names the method whose calls are wanted. The first argument of a
        // recorded call tells who did the order, and it must be the manager although the test
        // accepted nothing.
        place.Game.SkipUntil(() => analytics.Calls(it => it.OnWarehouseOrderDone("")).Any(static call => call[0] is "manager"), within: 10);
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void Missing_cards_are_dear_in_a_city_and_sold_only_where_that_is_switched_on(bool areSold, int level)
    {
        using var game = new GameDriver(new GameSetup { City = Space, Crystals = 10_000, ManagerCoins = 10_000 }
            .Switch("0.8.6", row => row.A2 = areSold));
        game.ClearScreen();
        var manager = game.Get<IStorageManagers>().GetWarehouseManager;
        manager.Unlock();
        // Read before the upgrade, while UpgradeCardCost still belongs to the present level.
        int price = 180 * manager.UpgradeCardCost;

        game.Get<IManagerController>().HandleUpgradeManager(manager.ID);
        // A window opens only if the missing cards are offered for sale. With the switch off there
        // is nothing to buy, and both level and crystals must stay as they were.
        if (game.Window is { } offer) game.Click($"{offer.GetType().Name}/buy");
        Assert.Equal((level, 10_000 - level * price), (manager.Level, game.Purse.Crystals));
    }

    /// <summary>
    /// The cast reaches the full list of managers through the concrete controller.
    /// </summary>
    private static IReadOnlyList<IManager> ManagersOf(GameDriver game) => ((ManagersController)game.Get<IManagerController>()).All;

    /// <summary>
    /// Puts each fact on a line with its own label, so Intersect can only match a line with the
    /// same fact of another survey. A machine that isn't built has no level and leaves the place
    /// after the word empty, which differs from any level number.
    /// </summary>
    private static string[] Survey(GameDriver game)
    {
        var (warehouse, machines) = (game.Get<IWarehouse>(), game.Get<IGetManufacturer>());
        var fleets = game.All<ITransportsController>();
        return
        [
            .. MachineOrder.All.Select(it => $"{it}: level {machines.GetManufactureController(it.Type).Manufacturer(it.Id)?.Level}"),
            $"{fleets.Sum(static fleet => fleet.Count)} vehicles", $"levels of fleets {fleets.Sum(static fleet => fleet.Level)}",
            $"{game.Get<IBrigadesController>().PickersBrigades.Count} pickers",
            $"depot {game.Get<IBoxesDepotStorages>().ItemsInStorage(0)}", $"pit {game.Get<IPitStorage>().ItemsInStorage(0)}",
            $"stock {warehouse.TotalStoredItems}", $"offers {warehouse.ManualOrderIsAvailable}", $"sale {game.Get<ISuddenSale>().IsSuddenSaleActive}",
            $"{game.Get<IManagersStatistics>().ManagersOfLevel(1)} managers",
        ];
    }
}
