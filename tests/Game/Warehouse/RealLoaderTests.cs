/*
 * Lets the game's own loaders carry the goods, where other tests deliver by hand. AwakeEntities
 * sets loaders to work and SendToSleep stops them, so tests call these to decide when goods move.
 * Pieces are counted in stock, on the loaders and in the order, and the sum must survive a restart
 * at any stage tested here. Tests that build a GameDriver directly also use the game's own
 * machines, which Depository would replace.
 */
using static Velmora.Game.Tests.Depository;

namespace Velmora.Game.Tests;

/// <summary>An order with the loaders and the truck of the game.</summary>
public sealed class RealLoaderTests
{
    [Fact]
    public void No_piece_is_lost_or_doubled_however_often_the_game_is_killed_on_the_way()
    {
        const int Stocked = 10, Ordered = 7;
        using var place = new Depository(Saved(new() { CurrentOrder = Accepted(Sale(Ordered)) }, Stocked));
        var game = place.Game;

        for (int kills = 0; place.Current!.State == OrderState.Accepted; kills++)
        {
            // Ends the test if the order makes no progress; otherwise the loop could run without
            // end.
            Assert.InRange(kills, 0, 12);
            // Needed in each round, because the loaders have been loaded anew after the kill.
            game.Get<IOrderLoader>().AwakeEntities();
            // This difference drops by one when a piece leaves the stock and by one more when it
            // reaches the order. A drop of 3 thus means three such steps, and the kills fall at
            // different stages of the way.
            int before = place.Warehouse.TotalStoredItems - place.Current.CollectedProduct;
            game.SkipUntil(() => place.Warehouse.TotalStoredItems - place.Current.CollectedProduct <= before - 3
                || place.Current.Missing() == 0, within: 120);
            AutoSaver.SaveSoon();
            // Gives the requested save time to be written before the game is killed.
            game.Pass(2.1);
            game.Kill();

            int carried = ((IProductCarriers)game.Get<IOrderLoader>()).Vehicles.Sum(static loader => loader.CurrentLoad);
            // A piece is in stock, on a loader or in the order; a lost one would lower the sum and
            // a doubled one would raise it.
            Assert.Equal(Stocked, place.Warehouse.TotalStoredItems + carried + place.Current.CollectedProduct);
        }
        Assert.Equal(Stocked - Ordered, place.Warehouse.TotalStoredItems);
    }

    [Fact]
    public void The_manager_s_sale_goes_on_while_there_is_enough_for_the_player_s_too()
    {
        // Two sales of 5 use up the ten panels exactly, so the manager's need not give way.
        var (sale, next) = (Accepted(new ManagerOrder(5, Panel, 1)), Accepted(Sale(5)));
        using var place = new Depository(Saved(new() { CurrentOrder = sale, ManagerOrder = sale, OrderQueue = [next] }));
        for (int seconds = 0; place.Current!.Type == OrderType.ManagerSale; seconds++)
        {
            Assert.InRange(seconds, 0, 300);
            place.Game.Get<IOrderLoader>().AwakeEntities();
            place.Game.Pass(1);
        }
        // Five left when the turn changes means that no panel was taken early for the player's
        // sale.
        Assert.Equal(5, place.Warehouse.TotalStoredItems);
    }

    [Fact]
    public void The_last_panel_on_its_way_to_the_workshop_is_still_wanted_after_a_restart_whatever_waits_behind_it()
    {
        // The order has 29 of 30 pieces, and the loader below carries the last. The stock has no
        // panels, so nothing but the load can justify keeping this order ahead of the manager's.
        var (delivery, sale) = (Accepted(new WorkshopOrder(30, Panel), collected: 29), Accepted(new ManagerOrder(9, Slice, 1)));
        TransportSnapshot loader = new() { FinishedProducts = [new FinishedProduct { ProductType = Panel }] };
        var setup = new GameSetup { Tier = 3 }.Saved("workshop.stage", 3)
            .Saved("workshop_loader.snapshots", new TransportSnapshots { Level = 1, Snapshots = [loader] })
            .ExpectError("was put where it parks");
        WarehouseControllerSnapshot orders = new() { CurrentOrder = delivery, WorkshopOrder = delivery, ManagerOrder = sale, OrderQueue = [sale] };
        using var game = new GameDriver(Saved(orders, panels: 0, setup));

        int carried = ((IProductCarriers)game.Get<IWorkshopLoader>()).Vehicles.Sum(static vehicle => vehicle.CurrentLoad);
        var order = game.Get<IWarehouse>().CurrentOrder!;
        // The last panel may be handed over already or still be on the vehicle; the sum is 30
        // either way.
        Assert.Equal((OrderType.Workshop, 30), (order.Type, order.CollectedProduct + carried));
    }

    [Fact]
    public void Other_goods_wait_only_until_there_is_enough_for_the_order_and_the_player_reads_why()
    {
        var setup = new GameSetup { Tier = 3, Money = 1e12 };
        using var game = new GameDriver(Saved(new() { CurrentOrder = Accepted(Sale(30, Slice)) }, panels: 1, setup));
        var (machines, warehouse) = (game.Get<IGetManufacturer>(), game.Get<IWarehouse>());
        machines.Recycler.CheatUpgrade(0, 25);
        machines.Oven.PurchaseManufacturer(0, isFromEquipmentWindow: false);
        machines.Oven.CheatUpgrade(0, 50);
        machines.Slicer.PurchaseManufacturer(0, isFromEquipmentWindow: false);
        machines.Oven.PurchaseManufacturer(1, isFromEquipmentWindow: false);
        // Fills the second oven, so it has panels waiting to be stored.
        var oven = (OvenManufacturer)machines.Oven.Manufacturer(1)!;
        while (!oven.LacksRoom) oven.Stack(oven.NewProduct());
        game.Skip(30);
        Assert.Equal(1, warehouse.GetStoredProductTypeCount(Panel));

        game.Get<IManufacturingWindow>().EnableView(1, ManufacturingType.Oven);
        game.Pass(1);
        Assert.Contains("Orders first:<br>Slices", game.Texts(nameof(ManufacturePanelView)));

        // With these loaders asleep, the slices stay in stock. Their presence alone, not their
        // delivery, must let the panels in again.
        game.Get<IOrderLoader>().SendToSleep();
        var slices = new Loader(Slice, 30);
        warehouse.AddToStorage(1, slices.Products, slices, null, null);
        game.SkipUntil(() => warehouse.GetStoredProductTypeCount(Panel) > 1, within: 60);
        Assert.Equal((30, 0), (warehouse.GetStoredProductTypeCount(Slice), warehouse.CurrentOrder!.CollectedProduct));
    }

    [Fact]
    public void Who_waits_for_panels_pays_for_those_that_he_has_got_when_every_oven_feeds_a_slicer()
    {
        using var game = new GameDriver(Saved(new() { CurrentOrder = Accepted(Sale(3)) }, panels: 1, new GameSetup { Tier = 3, Money = 1e12 }));
        var (machines, order) = (game.Get<IGetManufacturer>(), game.Get<IWarehouse>().CurrentOrder!);
        machines.GetManufactureController(ManufacturingType.Recycling).CheatUpgrade(0, 25);
        Build(ManufacturingType.Oven, 0);
        Build(ManufacturingType.Oven, 1);
        Build(ManufacturingType.Slicing, 0);
        game.Get<IOrderLoader>().AwakeEntities();
        game.SkipUntil(() => order.CollectedProduct == 1, within: 120);
        game.Skip(2);
        // One oven still has no slicer behind it, so more panels can come and the order goes on
        // waiting.
        Assert.Same(order, game.Get<IWarehouse>().CurrentOrder);

        Build(ManufacturingType.Slicing, 1);
        game.Skip(1);
        var sale = Assert.IsType<SalesOrder>(order);
        // The order shrinks to the one piece it has got, with a third of its pay: 1000 / 3 is cut
        // to 333, and 3 coins become 1.
        Assert.Equal((OrderState.Completed, 1, 333, 1), (sale.State, sale.ProductCount, (int)sale.Reward, sale.ManagerPointReward));

        void Build(ManufacturingType type, int line)
        {
            machines.GetManufactureController(type).PurchaseManufacturer(line, isFromEquipmentWindow: true);
            machines.GetManufactureController(type).CheatUpgrade(line, 50);
        }
    }
}
