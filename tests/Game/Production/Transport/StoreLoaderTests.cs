/*
 * Runs the four fleets that carry boxes and capsules along the yard and checks how much lands in
 * which store. A test fills stores through Items and Capacity, gets a fleet from Start, then steps
 * the yard and reads Items, Brought and CurrentLoad. The overload of Start that takes a capacity
 * first writes it into the yard's data, since the fleet is given that data as it starts. The yard
 * is a field of the test class, and xUnit makes a new instance per test, so stock and vehicles do
 * not leak from one test to the next.
 */
namespace Velmora.Game.Tests;

/// <summary>The fleets that carry boxes and capsules.</summary>
public sealed class StoreLoaderTests : IDisposable
{
    private const int Things = 5;

    private readonly Yard _yard = new();

    public static TheoryData<TransportType> Fleets =>
    [
        TransportType.FieldToBoxesDepotTransport, TransportType.BoxesDepotToTankTransport,
        TransportType.TankToPitTransport, TransportType.PitToOvenTransport,
    ];

    public void Dispose() => _yard.Dispose();

    [Theory]
    [MemberData(nameof(Fleets))]
    public void Nothing_is_lost_or_doubled_at_whatever_moment_the_game_ends(TransportType type)
    {
        _yard.HireManagers();
        var (source, target) = StoresOf(type);
        _yard.RestartAtEveryMoment(
            () =>
            {
                // The arrays are the ones the stores themselves hold, so they are emptied in
                // place. This runs before each round and must undo what the last one delivered.
                Array.Clear(source);
                Array.Clear(target);
                source[0] = Things;
            },
            () => Start(type),
            fleet =>
            {
                // Checked in each frame after the restart, also half way through a transfer. With
                // 2 still at the source and 1 delivered, the vehicle has to hold 2.
                Assert.Equal(Things, source.Sum() + target.Sum() + fleet.Vehicles.Sum(static vehicle => vehicle.CurrentLoad));
                return target.Sum() == Things && fleet.Vehicles[0].IsIdle;
            });
    }

    [Fact]
    public void A_loader_collects_at_both_tanks_what_the_pit_has_room_for()
    {
        (_yard.Tanks.Items[0], _yard.Tanks.Items[1], _yard.Pit.Capacity) = (3, 3, 4);
        var loader = Start(TransportType.TankToPitTransport, capacity: 9).Vehicles[0];
        // The tanks offer number 1 first, so the loader takes its 3. The pit has room for 4, so at
        // tank 0 it takes one more and leaves with 4, though it could carry 9. Take(2) is what
        // ends the endless StopsOf.
        Assert.Equal([(1, 3), (0, 4)], StopsOf(loader).Take(2));
        _yard.StepUntil(() => loader.IsIdle);
        Assert.Equal((0, 2, 4), (_yard.Tanks.Items[1], _yard.Tanks.Items[0], _yard.Pit.Brought[0]));
    }

    [Fact]
    public void Boxes_go_to_the_next_tank_when_the_first_is_full()
    {
        (_yard.Depot.Items[0], _yard.Tanks.Capacity) = (7, 4);
        // One load of 7 meets tanks with room for 4 each, so 4 go into the first and the remaining
        // 3 into the second.
        var loader = Start(TransportType.BoxesDepotToTankTransport, capacity: 7).Vehicles[0];
        _yard.StepUntil(() => _yard.Tanks.Brought.Sum() == 7);
        Assert.Equal([4, 3], _yard.Tanks.Brought);
        _yard.StepUntil(() => loader.IsIdle);
    }

    [Fact]
    public void Two_loaders_serve_different_ovens_and_the_first_has_the_pit()
    {
        (_yard.Pit.Items[0], _yard.Ovens.Capacity) = (20, 10);
        // Oven 1 is full, oven 0 has room for 8 and oven 2 for 10. That is 18 of the 20 capsules
        // in the pit, so the pit does not run dry before the ovens are full.
        _yard.Ovens.Brought[1] = 10;
        _yard.Ovens.Brought[0] = 2;
        var fleet = Start(TransportType.PitToOvenTransport, capacity: 2);
        fleet.AddTransport(1);
        _yard.Step();
        Assert.Equal("HeadingToLoadingState IdleState", States(fleet));
        for (int i = 0; i < 400; i++)
        {
            _yard.Step();
            var stores = fleet.Vehicles.Where(static loader => loader.CurrentState is HeadingToUnloadingState or UnloadingState)
                .Select(static loader => loader.Data.DestinationEntityId).ToArray();
            // Equal only if no oven number occurs twice, that is, if no two loaders head for or
            // unload at the same oven in this frame.
            Assert.Equal(stores.Distinct(), stores);
        }
        Assert.Equal([10, 10, 10], _yard.Ovens.Brought);
    }

    [Fact]
    public void Capsules_that_no_oven_takes_wait_on_the_loader()
    {
        (_yard.Pit.Items[0], _yard.Ovens.Capacity) = (3, 1);
        // A single place is left, in oven 0, so 2 of the 3 capsules stay on the loader.
        _yard.Ovens.Brought[1] = _yard.Ovens.Brought[2] = 1;
        var loader = Start(TransportType.PitToOvenTransport, capacity: 3).Vehicles[0];
        _yard.StepUntil(() => _yard.Ovens.Brought[0] == 1 && loader.IsIdle);
        _yard.Step(100);
        Assert.Equal((true, 2), (loader.IsIdle, loader.CurrentLoad));
        // Gives the ovens room again; the idle loader has to notice this by itself and bring the
        // rest.
        _yard.Ovens.Capacity = 3;
        _yard.StepUntil(() => loader.CurrentLoad == 0);
    }

    private (int[] Source, int[] Target) StoresOf(TransportType type) => type switch
    {
        TransportType.FieldToBoxesDepotTransport => (_yard.Fields.Items, _yard.Depot.Brought),
        TransportType.BoxesDepotToTankTransport => (_yard.Depot.Items, _yard.Tanks.Brought),
        TransportType.TankToPitTransport => (_yard.Tanks.Items, _yard.Pit.Brought),
        _ => (_yard.Pit.Items, _yard.Ovens.Brought),
    };

    private static string States(TransportsController fleet) => string.Join(' ', fleet.Vehicles.Select(static vehicle => vehicle.Data.StateName));

    /// <summary>Where a vehicle loads, and with how much it leaves.</summary>
    private IEnumerable<(int Store, int Load)> StopsOf(TransportController vehicle)
    {
        // Steps the yard while it is being enumerated, so callers must limit how many stops they
        // ask for.
        while (true)
        {
            _yard.StepUntil(() => vehicle.CurrentState is LoadingState);
            // Read during loading, because the same field names the store to unload at later on.
            int store = vehicle.Data.DestinationEntityId;
            _yard.StepUntil(() => vehicle.CurrentState is not LoadingState);
            yield return (store, vehicle.CurrentLoad);
        }
    }

    private TransportsController Start(TransportType type, int capacity)
    {
        var row = _yard.Data.GetData(type);
        (row.Capacity, row.MaxCapacity) = (capacity, capacity);
        return Start(type);
    }

    private TransportsController Start(TransportType type)
    {
        TransportsController fleet = type switch
        {
            TransportType.FieldToBoxesDepotTransport => _yard.Start<BerryTruckController>(),
            TransportType.BoxesDepotToTankTransport => _yard.Start<TankStorageLoaderController>(),
            TransportType.TankToPitTransport => _yard.Start<TankToPitLoaderController>(),
            _ => _yard.Start<OvenLoaderController>(),
        };
        // After a restart the fleet may already have its saved vehicle; adding another would
        // change what the test counts.
        if (fleet.Count == 0) fleet.AddTransport(0);
        return fleet;
    }
}
