namespace Velmora.Game.Tests;

public sealed class BerryTruckTests : IDisposable
{
    private readonly Yard yard = new();

    public void Dispose() => yard.Dispose();

    [Fact]
    public void Boxes_travel_from_the_fields_to_the_depot_while_somebody_keeps_the_trucks_awake()
    {
        var trucks = Start(1);
        yard.Fields.Items[0] = 5;
        yard.Step(20);
        Assert.True(trucks.HasIdleAndInactiveEntities);
        trucks.AwakeEntities();
        yard.StepUntil(() => yard.Depot.Brought[0] == 5);
    }

    private BerryTruckController Start(int count)
    {
        var trucks = yard.Start<BerryTruckController>();
        for (int i = 0; i < count; i++) trucks.AddTransport(i);
        return trucks;
    }
}
