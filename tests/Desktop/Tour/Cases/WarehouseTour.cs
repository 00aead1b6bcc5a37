/*
 * Leads a player with a full warehouse from the first hint to a claimed order. The base class
 * builds the save from Setup and Prepare, starts the program when Play first uses Game, and fails
 * unless WarehouseUiView has been looked at, which Visit does. Steps in Play build on each other:
 * each click needs the panel that the step before has brought up.
 */
using System.Numerics;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>A full warehouse calls the player, who turns offers down, skips the wait, wakes the loader, and sells an order.</summary>
public sealed class WarehouseTour() : TourCase(typeof(WarehouseUiView))
{
    protected override Vector2 Shape => RealGame.Wide;

    private const string Window = nameof(WarehouseUiView), HudButton = nameof(ActivateWarehousePanelButton);

    /// <summary>
    /// The three stacks hold 10 + 10 + 20 = 40 pieces. An order asks for two, so the first delivery
    /// can be pictured before the order is complete.
    /// </summary>
    protected override GameSetup Setup => new GameSetup { Money = 1e6, Crystals = 50 }
        .Sheet<OrdersBasicGameData>(static row => row.VipOrderData.VipOrderDropChance = 0)
        .Sheet<LoadersData>(static row => row.BaseSpeed *= 2)
        .Sheet<OrderProductData>(static row => row.OrderProductDataItems = [new() { Product1Count = 2, Product1CountChance = 100 }])
        .Saved("warehouse.snapshot", new WarehouseControllerSnapshot
        {
            Snapshots = [Stack(0, ProductType.ProductType1, 10), Stack(1, ProductType.ProductType1, 10), Stack(2, ProductType.ProductType2, 20)],
        });

    /// <summary>Pieces are worth what their machine earns.</summary>
    protected override void Prepare(GameDriver game)
    {
        var machines = game.Get<IGetManufacturer>();
        foreach (var type in (ManufacturingType[])[ManufacturingType.Recycling, ManufacturingType.Oven])
        {
            machines.GetManufactureController(type).PurchaseManufacturer(0, isFromEquipmentWindow: false);
            machines.GetManufactureController(type).CheatUpgrade(0, level: 25);
        }
    }

    protected override void Play()
    {
        Game.See(nameof(PointerButton));
        Game.Click(nameof(PointerButton));
        Game.Wait("the warehouse in sight", () => Game.Ask(static () => ViewHolder.GetView<PointerButton>()!.AnimatorEnabled));
        Game.Picture("full");
        // Opens and closes the window once for each Exit, so it is shut again before the tap on
        // the warehouse itself.
        Visit<WarehouseUiView>(HudButton);

        Game.Tap("warehouse");
        Game.Click($"{Window}/other offers");
        Game.See(nameof(WaitNewOrdersPanel));
        Game.Picture("waiting");
        Game.Click($"{Window}/skip");
        Game.Click($"{Window}/offer 2");
        Game.Click($"{Window}/accept");
        Game.See(nameof(CurrentSaleOrderPanel));
        Game.Picture("accepted");
        Game.Click($"{Window}/wake loaders");
        Close<WarehouseUiView>();

        Game.SitOut("the first piece", () => Game.Ask(static () => Delivered() > 0));
        Game.Picture("loading");
        // Claiming needs the window, which was closed while the loaders were at work.
        Game.Click(HudButton);
        Game.SitOut(nameof(CompletedSaleOrderPanel));
        Game.Picture("delivered");
        Game.Click($"{Window}/claim");
        Game.See(nameof(WaitNewOrdersPanel));
        Close<WarehouseUiView>();
    }

    /// <summary>
    /// CurrentOrder must not be null here, so ask between accepting an offer and claiming its
    /// reward.
    /// </summary>
    private static int Delivered() => EntryPoint.Controllers.Get<IWarehouse>().CurrentOrder!.CollectedProduct;

    private static WarehouseSnapshot Stack(int id, ProductType type, int count) =>
        new() { ID = id, StackContent = [.. Enumerable.Range(0, count).Select(_ => new FinishedProduct { ProductType = type })] };
}
