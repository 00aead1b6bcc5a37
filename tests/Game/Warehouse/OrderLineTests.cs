/*
 * Follows orders from the moment they are taken until they are paid, cancelled or dropped, and
 * checks which one is current at each step. Most tests begin with a saved snapshot or accept an
 * offer in the window, then call Deliver, which hands the current order new pieces and takes none
 * from stock. When an order is delivered or has to give way, the next in the queue becomes
 * current. Sales of the manager need HireManager first, after which AwaitManagerSale skips ahead
 * to the next one.
 */
using static Velmora.Game.Tests.Depository;

namespace Velmora.Game.Tests;

/// <summary>How the player's, the manager's and the workshop's orders share the loaders.</summary>
public sealed class OrderLineTests
{
    [Fact]
    public void Orders_have_their_turn_as_they_came()
    {
        // The current order comes first and the queue follows in the order of its list.
        using var place = new Depository(new WorkshopStandIn().In(Saved(new()
        {
            CurrentOrder = Accepted(new ManagerOrder(2, Panel, 70)), OrderQueue = [Accepted(Sale()), Accepted(new WorkshopOrder(2, Panel))],
        })));
        // The player's sale is not claimed here, yet the workshop's order follows it: a delivered
        // sale does not hold up the queue.
        foreach (var type in (OrderType[])[OrderType.ManagerSale, OrderType.ManualSale, OrderType.Workshop])
        {
            Assert.Equal(type, place.Current!.Type);
            place.Deliver();
        }
    }

    [Fact]
    public void The_manager_sells_by_himself_whoever_looks_and_a_sale_waits_behind_him()
    {
        using var place = new Depository(Offering(Sale()));
        var game = place.Game;
        Assert.Equal((true, true), (place.Shows(nameof(ManagerOrderLockedPanel)), place.Shows(nameof(EmptyQueueOrderPanel))));
        place.HireManager();
        // Switched off first, so that the click has to switch the automatic sales on.
        place.Manager.IsAutomated = false;
        place.Click("automation");
        // StorageModifier3 is the wait between two sales in seconds. Two seconds before its end,
        // less the moment that the click took, the panel shows 1s.
        game.Skip(place.Manager.StorageModifier3 - 2);
        Assert.Null(place.Current);
        Assert.Contains("Next sale in 1s", game.Texts(nameof(WaitNewManagerOrderPanel)));
        game.SkipUntil(() => place.Current is not null, within: 3);
        // The sale has come while the player was looking, and the window must still be open.
        Assert.IsType<WarehouseUiView>(game.Window);

        place.Click("accept");
        // Both the manager's sale and the player's behind it have to come back from the save.
        game.Restart();
        var sold = Assert.IsType<ManagerOrder>(place.Current);
        Assert.Equal(place.Manager.StorageModifier2, sold.ProductCount);
        Assert.True(place.Shows(nameof(QueueOrderPanel)));

        double money = game.Purse.Money;
        place.Deliver();
        // The manager's sale pays on delivery, without a claim.
        Assert.Equal(money + sold.Reward, game.Purse.Money);
        Assert.IsType<SalesOrder>(place.Current);
        // The player's sale is current now, so the manager's next one appears in the queue behind
        // it. Cancelling it there must pay nothing.
        game.SkipUntil(() => place.Shows(nameof(QueueOrderPanel)), within: place.Manager.StorageModifier3 + 1);
        place.Click($"{nameof(QueueOrderPanel)}/cancel");
        Assert.Equal((money + sold.Reward, false), (game.Purse.Money, place.Shows(nameof(QueueOrderPanel))));
    }

    [Fact]
    public void A_delivered_sale_waits_for_its_claim_beside_the_manager_s_sales()
    {
        // All three pieces are collected but the state is still Accepted, so the game has to
        // recognise the sale as delivered when it loads.
        using var place = new Depository(Saved(new() { CurrentOrder = Accepted(Sale(3), collected: 3) }));
        var game = place.Game;
        place.HireManager();
        for (int sales = 0; sales < 2; sales++)
        {
            AwaitManagerSale(place);
            // One restart falls while the manager's sale is current and the player's waits for its
            // claim; the claim must outlast it.
            if (sales == 0) game.Restart();
            double money = game.Purse.Money;
            place.Deliver();
            Assert.True(game.Purse.Money > money);
        }
        double before = game.Purse.Money;
        place.Click("claim");
        Assert.Equal(before + 1000, game.Purse.Money);
    }

    [Fact]
    public void The_manager_s_sale_lets_the_player_s_go_first_while_there_is_not_enough_for_both()
    {
        // Nine of the ten panels go to the player's sale, which leaves one for the manager.
        using var place = new Depository(Offering(Sale(9)));
        place.HireManager();
        AwaitManagerSale(place);
        var sold = place.Current!;
        place.Click("accept");
        Assert.Equal(OrderType.ManualSale, place.Current!.Type);
        place.Deliver();
        // The manager's sale was set aside and not made anew, hence the same object.
        Assert.Same(sold, place.Current);
    }

    [Fact]
    public void A_delivery_whose_loaders_sleep_lets_the_manager_sell_and_goes_on_when_they_wake()
    {
        using var place = new Depository(new WorkshopStandIn { Room = 400 }.In(Saved(new(), panels: 10, new() { Tier = 3 })));
        var loaders = place.Game.Get<IWorkshopLoader>();
        if (loaders.Count == 0) loaders.AddTransport(0);
        place.HireManager();
        // Asleep before the delivery is ordered, so that the game's own loaders cannot fulfil it
        // first.
        loaders.SendToSleep();
        place.Click("deliver");
        AwaitManagerSale(place);
        Assert.True(place.Game.Get<IOrders>().HasOrderFor(TransportType.WarehouseToWorkshopTransport));
        Assert.True(place.Shows(nameof(QueueOrderPanel)));

        loaders.AwakeEntities();
        // Delivers the manager's sale, which is current; the workshop's order then moves up again.
        place.Deliver();
        Assert.IsType<WorkshopOrder>(place.Current);
    }

    [Fact]
    public void A_delivery_that_waits_for_goods_holds_up_no_sale()
    {
        var workshop = new WorkshopStandIn { Stage = WorkshopStage.Stage1WaitingMaterial, Room = 400 };
        using var place = new Depository(workshop.In(Offering(Sale(3))));
        place.Click("deliver");
        Assert.IsType<WorkshopOrder>(place.Current);
        place.Click("accept");
        Assert.True(place.Shows(nameof(QueueOrderPanel)));

        // Empties the stock, as the saved game has ten panels on this stack. The workshop's order
        // then has nothing to wait for nearby, and the sale moves ahead of it although its goods
        // are missing too.
        place.Game.Get<IWarehouse>().TakeFromStorage(0, 10, Panel, new Loader(Panel, 0), null, null);
        place.Game.SkipUntil(() => place.Current is SalesOrder, within: 30);
        place.Store(1, Panel, 3);
        place.Deliver();
        Assert.IsType<WorkshopOrder>(place.Current);
    }

    /// <summary>
    /// The rows fit a panel that fills 4 of the room and a slice that fills 1: a room of 20 takes 5
    /// panels or 20 slices. A room of 400 would take 100 panels, but a completed workshop orders
    /// just the 10 in stock. One that waits for material orders beyond the stock, and 398 / 4 =
    /// 99.5 is rounded up to 100.
    /// </summary>
    [Theory]
    [InlineData(WorkshopStage.Completed, 20, 0, Panel, 5)]
    [InlineData(WorkshopStage.Completed, 20, 40, Slice, 20)]
    [InlineData(WorkshopStage.Completed, 400, 0, Panel, 10)]
    [InlineData(WorkshopStage.Stage1WaitingMaterial, 398, 0, Panel, 100)]
    public void The_workshop_orders_what_there_is_most_of(WorkshopStage stage, int room, int slices, ProductType type, int count)
    {
        // Takes no deliveries until the slices are in, or an order could be made for the panels
        // before the larger stock of slices counts.
        var workshop = new WorkshopStandIn { Stage = stage, Room = room, TakesDeliveries = false };
        using var place = new Depository(workshop.In(Saved(new())));
        place.Store(1, Slice, slices);
        workshop.TakesDeliveries = true;

        place.Click("deliver");
        Assert.Equal((type, count), (place.Current!.ProductType, place.Current.ProductCount));
        Assert.Null(place.Game.Get<IOrders>().GetCurrentOrderFor(TransportType.WarehouseToExitTransport));
        place.Deliver();
        Assert.Equal(new() { [type] = count }, workshop.Received);

        // The workshop's own loader may have emptied the stacks meanwhile.
        place.Store(2, Panel, 1);
        Assert.True(place.Shows(nameof(WaitNewWorkshopOrderPanel)));
    }

    [Fact]
    public void An_offered_delivery_keeps_its_count_and_gives_way_to_another_kind_once_nothing_of_its_own_is_left()
    {
        using var place = new Depository(new WorkshopStandIn { Room = 400 }.In(Offering(Sale(4))));
        place.Store(1, Slice, 3);
        // One panel is left, and the offer still asks for ten. When that one goes too, the three
        // slices take its place.
        Take(9);
        Assert.Contains("×10", place.Game.Texts(nameof(NewWorkshopOrderPanel)));
        Take(1);
        Assert.Contains("×3", place.Game.Texts(nameof(NewWorkshopOrderPanel)));
        place.Click("deliver");
        Assert.Equal((Slice, 3), (place.Current!.ProductType, place.Current.ProductCount));

        void Take(int count)
        {
            place.Warehouse.TakeFromStorage(0, count, Panel, new Loader(Panel, 0), null, null);
            place.Game.Pass(6);
            Assert.True(place.Shows(nameof(NewWorkshopOrderPanel)));
        }
    }

    [Fact]
    public void A_waiting_delivery_leaves_the_queue_when_the_workshop_wants_no_more()
    {
        var workshop = new WorkshopStandIn { Room = 400 };
        using var place = new Depository(workshop.In(Saved(new() { CurrentOrder = Accepted(Sale(10), collected: 3) })));
        place.Click("deliver");
        // The sale still lacks 7 of the 10 panels in stock, which leaves 3 for the workshop.
        Assert.Contains("×3", place.Game.Texts(nameof(QueueOrderPanel)));

        workshop.TakesDeliveries = false;
        place.Click("cancel");
        place.Game.Pass(1);
        place.Click("cancel");
        // With the sale cancelled, the delivery behind it must not move up, since the workshop
        // takes nothing any more.
        Assert.Null(place.Current);
    }

    [Fact]
    public void The_lesson_about_the_workshop_finds_its_order_untaken_after_a_restart()
    {
        var lesson = new StandIn<ITutorialBehaviour>().Answer(tutorial => tutorial.CurrentStep, TutorialStep.Workshop);
        using var place = new Depository(new WorkshopStandIn().In(Saved(new())).Replace(lesson));
        place.Click("deliver");
        // Saves while the order is taken, so the restart loads a taken order and has to turn it
        // back into an offer.
        place.Game.Get<IGameSaver>().SaveAll();
        Assert.IsType<WorkshopOrder>(place.Current);

        place.Game.Restart();
        Assert.Equal((null, true), (place.Current, place.Game.Get<IOrders>().IsWorkshopOrderGenerated));
    }

    /// <summary>
    /// The queue holds an order without a reward, one for no pieces, one that pays NaN, one for a
    /// kind that is not sold here, an empty entry, and the manager's sale a second time.
    /// </summary>
    [Fact]
    public void Saved_orders_that_make_no_sense_are_dropped_and_the_others_go_on()
    {
        var managerSale = Accepted(new ManagerOrder(2, Panel, 70));
        using var place = new Depository(Saved(new()
        {
            CurrentOrder = Accepted(Sale(3), collected: 3),
            ManagerOrder = managerSale,
            OrderQueue =
            [
                new() { OrderType = OrderType.Blueprint, ProductCount = 1 },
                Accepted(new WorkshopOrder(0, Panel)),
                Accepted(new SalesOrder(1, Panel, double.NaN, 0, false)),
                Accepted(Sale(1, ProductType.Capsule)),
                null,
                managerSale,
            ],
        }));
        double money = place.Game.Purse.Money;

        place.Click("claim");
        place.Deliver();
        // The claim pays 1000 and the manager's sale 70. Its snapshot stands in two places but
        // must be paid once.
        Assert.Equal((money + 1070, null), (place.Game.Purse.Money, place.Current));
    }

    [Fact]
    public void The_third_slicing_machine_sells_all_panels_and_ends_only_their_orders()
    {
        var orders = new WarehouseControllerSnapshot
        {
            CurrentOrder = Accepted(new ManagerOrder(2, Panel, 70)), OrderQueue = [Accepted(Sale(3, Slice))],
        };
        using var place = new Depository(Saved(orders, panels: 4));
        place.Store(1, Slice, 4);
        double money = place.Game.Purse.Money;

        // A building that is not finished sells nothing.
        Build("Slicing3", isBuilt: false);
        Assert.Equal(8, place.Warehouse.TotalStoredItems);
        Build("Slicing3");
        // Four panels are sold at 6 each, which makes 24. The manager's order for panels ends
        // without its 70, and the order for slices moves up.
        Assert.Equal((money + 24, 4, Slice), (Math.Round(place.Game.Purse.Money, 3), place.Warehouse.TotalStoredItems, place.Current!.ProductType));

        place.Store(1, Tempered, 1);
        Build("Tempering3");
        // The slices are given up next, but the order first gets its three from the four in stock,
        // so it is completed and waits for its claim.
        Assert.Equal((1, Slice, OrderState.Completed), (place.Warehouse.TotalStoredItems, place.Current!.ProductType, place.Current.State));

        void Build(string id, bool isBuilt = true) => place.Game.Get<IGetBuilding>().AddBuilding(new EmptyBuilding(id, isBuilt, default, null));
    }

    [Fact]
    public void An_order_and_offers_for_goods_that_find_no_room_give_way_to_others()
    {
        using var place = new Depository(Saved(new()
        {
            CurrentOrder = Accepted(new ManagerOrder(2, Panel, 70)),
            ManualOrdersAvailable = true,
            SalesOrders = [Sale(2).GetSnapshot(), Sale(3, Slice).GetSnapshot()],
        }, panels: 0));
        // Slices take up all the room, so no panel can come in for the order or for the first
        // offer.
        for (int stack = 0; stack < 3; stack++) place.Store(stack, Slice, 40);
        place.Game.Until(() => place.Current is null);
        place.Game.Pass(1);
        place.Click("accept");
        Assert.Equal(Slice, place.Current!.ProductType);
    }

    /// <summary>
    /// With 30 panels the order is filled and pays in full; with 4 of 10 it pays 1000 × 4 / 10 =
    /// 400.
    /// </summary>
    [Theory]
    [InlineData(30, 1000)]
    [InlineData(4, 400)]
    public void An_accepted_order_gets_the_last_pieces_of_a_kind_that_is_given_up_and_pays_for_them(int panels, double pay)
    {
        using var place = new Depository(Saved(new() { CurrentOrder = Accepted(Sale(10)) }, panels: panels));
        place.Warehouse.RemoveProductType(Panel);
        place.Game.Pass(2);
        double money = place.Game.Purse.Money;
        place.Click("claim");
        Assert.Equal(money + pay, place.Game.Purse.Money);
    }

    [Fact]
    public void A_delivered_order_keeps_its_reward_when_its_kind_is_given_up()
    {
        using var place = new Depository(Saved(new() { CurrentOrder = Accepted(Sale(3), collected: 3) }, panels: 0));
        place.Warehouse.RemoveProductType(Panel);
        Assert.True(place.Shows("claim"));
    }

    private static void AwaitManagerSale(Depository place)
    {
        // Needs a hired manager with automatic sales. It closes all windows, so open them again
        // afterwards.
        place.Game.CloseWindows();
        place.Game.SkipUntil(() => place.Current?.Type == OrderType.ManagerSale, within: place.Manager.StorageModifier3 + 1);
    }
}
