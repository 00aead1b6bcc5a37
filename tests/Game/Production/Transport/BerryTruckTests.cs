namespace Velmora.Game.Tests;

public sealed class BerryTruckTests : IDisposable
{
    private readonly Yard _yard = new();

    public void Dispose() => _yard.Dispose();

    [Theory]
    [InlineData("5 0 3 0", "- 2 0")] // the truck with the highest number takes the first field
    [InlineData("0 1 0 0", "- - 1")]
    [InlineData("1 1 1 1", "2 1 0")]
    public void Parked_trucks_share_the_fields_out(string boxes, string destinations)
    {
        var trucks = Start(3);
        boxes.Split(' ').Select(int.Parse).ToArray().CopyTo(_yard.Fields.Items, 0);
        _yard.Step(2);
        Assert.All(trucks.Vehicles, static truck => Assert.True(truck.IsIdle));

        trucks.AwakeEntities();
        _yard.Step();
        Assert.Equal(destinations,
            string.Join(' ', trucks.Vehicles.Select(static truck => truck.IsIdle ? "-" : $"{truck.Data.DestinationEntityId}")));
    }

    [Fact]
    public void A_woken_fleet_works_for_a_quarter_of_an_hour_and_parks()
    {
        var trucks = Start(1);
        _yard.Fields.Items[0] = 5000;
        trucks.AwakeEntities();
        _yard.Step(10);
        Assert.False(trucks.NeedsAwaking());
        _yard.Host.Sleep(900);
        _yard.Step();
        Assert.True(trucks.NeedsAwaking());
        Assert.False(trucks.NeedsAwaking(0)); // it is still on its way
        _yard.StepUntil(() => trucks.HasIdleAndInactiveEntities);
        Assert.True(trucks.NeedsAwaking(0));
        Assert.Single(trucks.GetIdleEntities());
    }

    [Fact]
    public void Boxes_stay_where_they_are_when_a_truck_is_sent_to_sleep_at_any_moment()
    {
        _yard.Data.GetData(TransportType.FieldToBoxesDepotTransport).BaseSpeed = 3;
        var trucks = Start(1);
        var truck = trucks.Vehicles[0];
        (_yard.Fields.Pace, _yard.Depot.Pace) = (15, 25);
        for (int moment = 0; moment < 150; moment += 3)
        {
            (_yard.Fields.Items[0], _yard.Depot.Brought[0]) = (4, 0);
            trucks.AwakeEntities();
            _yard.Step(moment);
            trucks.SendToSleep();
            Assert.True(trucks.HasIdleAndInactiveEntities);
            trucks.AwakeEntities();
            _yard.StepUntil(() => _yard.Depot.Brought[0] >= 4 && truck.IsIdle);
            Assert.Equal((0, 0, 4), (_yard.Fields.Items[0], truck.CurrentLoad, _yard.Depot.Brought[0]));
            trucks.SendToSleep();
        }
    }

    [Fact]
    public void The_rest_of_the_awake_time_outlives_a_restart()
    {
        var trucks = Start(1);
        trucks.AwakeEntities();
        _yard.Host.Sleep(700);
        _yard.Step();
        trucks.Save();
        _yard.Host.Sleep(4000);
        _yard.Step();
        _yard.End();

        trucks = _yard.Start<BerryTruckController>();
        _yard.Step();
        Assert.True(trucks.IsActive);
        _yard.Host.Sleep(210);
        _yard.Step();
        Assert.False(trucks.IsActive);
    }

    [Fact]
    public void The_first_truck_of_a_player_is_hired_in_a_lesson_and_not_saved_before_its_end()
    {
        _yard.Neighbours.Answer((ITutorialBehaviour it) => it.IsTutorialStepCompleted(default), false);
        _yard.Neighbours.Answer((ITutorialBehaviour it) => it.CurrentStep, TutorialStep.HireBerryTruck);
        var trucks = _yard.Start<BerryTruckController>();
        Assert.Equal(0, trucks.Count);
        trucks.EnableTutorial(TutorialStep.HireBerryTruck);
        trucks.AddTransport(0);
        var truck = trucks.Vehicles[0];
        var row = _yard.Data.GetData(TransportType.FieldToBoxesDepotTransport);
        Assert.Equal((2, row.TutorialMovementSpeed, true), (truck.Data.CurrentIndex, truck.Data.Speed, trucks.IsActive));

        _yard.Neighbours.Answer((ITutorialBehaviour it) => it.CurrentStep, TutorialStep.None);
        trucks.DisableTutorial(TutorialStep.HireBerryTruck);
        Assert.Equal(row.BaseSpeed, truck.Data.Speed);
        trucks.Save();
        Assert.Equal(0, _yard.Start<BerryTruckController>().Count);
    }

    private BerryTruckController Start(int count)
    {
        var trucks = _yard.Start<BerryTruckController>();
        for (int i = 0; i < count; i++) trucks.AddTransport(i);
        return trucks;
    }
}
