/*
 * Gives transport tests a small world: a road, stores along it, answers for the fleets' other
 * neighbours, and a clock moved by hand. Start wires up a fleet and enters it in _fleets; from
 * then on Step drives host, stores and fleets together. End takes the fleets away but keeps stock
 * and database, so a fleet started afterwards can go on from what was saved. RestartAtEveryMoment
 * builds on this to try an end of the process at one frame after another.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>One straight road past all places, and the stores along it. Fleets are started here as a scene would do it.</summary>
internal sealed class Yard : IDisposable
{
    /// <summary>Seconds of a frame: longer than usual, so that a day's work is done soon.</summary>
    private const double FrameLength = .1;

    /// <summary>
    /// Nodes 0 to 69, one unit apart along Z.
    /// </summary>
    private const int Places = 70;

    /// <summary>All ways are known beforehand, so that every run takes the same time.</summary>
    private static readonly RoadPath Road = Explore(BuildRoad());

    private readonly GameData _gameData;
    private readonly List<TransportsController> _fleets = [];

    public Yard()
    {
        _gameData = GameDataBase.Load<GameData>(GameDataBase.GameDataID);
        Data = _gameData.PrepareContainer<TransportationContainer>();
        Db = new DataBaseController(CityEventType.None);
        // Whatever way a fleet asks for, it gets the one shared road.
        foreach (var way in typeof(IGetPath).GetMethods()) Neighbours.Answer(way, static _ => Road);
        Neighbours.Answer((ISpeedMod it) => it.SpeedModifier, 1f);
        Neighbours.Answer((IPlayerOfficeModifiers it) => it.GetOfficeEffectByType(default), 1f);
        Neighbours.Answer((IPrestige it) => it.CurrentTier, 1);
        Neighbours.Answer((ITutorialBehaviour it) => it.IsTutorialStepCompleted(default), true);
        ProduceTemplates.Register();
        VehicleTemplates.Register();
        var templates = new BundleController(CityEventType.None);
        Neighbours.Surround(new ProducePoolController(), templates).Init();
        // Passes the questions for scene objects on to the real controller. Invoking with null as
        // arguments fits methods without parameters; one with parameters would throw when called.
        foreach (var find in typeof(BundleController).GetInterfaces().SelectMany(static face => face.GetMethods()))
            if (find.ReturnType == typeof(SceneObject))
                Neighbours.Answer(find, _ => find.Invoke(templates, null));
    }

    public TestHost Host { get; } = new();

    public Neighbours Neighbours { get; } = new();

    /// <summary>
    /// Handed to each fleet in Start. A restart keeps the same one, which is how the second fleet
    /// comes by the saved state.
    /// </summary>
    public DataBaseController Db { get; set; }

    public TransportationContainer Data { get; }

    /// <summary>
    /// The number of zeros sets the number of zones: four fields here, two tanks below.
    /// </summary>
    public FieldStores Fields { get; } = new(0, 0, 0, 0);

    public Depot Depot { get; } = new(0);

    public Tanks Tanks { get; } = new(0, 0);

    public Pit Pit { get; } = new(0);

    public Ovens Ovens { get; } = new();

    public Slicers Slicers { get; } = new();

    public Temperers Temperers { get; } = new();

    public Warehouse Warehouse { get; } = new();

    private IStoreAtWork[] Stores => [Fields, Depot, Tanks, Pit, Ovens, Slicers, Temperers, Warehouse];

    public void Dispose() => Host.Dispose();

    /// <summary>Every fleet gets a manager who keeps it awake.</summary>
    public void HireManagers()
    {
        Neighbours.Answer((IAutomatingManager it) => it.IsAutomated, true);
        Neighbours.Answer((ITransportationManager it) => it.SpeedModifier, 1f);
        // Whichever manager is asked for, the answer is the same automated one.
        foreach (var manager in typeof(ITransportationManagers).GetMethods())
            Neighbours.Answer(manager, _ => Neighbours.Get<ITransportationManager>());
    }

    public T Start<T>(params object[] real) where T : TransportsController, new()
    {
        // Neighbours, data and database are in place before Init, and the fleet joins _fleets
        // after it, so Step does not tick one that is half set up.
        var fleet = Neighbours.Surround(new T(), [.. real, .. Stores]);
        fleet.AcquireGameData(Data);
        fleet.AcquireDatabase(Db);
        fleet.Init();
        _fleets.Add(fleet);
        return fleet;
    }

    public void Step(int frames = 1)
    {
        for (int i = 0; i < frames; i++)
        {
            Host.Step(1, FrameLength);
            GameTime.Cache();
            // Stores come before fleets, so a fleet sees in this frame what a store has just
            // finished.
            foreach (var store in Stores) store.Tick();
            _fleets.ForEach(static fleet => fleet.Tick());
        }
    }

    public void StepUntil(Func<bool> test)
    {
        // Tests before it steps, so a condition that already holds costs no frame. It gives up
        // after some 500 seconds of game time.
        for (int i = 0; !test(); i++)
        {
            if (i > 5000) throw new TimeoutException("It did not come true.");
            Step();
        }
    }

    /// <summary>
    /// Lets a fleet do the same work again and again. The process ends one frame later each time, and the fleet goes on with what was saved.
    /// </summary>
    /// <param name="check">Called in every frame after the restart; tells whether the work is done.</param>
    public void RestartAtEveryMoment(Action prepare, Func<TransportsController> start, Func<TransportsController, bool> check)
    {
        // Enough for the round that ends at frame 0. That round then sets the length: if its work
        // takes 300 frames, the ends tried are 0 to 299.
        int length = 1;
        for (int end = 0; end < length; end++)
        {
            prepare();
            var fleet = start();
            Step(end);
            fleet.Save();
            End();
            fleet = start();
            // Counts on from the frames before the end, so the limit of 3000 holds for both halves
            // together.
            int frames = end;
            // The check also runs before the first step, so a loss in the restart itself shows up
            // at once.
            for (; !check(fleet); frames++)
            {
                if (frames > 3000) throw new TimeoutException($"Ended at {end}, it does not go on: {fleet.Vehicles[0].Data.StateName}");
                Step();
            }
            // Reset before the fleet is let go, because the next round calls prepare and start
            // again and must begin the work anew.
            fleet.Reset();
            End();
            if (end == 0) length = frames;
        }
        // If the work were done within 20 frames, hardly any moments would have been tried and the
        // test would say little.
        Assert.True(length > 20);
    }

    /// <summary>The process ends at once; nothing drives or moves any more.</summary>
    public void End()
    {
        // Has to come before the list is cleared, as the vehicles are found through it. Dropping
        // the moves then keeps stores from calling back into fleets that are gone.
        foreach (var vehicle in _fleets.SelectMany(static fleet => fleet.Vehicles)) vehicle.View.Object.SetActive(false);
        _fleets.Clear();
        foreach (var store in Stores) store.Drop();
    }

    /// <summary>A road without traffic so far.</summary>
    public static RoadPath BuildRoad()
    {
        var nodes = new Node[Places];
        for (int i = 0; i < Places; i++)
        {
            nodes[i] = new Node(i, new Vector3(0, 0, i), Quaternion.Identity);
            if (i == 0) continue;
            nodes[i].NeighborIndexes.Add(i - 1);
            nodes[i - 1].NeighborIndexes.Add(i);
            // Kept at the higher node under the index of the lower one: node 5 holds 4.9 and 4.1
            // for its stretch to node 4. Node 0 has none before it and was skipped above.
            nodes[i].ControlPoints[i - 1] = (new Vector3(0, 0, i - .1f), new Vector3(0, 0, i - .9f));
        }
        var road = new RoadPath("yard", nodes);
        road.Init();
        return road;
    }

    private static RoadPath Explore(RoadPath road)
    {
        // One signal for each ordered pair of different places: 70 times 69 is 4830. The paths
        // report through callbacks, so the road is handed out once the count has reached zero.
        using var open = new CountdownEvent(Places * (Places - 1));
        for (int from = 0; from < Places; from++)
            for (int to = 0; to < Places; to++)
                if (from != to) road.CalculatePath(from, to, () => open.Signal());
        return open.Wait(TimeSpan.FromSeconds(60)) ? road : throw new TimeoutException("The roads are not ready.");
    }
}

internal sealed class FieldStores(params int[] boxes) : Store<object, BerryTruckView>(0, boxes), IBerryFieldStorage
{
    /// <summary>
    /// Puts boxes there at once, without a move or a tick.
    /// </summary>
    public void AddToStorage(int id, int count) => Items[id] += count;
}

internal sealed class Depot(params int[] boxes) : Store<BerryTruckView, TankStorageLoaderView>(100, boxes), IBoxesDepotStorages
{
    /// <summary>
    /// Capacity is per zone; the yard's depot has one, so the two agree.
    /// </summary>
    public int TotalCapacity => Capacity;

    public int TotalStoredItems => Items.Sum();

    public void FillStorages(int count, Action? callback) => throw new NotSupportedException();

    public void FillStorageAtEventStart() => throw new NotSupportedException();
}

internal sealed class Tanks(params int[] capsules) : Store<TankStorageLoaderView, TankToPitLoaderView>(100, capsules), ISyrupTankStorages
{
    /// <summary>
    /// Fetching starts at tank 1, while filling keeps the order 0, 1 of the base class. The list
    /// names two zones, so there have to be two tanks.
    /// </summary>
    private static readonly int[] Last = [1, 0];

    public override IReadOnlyList<int> GetStorageToTakeList() => Last;
}

internal sealed class Pit(params int[] capsules) : Store<TankToPitLoaderView, OvenLoaderView>(100, capsules), IPitStorage;
