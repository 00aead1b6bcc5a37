namespace Velmora.Game.Tests;

/// <summary>What a player does to get the chain going and keep it so, in the factory or in a city.</summary>
internal static class ChainWork
{
    /// <summary>Where everything is, for the message of a failure.</summary>
    public static string Describe(GameDriver game) => string.Join('\n', game.All<ITransportsController>().Cast<TransportsController>()
        .SelectMany(static fleet => fleet.Vehicles)
        .Select(static vehicle => $"{vehicle.Fleet.Type} {vehicle.Id}: {vehicle.Data.StateName} with {vehicle.CurrentLoad}")
        .Append($"field {game.Get<IBerryFieldStorage>().ItemsInStorage(0)}, depot {game.Get<IBoxesDepotStorages>().ItemsInStorage(0)}, "
            + $"pit {game.Get<IPitStorage>().ItemsInStorage(0)}, stock {game.Get<IWarehouse>().TotalStoredItems}, "
            + $"order {game.Get<IWarehouse>().CurrentOrder?.State}"));

    /// <summary>These machines at a good level, many pickers, and all vehicles that can be had.</summary>
    public static void Build(GameDriver game, IEnumerable<(ManufacturingType Type, int Id)> machines)
    {
        foreach (var (type, id) in machines)
        {
            var kind = game.Get<IGetManufacturer>().GetManufactureController(type);
            if (kind.Manufacturer(id) is null) kind.PurchaseManufacturer(id, isFromEquipmentWindow: false);
            kind.CheatUpgrade(id, 100);
            for (int i = 0; i < 23; i++) kind.UpgradeManufacturerOptimization(id);
        }
        for (int i = 0; i < 10; i++) game.Get<IBrigadesController>().BuyPickers();
        foreach (var fleet in game.All<ITransportsController>().Where(static fleet => fleet.Count > 0))
        {
            while (fleet.CanAddLoader) fleet.AddTransport(fleet.Count);
            for (int i = 0; i < 20; i++) fleet.UpgradeTransport();
        }
        game.CloseWindows();
    }

    /// <summary>Keeps the fleets awake, takes every order and claims its reward.</summary>
    /// <returns>The pieces of the orders that were taken.</returns>
    public static int Work(GameDriver game, double seconds)
    {
        const string Claim = $"{nameof(WarehouseUiView)}/claim", Accept = $"{nameof(WarehouseUiView)}/accept";
        int ordered = 0;
        for (var warehouse = game.Get<IWarehouse>(); seconds > 0; seconds -= 5)
        {
            Array.ForEach(game.All<IAwakeEntities>(), static fleet => fleet.AwakeEntities());
            if (warehouse.ManualOrderIsAvailable && warehouse.CurrentOrder is not { State: OrderState.Accepted })
            {
                game.Get<IWarehouseWindow>().OpenWindow();
                game.Skip(1);
                if (game.Sees($"{Accept} vip")) game.Click($"{nameof(WarehouseUiView)}/offer 2");
                game.Click(game.Sees(Claim) ? Claim : Accept);
                game.Pass(.1);
                if (warehouse.CurrentOrder is { State: OrderState.Accepted } order) ordered += order.ProductCount;
                game.CloseWindows();
            }
            game.Skip(Math.Min(seconds, 5));
        }
        return ordered;
    }
}
