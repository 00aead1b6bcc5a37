namespace Velmora.Game.Tests;

public sealed class BerryTruckTests : IDisposable
{
    private readonly Yard yard = new();

    public void Dispose() => yard.Dispose();

    [Theory]
    [InlineData("5 0 3 0", "- 2 0")] // the truck with the highest number takes the first field
    [InlineData("0 1 0 0", "- - 1")]
    [InlineData("1 1 1 1", "2 1 0")]
    public void Parked_trucks_share_the_fields_out(string boxes, string destinations)
    {
        var trucks = Start(3);
        boxes.Split(' ').Select(int.Parse).ToArray().CopyTo(yard.Fields.Items, 0);
        yard.Step(2);
        Assert.All(trucks.Vehicles, static truck => Assert.True(truck.IsIdle));

        trucks.AwakeEntities();
        yard.Step();
        Assert.Equal(destinations, string.Join(' ', trucks.Vehicles.Select(static truck => truck.IsIdle ? "-" : $"{truck.Data.DestinationEntityId}")));
    }

    [Fact]
    public void A_woken_fleet_works_for_ten_minutes_and_parks()
    {
        var trucks = Start(1);
        yard.Fields.Items[0] = 5000;
        trucks.AwakeEntities();
        yard.Step(10);
        Assert.False(trucks.NeedsAwaking());
        yard.Host.Sleep(600);
        yard.Step();
        Assert.True(trucks.NeedsAwaking());
        Assert.False(trucks.NeedsAwaking(0)); // it is still on its way
        yard.StepUntil(() => trucks.HasIdleAndInactiveEntities);
        Assert.True(trucks.NeedsAwaking(0));
        Assert.Single(trucks.GetIdleEntities());
    }

    [Fact]
    public void Boxes_stay_where_they_are_when_a_truck_is_sent_to_sleep_at_any_moment()
    {
        yard.Data.GetData(TransportType.FieldToBoxesDepotTransport).BaseSpeed = 3;
        var trucks = Start(1);
        var truck = trucks.Vehicles[0];
        (yard.Fields.Pace, yard.Depot.Pace) = (15, 25);
        for (int moment = 0; moment < 150; moment += 3)
        {
            (yard.Fields.Items[0], yard.Depot.Brought[0]) = (4, 0);
            trucks.AwakeEntities();
            yard.Step(moment);
            trucks.SendToSleep();
            Assert.True(trucks.HasIdleAndInactiveEntities);
            trucks.AwakeEntities();
            yard.StepUntil(() => yard.Depot.Brought[0] >= 4 && truck.IsIdle);
            Assert.Equal((0, 0, 4), (yard.Fields.Items[0], truck.CurrentLoad, yard.Depot.Brought[0]));
            trucks.SendToSleep();
        }
    }

    [Fact]
    public void The_rest_of_the_awake_time_outlives_a_restart()
    {
        var trucks = Start(1);
        trucks.AwakeEntities();
        yard.Host.Sleep(400);
        yard.Step();
        trucks.Save();
        yard.Host.Sleep(4000);
        yard.Step();
        yard.End();

        trucks = yard.Start<BerryTruckController>();
        yard.Step();
        Assert.True(trucks.IsActive);
        yard.Host.Sleep(210);
        yard.Step();
        Assert.False(trucks.IsActive);
    }

    [Fact]
    public void The_first_truck_of_a_player_is_hired_in_a_lesson_and_not_saved_before_its_end()
    {
        yard.Neighbours.Answer((ITutorialBehaviour it) => it.IsTutorialStepCompleted(default), false);
        yard.Neighbours.Answer((ITutorialBehaviour it) => it.CurrentStep, TutorialStep.HireBerryTruck);
        var trucks = yard.Start<BerryTruckController>();
        Assert.Equal(0, trucks.Count);
        trucks.EnableTutorial(TutorialStep.HireBerryTruck);
        trucks.AddTransport(0);
        var truck = trucks.Vehicles[0];
        var row = yard.Data.GetData(TransportType.FieldToBoxesDepotTransport);
        Assert.Equal((2, row.TutorialMovementSpeed, true), (truck.Data.CurrentIndex, truck.Data.Speed, trucks.IsActive));

        yard.Neighbours.Answer((ITutorialBehaviour it) => it.CurrentStep, TutorialStep.None);
        trucks.DisableTutorial(TutorialStep.HireBerryTruck);
        Assert.Equal(row.BaseSpeed, truck.Data.Speed);
        trucks.Save();
        Assert.Equal(0, yard.Start<BerryTruckController>().Count);
    }

    private BerryTruckController Start(int count)
    {
        var trucks = yard.Start<BerryTruckController>();
        for (int i = 0; i < count; i++) trucks.AddTransport(i);
        return trucks;
    }
}
