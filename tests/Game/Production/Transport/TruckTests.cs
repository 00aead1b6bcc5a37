/*
 * Follows the trucks that wait at the warehouse and at the building site through their states. A
 * test changes the order or the workshop stage, and Follow steps the yard and notes each new pair
 * of state name and road index that Where gives. Orders come from the yard's Warehouse, the
 * workshop stage from an answer given to Neighbours.
 */
namespace Velmora.Game.Tests;

/// <summary>The trucks that come to be loaded.</summary>
public sealed class TruckTests : IDisposable
{
    private readonly Yard _yard = new();

    public TruckTests() => _yard.Data.GetData(TransportType.WarehouseExitTransport).BaseSpeed = 5;

    public void Dispose() => _yard.Dispose();

    [Fact]
    public void A_truck_backs_into_the_bay_for_an_order_and_leaves_when_it_is_over()
    {
        var order = _yard.Warehouse;
        order.State = OrderState.Created;
        var fleet = _yard.Start<OrderTruckController>();
        _yard.Step(20);
        Assert.Equal("IdleState 0", Where(fleet));

        order.State = OrderState.Accepted;
        Assert.Equal(["HeadingToWarehouseState 0", "ParkingInWarehouseState 2", "LoadingState 5"], Follow(fleet, 3));
        Assert.True(fleet.IsAnyTruckWaitingLoad);
        // Saved while it stands in the bay. The order stays accepted over the end, so the new
        // fleet has to be loading at index 5 again within 20 frames instead of driving in once
        // more.
        fleet.Save();
        _yard.End();

        fleet = _yard.Start<OrderTruckController>();
        _yard.Step(20);
        Assert.Equal(("LoadingState 5", true), (Where(fleet), fleet.IsAnyTruckWaitingLoad));
        order.State = OrderState.Completed;
        Assert.Equal(["LeavingState 5", "IdleState 0"], Follow(fleet, 2));
        Assert.False(fleet.IsAnyTruckWaitingLoad);
    }

    [Fact]
    public void The_building_site_has_a_truck_of_its_own()
    {
        var stage = WorkshopStage.Stage1Locked;
        // The lambda reads the variable at each question, so assigning to stage later changes what
        // the fleet is told.
        _yard.Neighbours.Answer((IWorkshop it) => it.State, _ => stage);
        var fleet = _yard.Start<WorkshopTruckController>();
        _yard.Step(20);
        Assert.Equal("IdleState 0", Where(fleet));
        stage = WorkshopStage.Stage1WaitingMaterial;
        Assert.Equal(["HeadingToWarehouseState 0", "LoadingWorkshopState 5"], Follow(fleet, 2));
        Assert.True(fleet.IsAnyTruckWaitingLoad);
        stage = WorkshopStage.Stage1Building;
        Assert.Equal(["LeavingState 5", "IdleState 0"], Follow(fleet, 2));
    }

    [Fact]
    public void Event_cities_have_no_workshop_to_drive_to()
    {
        _yard.Neighbours.Answer((ICityEvents it) => it.InEventCity, true);
        var truck = _yard.Start<WorkshopTruckController>();
        var loader = _yard.Start<WorkshopLoaderController>();
        // Adding must have no effect in an event city, and waking and stepping must cope with a
        // fleet of none.
        truck.AddTransport(0);
        loader.AddTransport(0);
        loader.AwakeEntities();
        _yard.Step();
        Assert.Equal((0, 0), (truck.Count, loader.Count));
    }

    private static string Where(TransportsController fleet) => $"{fleet.Vehicles[0].Data.StateName} {fleet.Vehicles[0].Data.CurrentIndex}";

    /// <summary>The next states of the first truck.</summary>
    private string[] Follow(TransportsController fleet, int steps)
    {
        string[] way = new string[steps];
        for (int i = 0; i < steps; i++)
        {
            string last = Where(fleet);
            // Compares name and index together, so a new index within the same state would also
            // count as a step. The look is once a frame; a state that comes and goes within one
            // would be missed.
            _yard.StepUntil(() => Where(fleet) != last);
            way[i] = Where(fleet);
        }
        return way;
    }
}
