using static Velmora.Game.Tests.Depository;

namespace Velmora.Game.Tests;

/// <summary>What clients ask for and what they pay, over many lists of offers.</summary>
public sealed class OfferTests
{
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
        using var place = new Depository(Sizes(new())) { Lines = [3, slicers, temperers] };
        foreach (var type in stocked) place.Store(0, type, 2);

        var offers = Lists(place, 10).SelectMany(list => list).ToArray();
        Assert.Equal(asked, offers.Select(offer => offer.ProductType).Distinct().Order());
        Assert.All(offers.OfType<SalesOrder>(), sale => Assert.InRange(sale.Reward, 1, 20));
    }

    [Fact]
    public void Sales_fit_the_stock_and_pay_its_worth_with_a_markup()
    {
        using var place = new Depository(Sizes(Saved(new())).Sheet<OrderProductPriceModifierData>(row => row.Modifier = 1));
        var lists = Lists(place, 60);
        var sales = lists.SelectMany(list => list.OfType<SalesOrder>()).ToArray();

        Assert.Equal([(1, 3), (5, 3), (9, 5)], sales.Select(sale => (sale.ProductCount, sale.ManagerPointReward)).Distinct().Order());
        Assert.All(sales, sale => Assert.Equal(6 * 1.2 * sale.ProductCount * (sale.IsGoodDeal ? 2 : 1), sale.Reward, precision: 3));
        Assert.All(lists, list => Assert.Equal(list[0] is VipOrder ? 0 : 1, list.Count(offer => offer is SalesOrder { IsGoodDeal: true })));
        Assert.InRange(lists.Count(list => list[0] is VipOrder), 2, 20);
    }

    [Fact]
    public void A_sale_gives_way_to_a_new_one_when_the_player_looks_and_it_pays_less_than_its_goods_are_worth_or_leaves_most_of_them()
    {
        foreach (var behind in (SalesOrder[])[new(9, Panel, 50, 3, isGoodDeal: true), new(2, Panel, 20, 3, isGoodDeal: true)])
            ExpectRenewal(behind);
    }

    [Fact]
    public void Who_came_while_little_lay_there_takes_at_least_half_of_it_by_now_and_pays_no_less()
    {
        using var place = new Depository(Offering(new SalesOrder(4, Panel, 59, 3, isGoodDeal: true), Sale(), Sale()));
        Assert.True(place.Shows("other offers"));
        Assert.True(OnOffer(place.Game) is
            [SalesOrder { ProductType: Panel, ProductCount: >= 5, Reward: >= 59, IsGoodDeal: true }, { ProductCount: 3 }, { ProductCount: 3 }]);
    }

    /// <summary>Panels are worth 6 here, and luck adds up to 40 %.</summary>
    [Theory]
    [InlineData(8.3, true)]
    [InlineData(8.5, false)]
    public void Who_is_said_to_pay_extra_pays_more_than_anybody_else_could(double forOne, bool givesWay)
    {
        var extra = new SalesOrder(9, Panel, 9 * forOne, 3, isGoodDeal: true);
        using var place = new Depository(Offering(extra, Sale(), Sale()));
        Assert.True(place.Shows("other offers"));
        Assert.Equal(!givesWay, ((SalesOrder)OnOffer(place.Game)[0]).Reward == extra.Reward);
    }

    private static void ExpectRenewal(SalesOrder behind)
    {
        using var place = new Depository(Offering(behind, Sale(), new VipOrder(2, Panel, CityEventType.None)));

        Assert.True(place.Shows("other offers"));
        var renewed = OnOffer(place.Game);
        Assert.True(renewed[0] is SalesOrder { IsGoodDeal: true } sale && sale.Reward >= 6 * 2 * sale.ProductCount);
        Assert.True(renewed[1..] is [SalesOrder { Reward: 1000 }, VipOrder]);

        place.Game.CloseWindows();
        Assert.True(place.Shows("other offers"));
        Assert.Equal(((SalesOrder)renewed[0]).Reward, ((SalesOrder)OnOffer(place.Game)[0]).Reward);
    }

    [Fact]
    public void A_full_warehouse_is_worth_two_minutes_of_income_however_cheap_its_goods_were_when_they_were_made()
    {
        var factory = new StandIn<IGetProductionIncome>().Answer(all => all.ProductionIncomeWithoutSpeedMod, 25_000d);
        using var place = new Depository(Saved(new()).Replace(factory));

        Assert.Equal(10 * 2_000, place.Warehouse.GetEstimatedCostByType(Panel), precision: 0);
        Assert.All(Lists(place, 5).SelectMany(list => list.OfType<SalesOrder>()),
            sale => Assert.InRange(sale.Reward, 2_000 * sale.ProductCount, 1e6));
    }

    [Fact]
    public void More_room_makes_nothing_cheaper_that_lies_there_already()
    {
        var factory = new StandIn<IGetProductionIncome>().Answer(all => all.ProductionIncomeWithoutSpeedMod, 25_000d);
        using var place = new Depository(Saved(new()).Replace(factory));
        int room = place.Warehouse.TotalCapacity;
        place.HireManager();
        Assert.True(place.Warehouse.TotalCapacity > room);
        Assert.Equal(10 * 2_000, place.Warehouse.GetEstimatedCostByType(Panel), precision: 0);

        place.Store(1, Panel, 5);
        Assert.Equal(10 * 2_000 + 5 * 50_000 / place.Warehouse.TotalCapacity, place.Warehouse.GetEstimatedCostByType(Panel), tolerance: 1);
    }

    [Fact]
    public void While_the_warehouse_is_nearly_full_somebody_always_wants_what_fills_it()
    {
        using var place = new Depository { Lines = [3, 1, 0] };
        place.Store(0, Slice, 40);
        place.Store(1, Slice, 32);
        place.Store(2, Panel, 5);

        Assert.All(Lists(place, 30), static list => Assert.Contains(list, static offer => offer.ProductType == Slice));
        Assert.Contains(place.Game.Texts(nameof(WarehouseUiView)), static text => text.Contains("72%", StringComparison.Ordinal));

        Assert.True(CallsForBuyer());
        place.Click("offer 2");
        place.Click("accept");
        Assert.False(CallsForBuyer());

        bool CallsForBuyer() => place.Game.Texts(nameof(WarehouseUiView)).Contains("Slices: find a buyer!");
    }

    [Fact]
    public void Managers_of_sales_make_orders_larger_and_dearer()
    {
        ISalesManager[] hired = [Manager(SaleManagerType.Coins, 2), Manager(SaleManagerType.Product, 100), Manager(SaleManagerType.Income, 2)];
        var managers = new StandIn<ISalesManagers>().Answer(all => all.GetActiveSalesManagers, hired);
        using var place = new Depository(Sizes(Saved(new())).Sheet<OrderProductPriceModifierData>(row => row.Modifier = 0).Replace(managers));

        var sales = Lists(place, 20).SelectMany(list => list.OfType<SalesOrder>()).Where(sale => !sale.IsGoodDeal);
        Assert.Equal(
            [(2, 6, 24), (10, 16, 120), (18, 16, 216)],
            sales.Select(sale => (sale.ProductCount, sale.ManagerPointReward, (int)Math.Round(sale.Reward))).Distinct().Order());
    }

    [Fact]
    public void Their_first_per_cents_are_not_lost_in_whole_numbers()
    {
        ISalesManager[] hired = [Manager(SaleManagerType.Coins, 1.05), Manager(SaleManagerType.Product, 5)];
        var managers = new StandIn<ISalesManagers>().Answer(all => all.GetActiveSalesManagers, hired);
        using var place = new Depository(Sizes(Saved(new())).Replace(managers));

        var sales = Lists(place, 60).SelectMany(list => list.OfType<SalesOrder>()).ToArray();
        Assert.Subset(new HashSet<int> { 1, 2, 5, 6, 9, 10 }, sales.Select(sale => sale.ProductCount).ToHashSet());
        Assert.Contains(sales, sale => sale.ProductCount is 6 or 10);
        Assert.Contains(sales, sale => sale.ManagerPointReward is 4 or 6);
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

        var trades = Lists(place, 60).Select(list => list.OfType<WorkshopMaterialOrder>().Single()).ToArray();
        string materials = string.Concat(trades.Select(trade => trade.MaterialNumber));
        Assert.All(trades, trade => Assert.True(trade.Reward > trees.GetTreeEffectById("Rare_Tree_9")));
        Assert.Equal(2, materials.Distinct().Count());
        Assert.Equal(!inTurns, materials.Contains("1111") || materials.Contains("2222"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_legend_makes_orders_for_material_pay_more(bool byShare)
    {
        const string Legend = "material.order.manager";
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
        var lessons = new StandIn<ITutorialBehaviour>()
            .Answer(tutorial => tutorial.IsTutorialStepCompleted(default), step => step[0] is not (TutorialStep.Managers or TutorialStep.CleanGP1));
        var setup = Saved(new(), panels: 1).Sheet<OrdersBasicGameData>(row => row.VipOrderData.VipOrderDropChance = 100);
        using var place = new Depository(setup.Replace(events).Replace(lessons));

        var offers = Lists(place, 1)[0];
        Assert.Equal((needsNoLesson, coins), (offers[0] is VipOrder, ((SalesOrder)offers[1]).ManagerPointReward));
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

    private static ISalesManager Manager(SaleManagerType type, double modifier) =>
        (ISalesManager)Relay.Make(typeof(ISalesManager), (member, _) => member.ReturnType == typeof(double) ? modifier : type);

    /// <summary>Turns down list after list during a sudden sale, and reads each from the save.</summary>
    private static List<IOrder[]> Lists(Depository place, int count)
    {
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
            game.Until(() => place.HasOffers);
            lists.Add(OnOffer(game));
        }
        return lists;
    }

    private static IOrder[] OnOffer(GameDriver game)
    {
        var saved = new DbValue<WarehouseControllerSnapshot?>(game.Get<IDataBase>(), "warehouse.snapshot", null, SaveType.CityDependent);
        return [.. saved.Value!.SalesOrders!.Select(offer => BaseOrder.CreateOrderFormSnapshot(offer!, CityEventType.None))];
    }
}
