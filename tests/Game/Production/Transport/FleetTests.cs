/*
 * Runs the fleet controllers inside a Yard and checks what vehicles share: levels, saved places,
 * late paths, damaged records and allocation. Start builds a controller, Step or StepUntil moves
 * time on, and End followed by another Start plays a restart of the game. Data rows, neighbours
 * and stock are set before the step that reads them. xUnit makes a new instance for each case, so
 * no Yard is shared between cases.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>What all fleets have in common.</summary>
public sealed class FleetTests : IDisposable
{
    private readonly Yard _yard = new();

    public void Dispose() => _yard.Dispose();

    /// <summary>
    /// Price is 60 * 1.55^(level - 1) and speed is 5 * (1 + .04 * (level - 1)): level 5 gives 60 *
    /// 5.772 = 346.3 and 5 * 1.16 = 5.8. At level 50 both capacities stand at the MaxCapacity of 6.
    /// </summary>
    [Theory]
    [InlineData(1, 60, 5, 1, 1)]
    [InlineData(5, 346.3, 5.8, 1, 2)]
    [InlineData(10, 3098, 6.8, 2, 3)]
    [InlineData(50, 1.27e11, 14.8, 6, 6)]
    public void Levels_make_vehicles_faster_and_larger(int level, double price, float speed, int capacity, int productCapacity)
    {
        // Both rows get the same numbers before a controller starts, so a difference in capacity
        // at one level comes from the kind of fleet and not from its data.
        foreach (var type in (TransportType[])[TransportType.BoxesDepotToTankTransport, TransportType.ProductToWarehouseTransport])
        {
            var row = _yard.Data.GetData(type);
            (row.BaseSpeed, row.ModSpeed, row.BaseCostLevel, row.ModCostLevel) = (5, .04f, 60, 1.55f);
            (row.Capacity, row.ModCapacity, row.MaxCapacity, row.MaximumUpgradeLevel) = (1, 1, 6, 50);
        }
        var loaders = _yard.Start<TankStorageLoaderController>();
        // This fleet is upgraded in step with the loaders, because the loop below looks at the
        // level of the loaders alone.
        var others = _yard.Start<ManufacturingLineLoadingController>();
        while (loaders.Level < level) Upgrade();
        Assert.Equal((price, speed), (loaders.UpgradePrice, loaders.Speed), Near);
        Assert.Equal((capacity, productCapacity), (loaders.Capacity, others.Capacity));
        // The fleet's figures must also have reached a vehicle that existed before the upgrades.
        Assert.Equal((capacity, loaders.Speed), (loaders.Vehicles[0].Capacity, loaders.Vehicles[0].Data.Speed));

        // Neither Save nor End is called before this second start, so an upgrade has to be kept at
        // the moment it is made.
        Assert.Equal(level, _yard.Start<TankStorageLoaderController>().Level);
        Upgrade();
        // At level 50, the MaximumUpgradeLevel set above, one more upgrade changes nothing; below
        // it the level rises by one.
        Assert.Equal(Math.Min(level + 1, 50), loaders.Level);

        void Upgrade()
        {
            loaders.UpgradeTransport();
            others.UpgradeTransport();
        }

        // Price is compared by ratio, within one percent, since it runs from 60 to 1.27e11 and the
        // expected values are rounded. Speed stays small and is compared by difference.
        static bool Near((double Price, float Speed) a, (double Price, float Speed) b) =>
            Math.Abs(a.Price / b.Price - 1) < .01 && Math.Abs(a.Speed - b.Speed) < .001f;
    }

    [Fact]
    public void A_vehicle_goes_on_from_where_it_was()
    {
        _yard.Depot.Items[0] = 1;
        var loader = _yard.Start<TankStorageLoaderController>().Vehicles[0];
        // Waits until the vehicle is loaded and under way, so that a restart which put it back at
        // either end of the road would be noticed.
        _yard.StepUntil(() => loader.CurrentState is HeadingToUnloadingState && loader.Data.DistanceTravelled > 1);
        var place = loader.View.Pose.Position;
        Assert.InRange(place.Z, 1.5f, 4.5f);
        loader.Fleet.Save();
        // These steps come after the save, so the restarted vehicle must appear at the saved place
        // and not at the one it reached later.
        _yard.Step(2);
        _yard.End();

        loader = _yard.Start<TankStorageLoaderController>().Vehicles[0];
        // With no speed, the next step shows the restored pose without adding any way to it, which
        // allows an exact comparison.
        loader.Data.Speed = 0;
        _yard.Step();
        Assert.Equal((place, 1), (loader.View.Pose.Position, loader.CurrentLoad));
    }

    [Fact]
    public void A_way_that_is_found_too_late_moves_nobody()
    {
        var road = Yard.BuildRoad();
        // The answer is set before the start so that the controller gets this very road, whose way
        // from 0 to 1 the test calculates itself further down.
        _yard.Neighbours.Answer((IGetPath it) => it.GetTankStorageLoaderPath(), road);
        var loader = _yard.Start<TankStorageLoaderController>().Vehicles[0];
        _yard.Depot.Items[0] = 1;
        loader.Fleet.Tick();
        Assert.IsType<HeadingToLoadingState>(loader.CurrentState);

        _yard.Depot.Items[0] = 0;
        // The vehicle is put to rest while its way is still unknown; only then is the way
        // calculated, so the result comes when nobody waits for it any more.
        loader.StateMachine.Rest();
        // The callback may come from another thread, so the test blocks on an event; the time
        // limit turns a lost callback into a failure instead of a hang.
        using var found = new ManualResetEventSlim();
        road.CalculatePath(0, 1, found.Set);
        Assert.True(found.Wait(TimeSpan.FromSeconds(20), TestContext.Current.CancellationToken));
        _yard.Step(5);
        Assert.Equal((true, false, 0), (loader.IsIdle, loader.Data.Moving, loader.View.Pose.Position.Z));
    }

    /// <summary>
    /// Each case spoils the record in its own way: a state that does not exist, a place far out of
    /// range, store 3 where a Stage has only 0 to 2, or a negative store with a distance that is no
    /// number.
    /// </summary>
    [Theory]
    [InlineData("DancingState", 5, 0, 0)]
    [InlineData("HeadingToLoadingState", 500, 0, 0)]
    [InlineData("HeadingToUnloadingState", 13, 3, 0)]
    [InlineData("LoadingState", 5, 1, 0)]
    [InlineData("HeadingToParkingState", 5, -1, float.NaN)]
    public void A_damaged_record_costs_no_vehicle(string state, int place, int store, float distance)
    {
        var fleet = _yard.Start<OvenLoaderController>();
        fleet.AddTransport(1);
        fleet.Save();
        _yard.End();
        // The record is changed in place and not written back, so this relies on GetValue handing
        // out the same object that the next start reads.
        var saved = _yard.Db.GetValue<TransportSnapshots?>("oven_loader.snapshots", null, SaveType.CityDependent)!;
        saved.Snapshots[0].Data = new() { StateName = state, DestinationIndex = place, DestinationEntityId = store, DistanceTravelled = distance };
        saved.Snapshots[0].CurrentLoad = 1000;
        // A third record for a fleet of two; the expected list below has two entries, so it must
        // not bring a vehicle of its own.
        saved.Snapshots = [.. saved.Snapshots, new TransportSnapshot { ID = 2 }];

        fleet = _yard.Start<OvenLoaderController>();
        Assert.Equal(["0 True", "20 True"], fleet.Vehicles.Select(static vehicle => $"{vehicle.Data.CurrentIndex} {vehicle.IsIdle}"));
        // The saved load of 1000 is cut down to what a vehicle can carry.
        Assert.Equal(fleet.MaxCapacity, fleet.Vehicles[0].CurrentLoad);
        Assert.Contains(_yard.Host.Lines, static line => line.Text.StartsWith("Error while setting state\n", StringComparison.Ordinal));
    }

    [Fact]
    public void Vehicles_make_no_garbage_while_they_wait_and_drive()
    {
        // These are handed to the two fleets that ask for them in place of the Yard's own
        // neighbours. The truck controller starts first because the others receive it and it is
        // also measured itself.
        object[] neighbours = [new NoLessons(), new NoManagers(), _yard.Start<OrderTruckController>()];
        _yard.Warehouse.State = OrderState.Created;
        TransportsController[] fleets =
        [
            _yard.Start<BerryTruckController>(neighbours), _yard.Start<TankStorageLoaderController>(), _yard.Start<TankToPitLoaderController>(),
            _yard.Start<OvenLoaderController>(), _yard.Start<ManufacturingLineLoadingController>(), _yard.Start<OrderLoaderController>(neighbours),
            (OrderTruckController)neighbours[2],
        ];
        // The berry trucks need a vehicle added here, as Vehicles[0] is read from every fleet
        // below.
        fleets[0].AddTransport(0);
        Array.ForEach(fleets, static fleet => (fleet as IAwakeEntities)?.AwakeEntities());
        // Lets the first ticks pass before measuring, so that what is allocated only once does not
        // count.
        _yard.Step(5);
        Assert.All(fleets, static fleet => Assert.True(fleet.Vehicles[0].IsIdle && fleet.IsActive));
        // A new array of long holds only zeros, so each fleet must allocate exactly nothing.
        // Garbage takes both readings around its own loop, which leaves the allocations of Select
        // out.
        Assert.Equal(new long[fleets.Length], fleets.Select(Garbage));

        // Gives the fleets something to fetch, so that the second measurement meets vehicles at
        // work.
        _yard.Fields.Items[0] = _yard.Depot.Items[0] = _yard.Tanks.Items[0] = _yard.Pit.Items[0] = 1;
        foreach (var store in (FinishedProductStorage[])[_yard.Ovens.Outputs[0], _yard.Warehouse.Stacks[0]])
            store.Load(new FinishedProduct(), new FinishedProduct());
        (_yard.Warehouse.State, _yard.Warehouse.ProductCount) = (OrderState.Accepted, 2);
        _yard.StepUntil(() => fleets[^1].Vehicles[0].CurrentState is OpenDoorsState);
        // Without speed the vehicles get no farther, so the hundred ticks repeat the same
        // situation and no arrival falls into the measurement.
        foreach (var vehicle in fleets.SelectMany(static fleet => fleet.Vehicles)) vehicle.Data.Speed = 0;
        _yard.Step();
        Assert.Equal(new long[fleets.Length], fleets.Select(Garbage));

        static long Garbage(TransportsController fleet)
        {
            // The counter covers the current thread only, so work on other threads does not
            // disturb the result.
            long before = GC.GetAllocatedBytesForCurrentThread();
            for (int i = 0; i < 100; i++) fleet.Tick();
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    /// <summary>Unlike a stand-in, it makes no garbage of its own.</summary>
    private sealed class NoLessons : ITutorialBehaviour
    {
        public bool IsShowingTutorial => false;
        public TutorialStep CurrentStep => TutorialStep.None;
        public bool IsTutorialStepCompleted(TutorialStep step) => true;
        public void Proceed(Type command) { }
        public void ForceCompleteStep(TutorialStep step, bool track) { }
    }

    private sealed class NoManagers : ITransportationManagers
    {
        public ITransportationManager? GetBerryTruckManager => null;
        public ITransportationManager? GetWarehouseLoaderManager => null;
        public ITransportationManager? GetWorkshopLoaderManager => null;
        /// <summary>
        /// An empty collection expression for an array yields the shared empty array, so reading
        /// this property allocates nothing.
        /// </summary>
        public ITransportationManager[] GetActiveTransportationManagers => [];
        public string[] GetAllTransportationManagers => [];
    }
}
