using static Velmora.Game.Tests.ChainWork;

namespace Velmora.Game.Tests;

/// <summary>The real factory on its real roads, from the bush to the order truck.</summary>
public sealed class ChainTests
{
    private const int Bushes = 42;

    /// <summary>The bushes are not watered, so each gives exactly one box.</summary>
    [Fact]
    public void Every_box_of_a_field_ends_as_one_panel_however_often_the_game_is_ended()
    {
        using var game = new GameDriver(new GameSetup { Tier = 2, Money = 1e30 });
        Build(game, [(ManufacturingType.Recycling, 0), (ManufacturingType.Oven, 0), (ManufacturingType.Oven, 1)]);
        var chance = new Random(5);
        int ordered = 0;

        for (int sitting = 0; sitting < 8 || Panels() < Bushes; sitting++)
        {
            Assert.True(sitting < 30, $"Only {Panels()} panels have come. {Describe(game)}");
            ordered += Work(game, 20 + chance.Next(40) + chance.NextDouble());
            game.Restart();
            game.CloseWindows();
        }
        ordered += Work(game, 60);

        Assert.Equal(Bushes, Panels());
        Assert.True(ordered > 10);

        int Panels() => ordered - (game.Get<IWarehouse>().CurrentOrder?.Missing() ?? 0) + game.Get<IWarehouse>().TotalStoredItems
            + game.Get<IOven>().ItemsInStorage(0) + game.Get<IOven>().ItemsInStorage(1)
            + game.All<IProductCarriers>().SelectMany(static fleet => fleet.Vehicles).Sum(static loader => loader.CurrentLoad);
    }

    [Fact]
    public void In_a_full_factory_every_vehicle_gets_its_turn_and_none_is_stuck()
    {
        using var game = new GameDriver(new GameSetup { Tier = 7, Money = 1e60 });
        Build(game, MachineOrder.All);
        for (int i = 0; i < 10; i++)
        {
            game.Get<IBerryFields>().BuyField();
            game.Get<IBrigadesController>().BuyWateringMan();
        }
        game.Skip(240);
        TransportController[] vehicles = [.. game.All<ITransportsController>()
            .Cast<TransportsController>().SelectMany(static fleet => fleet.Vehicles)];
        var lastStops = vehicles.ToDictionary(static vehicle => vehicle, static vehicle => (vehicle.Data.CurrentIndex, Second: 0));
        int ordered = 0;

        for (int second = 0; second < 200; second += 5)
        {
            ordered += Work(game, 5);
            foreach (var vehicle in vehicles)
            {
                bool waitsByRight = vehicle.CurrentState is IdleState or OpenDoorsState;
                if (waitsByRight || lastStops[vehicle].CurrentIndex != vehicle.Data.CurrentIndex)
                    lastStops[vehicle] = (vehicle.Data.CurrentIndex, second);
                Assert.True(second - lastStops[vehicle].Second < 60, $"{vehicle.Fleet.Type} {vehicle.Id} is stuck in {vehicle.Data.StateName}.");
            }
        }

        Assert.True(ordered > 40, $"Only {ordered} pieces were ordered. {Describe(game)}");
    }

    [Fact]
    public void While_the_workshop_waits_for_material_its_truck_stands_at_the_warehouse_and_drives_home_afterwards()
    {
        var stage = WorkshopStage.Stage1WaitingMaterial;
        using var game = new GameDriver(new GameSetup { Tier = 2 }.Replace(new StandIn<IWorkshop>().Answer(workshop => workshop.State, _ => stage)));
        var trucks = game.Get<IWorkshopTruck>();
        Assert.Equal(1, game.Get<IWorkshopLoader>().Count);

        game.SkipUntil(() => trucks.IsAnyTruckWaitingLoad, within: 20);
        stage = WorkshopStage.Stage1Building;

        game.SkipUntil(() => ((TransportsController)trucks).Vehicles[0].IsIdle, within: 20);
    }
}
