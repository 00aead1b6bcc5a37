namespace Velmora.Game.Tests;

/// <summary>The fleets that carry boxes and capsules.</summary>
public sealed class StoreLoaderTests : IDisposable
{
    private const int Things = 5;

    private readonly Yard yard = new();

    public static TheoryData<TransportType> Fleets =>
    [
        TransportType.FieldToBoxesDepotTransport, TransportType.BoxesDepotToTankTransport, TransportType.TankToPitTransport, TransportType.PitToOvenTransport,
    ];

    public void Dispose() => yard.Dispose();

    [Theory]
    [MemberData(nameof(Fleets))]
    public void Nothing_is_lost_or_doubled_at_whatever_moment_the_game_ends(TransportType type)
    {
        yard.HireManagers();
        var (source, target) = StoresOf(type);
        int length = 1;
        for (int end = 0; end < length; end++)
        {
            Array.Clear(source);
            Array.Clear(target);
            source[0] = Things;
            var fleet = Start(type);
            yard.Step(end);
            fleet.Save();
            yard.End();
            fleet = Start(type);
            int frames = end;
            for (; target.Sum() < Things || !fleet.Vehicles[0].IsIdle; frames++)
            {
                yard.Step();
                Assert.Equal(Things, source.Sum() + target.Sum() + fleet.Vehicles.Sum(static vehicle => vehicle.CurrentLoad));
                Assert.True(frames < 3000, $"Ended at {end}, it does not go on: {fleet.Vehicles[0].Data.StateName}");
            }
            fleet.Reset();
            yard.End();
            if (end == 0) length = frames;
        }
        Assert.True(length > 20);
    }

    private (int[] Source, int[] Target) StoresOf(TransportType type) => type switch
    {
        TransportType.FieldToBoxesDepotTransport => (yard.Fields.Items, yard.Depot.Brought),
        TransportType.BoxesDepotToTankTransport => (yard.Depot.Items, yard.Tanks.Brought),
        TransportType.TankToPitTransport => (yard.Tanks.Items, yard.Pit.Brought),
        _ => (yard.Pit.Items, yard.Ovens.Brought),
    };

    private TransportsController Start(TransportType type)
    {
        TransportsController fleet = type switch
        {
            TransportType.FieldToBoxesDepotTransport => yard.Start<BerryTruckController>(),
            TransportType.BoxesDepotToTankTransport => yard.Start<TankStorageLoaderController>(),
            TransportType.TankToPitTransport => yard.Start<TankToPitLoaderController>(),
            _ => yard.Start<OvenLoaderController>(),
        };
        if (fleet.Count == 0) fleet.AddTransport(0);
        return fleet;
    }
}
