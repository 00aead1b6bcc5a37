using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// The park's train. It comes from either side in turn, lets its riders off, takes on those who have gathered on the platform, and goes.
/// </summary>
public sealed class Train : Component
{
    private const int Riders = 3, Passengers = 4;

    /// <summary>Steps.</summary>
    private const float CarLength = 3.5f, CarScale = 1.12f, OnRails = .2f, PlatformHeight = .5f;

    /// <summary>Seconds of a run between hill and station, and between two who get off.</summary>
    private const float RunTime = 9, ExitPause = 1.2f;

    private static readonly string[] CarModels = ["park/engine", "park/coach", "park/coach.teal", "park/coach.violet"];

    /// <summary>Least and most seconds.</summary>
    private static readonly Vector2 PauseBetweenTrains = new(2, 5), SpawnPause = new(1, 3);

    private static readonly Vector2 BeforeDoor = ParkPlan.Station + new Vector2(0, 1.6f);

    private enum Phase { Away, Arriving, Exiting, Entering, Departing }

    private readonly Chance _chance = Chance.New();
    private SceneObject[] _cars = [];
    private Stroller[] _riders = [], _passengers = [], _everybody = [];
    private StationDoor _door = null!;
    private Phase _phase;
    private float _time, _pauseTime, _spawnTimer;
    private int _gotOff, _waiting;

    /// <summary>1 while it runs to the right, -1 to the left.</summary>
    private int _direction = 1;

    /// <summary>How often it has left the station.</summary>
    public int Departures { get; private set; }

    /// <summary>How much of its way between hill and station lies behind it.</summary>
    private float Way => Math.Min(1, _time / RunTime);

    internal static void Build(SceneObject park)
    {
        var root = new SceneObject("train", park);
        var train = new Train
        {
            _cars = [.. CarModels.Select(model => ParkPlan.Put(root, model, Vector2.Zero, scale: CarScale, use: ModelUse.Travelling))],
            _riders = People("rider", Riders, firstLook: 4),
            _passengers = People("passenger", Passengers, firstLook: 0),
            _door = new StationDoor(root),
        };
        train._everybody = [.. train._riders, .. train._passengers];
        ParkPlan.Add(train._cars[0], "chimney", Vector2.UnitY, up: 2.6f).Add(new ParticleEmitter { Effect = "steam" });
        train.Place(-FarOut);
        root.Add(train);

        Stroller[] People(string name, int count, int firstLook) => [.. Enumerable.Range(0, count).Select(number =>
        {
            var person = Stroller.Build(root, $"{name} {number}", firstLook + number, PlatformHeight);
            person.IsSeen = false;
            return person;
        })];
    }

    protected override void OnFrame()
    {
        _time += Clock.Delta;
        switch (_phase)
        {
            case Phase.Away when _time >= _pauseTime: Begin(Phase.Arriving); break;
            case Phase.Arriving: Place(-FarOut * (1 - Way) * (1 - Way)); break;
            case Phase.Exiting: ExitPassengers(); break;
            case Phase.Entering when HideArrived(_passengers): DepartTrain(); break;
            case Phase.Departing: Place(FarOut * Way * Way); break;
        }

        if (Way == 1 && _phase == Phase.Arriving) Begin(Phase.Exiting);
        else if (Way == 1 && _phase == Phase.Departing) TurnRound();
        if (_phase is not (Phase.Exiting or Phase.Entering)) SpawnPassengersOnStation();
        Crowd.MakeWay(_everybody);
        _door.Watch(_everybody);
    }

    /// <summary>From the station to where the middle of the train is when all of it is in a hill.</summary>
    private static float FarOut => ParkPlan.RailwayEnd + CarModels.Length * CarLength / 2;

    /// <returns>Whether all have arrived.</returns>
    private static bool HideArrived(Stroller[] people)
    {
        bool haveArrived = true;
        foreach (var person in people)
        {
            if (person.IsWalking) haveArrived = false;
            else person.IsSeen = false;
        }

        return haveArrived;
    }

    private void Begin(Phase phase)
    {
        _phase = phase;
        _time = 0;
    }

    /// <param name="past">Steps that its middle is beyond the station.</param>
    private void Place(float past)
    {
        for (int i = 0; i < _cars.Length; i++)
        {
            float x = PlaceOf(i, past);
            _cars[i].SetActive(Math.Abs(x) < ParkPlan.RailwayEnd);
            _cars[i].Pose.LocalPosition = ParkPlan.ToLocal(ParkPlan.RailwayAt(x), OnRails);
            _cars[i].Pose.LocalAngles = new Vector3(0, ParkPlan.RailwayYawAt(x) + (_direction > 0 ? 0 : 180), 0);
        }
    }

    private float PlaceOf(int car, float past) => (past + ((_cars.Length - 1) / 2f - car) * CarLength) * _direction;

    private Vector2 AnyDoor() => ParkPlan.RailwayAt(PlaceOf(_chance.Range(1, _cars.Length), 0));

    private void ExitPassengers()
    {
        if (_gotOff < Riders && _time >= (_gotOff + 1) * ExitPause)
        {
            var (rider, door) = (_riders[_gotOff++], AnyDoor());
            rider.Warp(door);
            rider.IsSeen = true;
            rider.WalkOnTo(BeforeDoor with { X = door.X });
            rider.WalkOnTo(BeforeDoor);
            rider.WalkOnTo(StationDoor.At);
        }

        if (HideArrived(_riders) && _gotOff == Riders) EnterPassengers();
    }

    private void EnterPassengers()
    {
        foreach (var passenger in _passengers.AsSpan(0, _waiting))
        {
            var door = AnyDoor();
            passenger.WalkOnTo(BeforeDoor with { X = door.X });
            passenger.WalkOnTo(door);
        }

        Begin(Phase.Entering);
    }

    private void DepartTrain()
    {
        _gotOff = 0;
        _waiting = 0;
        Departures++;
        Begin(Phase.Departing);
    }

    private void TurnRound()
    {
        _direction = -_direction;
        _pauseTime = _chance.Range(PauseBetweenTrains.X, PauseBetweenTrains.Y);
        Begin(Phase.Away);
    }

    /// <summary>They wait to the left and to the right of the roof, where they can be seen.</summary>
    private void SpawnPassengersOnStation()
    {
        const float FirstSpot = 5.4f, SpotGap = 1.3f;
        _spawnTimer -= Clock.Delta;
        if (_spawnTimer > 0 || _waiting == Passengers) return;

        _spawnTimer = _chance.Range(SpawnPause.X, SpawnPause.Y);
        float spot = (FirstSpot + _waiting / 2 * SpotGap) * (_waiting % 2 == 0 ? 1 : -1);
        var passenger = _passengers[_waiting++];
        passenger.Warp(StationDoor.At);
        passenger.IsSeen = true;
        passenger.WalkOnTo(BeforeDoor);
        passenger.WalkOnTo(BeforeDoor with { X = spot });
        passenger.Play(_chance.Range(0, 3) switch { 0 => Stroller.Idle, 1 => Stroller.Look, _ => Stroller.Wave }, Vector2.UnitY);
    }
}
