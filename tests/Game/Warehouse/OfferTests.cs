/*
 * Checks the offers that the warehouse makes to the player: their kinds, sizes and pay, and when
 * they stay or give way to others. A setup has to be complete before it goes to Depository, whose
 * constructor builds the game from it. Lists then turns down one list after another in the
 * warehouse window, and OnOffer rebuilds each from the saved snapshot, so the tests compare saved
 * values and not what is drawn. Sizes narrows the counts to 1, 5 or 9 pieces, which lets the
 * expected rewards be worked out by hand.
 */
using static Velmora.Game.Tests.Depository;

namespace Velmora.Game.Tests;

/// <summary>What clients ask for and what they pay, over many lists of offers.</summary>
public sealed class OfferTests
{
    /// <summary>
    /// Panels have three lines in each row; the two numbers are the lines for slices and for
    /// tempered pieces. With 1 and 0, clients ask for both kinds in stock; with 3 and 0, as many
    /// lines slice as make panels, and they ask for panels alone. The last row has just panels in
    /// stock and still expects tempered pieces.
    /// </summary>
    [Theory]
    [InlineData(0, 0, new[] { Panel }, new[] { Panel })]
    [InlineData(1, 0, new[] { Panel, Slice }, new[] { Panel, Slice })]
    [InlineData(1, 0, new[] { Slice }, new[] { Slice })]
    [InlineData(3, 0, new[] { Panel, Slice }, new[] { Panel })]
    [InlineData(3, 1, new[] { Panel, Slice, Tempered }, new[] { Panel })]
    [InlineData(3, 1, new[] { Slice, Tempered }, new[] { Slice, Tempered })]
    [InlineData(3, 3, new[] { Slice, Tempered }, new[] { Slice })]
    [InlineData(3, 3, new[] { Panel }, new[] { Tempered })]
    public void Clients_ask_first_for_what_is_no_longer_made(int slicers, int temperers, ProductType[] stocked, ProductType[] asked)
    {
        // The initializer sets Lines after the constructor has built the game. That works because
        // MachinesFor reads Lines anew at each lookup of a machine.
        using var place = new Depository(Sizes(new())) { Lines = [3, slicers, temperers] };
        foreach (var type in stocked) place.Store(0, type, 2);

        var offers = Lists(place, 10).SelectMany(list => list).ToArray();
        // Sorted, so the expected kinds must stand in ascending order in the rows above.
        Assert.Equal(asked, offers.Select(offer => offer.ProductType).Distinct().Order());
        Assert.All(offers.OfType<SalesOrder>(), sale => Assert.InRange(sale.Reward, 1, 20));
    }

    [Fact]
    public void Sales_fit_the_stock_and_pay_its_worth_with_a_markup()
    {
        // A modifier of 1 gives the markup of 1.2 that is expected below; the test about sales
        // managers sets it to 0 and gets none.
        using var place = new Depository(Sizes(Saved(new())).Sheet<OrderProductPriceModifierData>(row => row.Modifier = 1));
        var lists = Lists(place, 60);
        var sales = lists.SelectMany(list => list.OfType<SalesOrder>()).ToArray();

        Assert.Equal([(1, 3), (5, 3), (9, 5)], sales.Select(sale => (sale.ProductCount, sale.ManagerPointReward)).Distinct().Order());
        // A panel is worth 6, so five of them pay 6 × 1.2 × 5 = 36, and 72 as the good deal.
        Assert.All(sales, sale => Assert.Equal(6 * 1.2 * sale.ProductCount * (sale.IsGoodDeal ? 2 : 1), sale.Reward, precision: 3));
        // A VIP takes the first place in a list and leaves it without a good deal; any other list
        // has exactly one.
        Assert.All(lists, list => Assert.Equal(list[0] is VipOrder ? 0 : 1, list.Count(offer => offer is SalesOrder { IsGoodDeal: true })));
        Assert.InRange(lists.Count(list => list[0] is VipOrder), 2, 20);
    }

    [Fact]
    public void Offers_stay_however_often_the_player_looks_and_whatever_comes_into_stock()
    {
        var sale = new SalesOrder(2, Panel, 20, 3, isGoodDeal: true);
        using var place = new Depository(Offering(sale, Sale()));
        // The check precedes the delivery in each round, so the second look comes after ten more
        // panels have been stored.
        for (int looks = 0; looks < 2; looks++)
        {
            Assert.True(place.Shows("other offers"));
            Assert.Equal([20, 1000], OnOffer(place.Game).Select(static offer => ((SalesOrder)offer).Reward));
            place.Game.CloseWindows();
            place.Store(1, Panel, 10);
        }
    }

    /// <summary>
    /// Ten panels at 6 are worth 60, and half of that is 30: an offer of 31 stays and one of 29
    /// goes, unless a VIP is on the list.
    /// </summary>
    [Theory]
    [InlineData(31, true)]
    [InlineData(29, false)]
    [InlineData(29, false, true)]
    public void When_a_client_pays_less_than_half_of_what_goods_are_worth_by_now_others_have_come_but_a_VIP_stays(
        double reward, bool stays, bool hasVip = false)
    {
        IOrder other = hasVip ? new VipOrder(1, Panel, CityEventType.None) : Sale();
        using var place = new Depository(Offering(other, new SalesOrder(10, Panel, reward, 3, isGoodDeal: false)));
        place.Game.Pass(5);
        // Five seconds alone change nothing. The offers are weighed again when the window opens,
        // so the same question is asked before and after Shows.
        Assert.True(IsThere());
        Assert.True(place.Shows("other offers"));
        Assert.Equal(stays, IsThere());
        if (hasVip) Assert.IsType<VipOrder>(OnOffer(place.Game)[0]);

        // The reward identifies the offer, as the other sale pays 1000.
        bool IsThere() => OnOffer(place.Game).OfType<SalesOrder>().Any(offer => offer.Reward == reward);
    }

    [Fact]
    public void A_piece_is_worth_some_seconds_of_income_at_least_however_large_the_warehouse_is_or_was()
    {
        var factory = new StandIn<IGetProductionIncome>().Answer(all => all.ProductionIncomeWithoutSpeedMod, 60_000d);
        // The expected worths come to 1,000 for a second of this income: ten panels at 3 seconds
        // make 30,000, and four slices at 1 second make 4,000.
        using var place = new Depository(Saved(new()).Replace(factory)
            .Sheet<OrdersBasicGameData>(static row =>
                (row.StoredProductPriceMarkupData.LeastSeconds1, row.StoredProductPriceMarkupData.LeastSeconds2) = (3, 1)));
        place.Store(1, Slice, 4);
        ExpectWorth();
        var sales = Lists(place, 5).SelectMany(list => list.OfType<SalesOrder>());
        // The lower bound takes the smaller worth of the two kinds, so it holds whichever a client
        // asks for.
        Assert.All(sales, sale => Assert.InRange(sale.Reward, 1_000 * sale.ProductCount, 1e6));

        // Hiring the manager and loading the game again must both leave the worth of the same
        // stock unchanged.
        place.HireManager();
        ExpectWorth();
        place.Game.Restart();
        ExpectWorth();

        void ExpectWorth() => Assert.Equal((30_000, 4_000),
            (Math.Round(place.Warehouse.GetEstimatedCostByType(Panel)), Math.Round(place.Warehouse.GetEstimatedCostByType(Slice))));
    }

    [Fact]
    public void Managers_of_sales_make_orders_larger_and_dearer()
    {
        ISalesManager[] hired = [Manager(SaleManagerType.Coins, 1.5), Manager(SaleManagerType.Product, 50), Manager(SaleManagerType.Income, 2)];
        var managers = new StandIn<ISalesManagers>().Answer(all => all.GetActiveSalesManagers, hired);
        using var place = new Depository(Sizes(Saved(new())).Sheet<OrderProductPriceModifierData>(row => row.Modifier = 0).Replace(managers));

        var sales = Lists(place, 20).SelectMany(list => list.OfType<SalesOrder>()).Where(sale => !sale.IsGoodDeal);
        // The counts 1, 5 and 9 grow by half and are cut to 1, 7 and 13. Each piece pays 6 × 2 =
        // 12, so 7 pieces pay 84. The coins are 3 × 1.5 = 4.5, rounded up to 5; the 12 for 13
        // pieces exceeds 5 × 1.5, so the enlarged count decides the coins.
        Assert.Equal(
            [(1, 5, 12), (7, 5, 84), (13, 12, 156)],
            sales.Select(sale => (sale.ProductCount, sale.ManagerPointReward, (int)Math.Round(sale.Reward))).Distinct().Order());
    }

    /// <summary>Coins, pieces and materials are whole numbers.</summary>
    [Fact]
    public void The_first_levels_of_managers_already_change_an_order()
    {
        // Reads the game's own tables, so a change of balance can fail this test. Rounding would
        // swallow too small a bonus: 40 pieces need about 2.5 percent to become 41, and 5
        // materials a factor of about 1.2 to become 6.
        using var game = new GameDriver();
        var managers = game.Tables<ManagersDataContainer>();
        double coins = managers.SalesManagersData["Coins.Manager"].LevelData[0].Modifier;
        double size = managers.SalesManagersData["Product.Manager"].LevelData[0].Modifier;
        float materials = managers.VipManagersData["material.order.manager"].LevelData[0].Effect1;
        int middling = game.Tables<WarehouseDataContainer>().OrdersBasicGameData[0].OrderMangerPointsRewardData.SecondIntervalReward;
        Assert.True(Math.Round(middling * coins, MidpointRounding.AwayFromZero) > middling);
        Assert.True((int)((1 + size / 100) * 40) > 40);
        Assert.True((int)(materials * 5) > 5);
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void With_a_workshop_one_offer_of_each_list_pays_material_and_trees_add_to_it(bool inTurns, bool byShare)
    {
        var setup = Saved(new()).Switch("0.7.3", row => row.A2 = inTurns).Switch("0.8.7", row => row.A3 = byShare);
        using var place = new Depository(new WorkshopStandIn { TakesDeliveries = false }.In(setup));
        var trees = place.Game.Get<ITrees>();
        for (int level = 1; level <= 10; level++) Array.ForEach(["Rare_Tree_9", "Rare_Tree_10"], trees.UpgradeLevel);

        // Single throws unless a list has exactly one offer that pays material.
        var trades = Lists(place, 60).Select(list => list.OfType<WorkshopMaterialOrder>().Single()).ToArray();
        // Joins the material numbers into one string of digits, in which a run of equal materials
        // can be searched for. This relies on numbers of one digit.
        string materials = string.Concat(trades.Select(trade => trade.MaterialNumber));
        Assert.All(trades, trade => Assert.True(trade.Reward > trees.GetTreeEffectById("Rare_Tree_9")));
        Assert.Equal(2, materials.Distinct().Count());
        // In turns, no material may come four times running; otherwise such a run is expected
        // somewhere among the 60 lists. Strict alternation is not demanded.
        Assert.Equal(!inTurns, materials.Contains("1111") || materials.Contains("2222"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_legend_makes_orders_for_material_pay_more(bool byShare)
    {
        const string Legend = "material.order.manager";
        // With a factor of 50, even an order for a single material pays 50, which is the lower
        // bound below.
        var setup = Saved(new()).Switch("0.8.7", row => row.A3 = byShare).Sheet<VipManagerData>(Legend, row => row.LevelData[0].Effect1 = 50);
        using var place = new Depository(new WorkshopStandIn { TakesDeliveries = false }.In(setup));
        place.Game.Get<ICardInventory>().CollectCards(Legend, 10);
        place.Game.Get<IManagerController>().HandleUpgradeManager(Legend);
        Assert.All(Lists(place, 3), list => Assert.InRange(list.OfType<WorkshopMaterialOrder>().Single().Reward, 50, 1000));
    }

    [Theory]
    [InlineData(CityEventType.None, false, 3)]
    [InlineData(CityEventType.Space, true, 5)]
    public void Cities_of_events_wait_for_no_lesson_and_pay_more_coins(CityEventType city, bool needsNoLesson, int coins)
    {
        var events = new StandIn<ICityEvents>().Answer(all => all.CurrentCityEvent, city);
        // Each lesson counts as completed except these two, which is what must keep the VIP away
        // in an ordinary city.
        var lessons = new StandIn<ITutorialBehaviour>()
            .Answer(tutorial => tutorial.IsTutorialStepCompleted(default), step => step[0] is not (TutorialStep.Managers or TutorialStep.CleanGP1));
        // At a chance of 100, a missing VIP can be put down to the lesson and not to luck.
        var setup = Saved(new(), panels: 1).Sheet<OrdersBasicGameData>(row => row.VipOrderData.VipOrderDropChance = 100);
        using var place = new Depository(setup.Replace(events).Replace(lessons));

        var offers = Lists(place, 1)[0];
        Assert.Equal((needsNoLesson, coins), (offers[0] is VipOrder, ((SalesOrder)offers[1]).ManagerPointReward));
        // The third slicing machine sells the one panel in the event's city, while in the ordinary
        // city the unfinished lesson keeps it in stock.
        place.Game.Get<IGetBuilding>().AddBuilding(new EmptyBuilding(needsNoLesson ? "Slicing3.space" : "Slicing3", true, default, null));
        Assert.Equal(needsNoLesson ? 0 : 1, place.Warehouse.TotalStoredItems);
    }

    /// <summary>Clients ask for 1, 5 or 9 pieces.</summary>
    private static GameSetup Sizes(GameSetup setup) => setup.Sheet<OrderProductData>(row => row.OrderProductDataItems =
    [
        .. new[] { (1, 20), (5, 30), (9, 50) }.Select(static ((int Count, int Chance) size) => new OrderProductDataItem
        {
            Product1Count = size.Count, Product2Count = size.Count, Product3Count = size.Count,
            Product1CountChance = size.Chance, Product2CountChance = size.Chance, Product3CountChance = size.Chance,
        }),
    ]);

    /// <summary>
    /// Answers by return type: members that return a double give the modifier, and all others give
    /// the type.
    /// </summary>
    private static ISalesManager Manager(SaleManagerType type, double modifier) =>
        (ISalesManager)Relay.Make(typeof(ISalesManager), (member, _) => member.ReturnType == typeof(double) ? modifier : type);

    /// <summary>Turns down list after list during a sudden sale, and reads each from the save.</summary>
    private static List<IOrder[]> Lists(Depository place, int count)
    {
        // The list that is on offer at the start is turned down but not returned. The window is
        // left open and the sudden sale running.
        var game = place.Game;
        game.Get<ISuddenSale>().SetActiveSuddenSale(true, 600);
        Assert.True(place.Shows("other offers"));
        var turnDown = game.Find("other offers").Get<Engine.Button>()!;
        turnDown.Clicked.Raise(); // only tells what it does
        game.Pass(1);
        var lists = new List<IOrder[]>();
        while (lists.Count < count)
        {
            turnDown.Clicked.Raise();
            // New clients take a moment to come; reading earlier would find no new list in the
            // save.
            game.Until(() => place.HasOffers);
            lists.Add(OnOffer(game));
        }
        return lists;
    }

    private static IOrder[] OnOffer(GameDriver game)
    {
        // The key and the save type must match those under which the warehouse saves. The orders
        // are built anew at each call, so compare their values and not their references.
        var saved = new DbValue<WarehouseControllerSnapshot?>(game.Get<IDataBase>(), "warehouse.snapshot", null, SaveType.CityDependent);
        return [.. saved.Value!.SalesOrders!.Select(offer => BaseOrder.CreateOrderFormSnapshot(offer!, CityEventType.None))];
    }
}
