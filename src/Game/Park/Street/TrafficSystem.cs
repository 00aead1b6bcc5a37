using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The cars and citizens of the park. They are there to be looked at: nothing is saved, and nothing else depends on them.</summary>
public sealed class TrafficSystem : Component
{
    private const int MaxCars = 13, MaxCitizens = 24;

    /// <summary>With more, the ring could lock itself.</summary>
    private const int MaxCarsOnRing = 4;

    /// <summary>Seconds; long frames are cut into such pieces.</summary>
    private const float LongestMove = .1f;

    /// <summary>Steps between the cars of a road at the start, and how far around its way in a car must find the ring empty.</summary>
    private const float StartGap = 8, RingGap = 5;

    /// <summary>Steps from the middle of a crosswalk within which a person is on it, or is about to cross.</summary>
    private const float Kerb = 1.9f, BeforeKerb = 2.4f;

    /// <summary>Steps from where a car stops for a crosswalk to where it has left it. With less room ahead it would stand on it.</summary>
    private const float Across = 4;

    private static readonly string[] CarModels =
        ["transport/taxi", "transport/car.teal", "transport/car.red", "transport/car.blue", "transport/car.violet", "transport/car.orange"];

    private readonly Chance _chance = Chance.New();
    private readonly CarRoute[][] _routes = CarRoute.FromEveryRoad();
    private readonly Vector2[] _crosswalks = Array.ConvertAll(ParkPlan.Crosswalks, CarRoute.MiddleOf);

    /// <summary>For each crosswalk: cars have to wait, and people have to.</summary>
    private readonly bool[] _isCrossed = new bool[ParkPlan.Crosswalks.Length], _hasCar = new bool[ParkPlan.Crosswalks.Length];
    private Stroller[] _strollers = [];

    public CityCar[] Cars { get; private set; } = [];

    public Citizen[] Citizens { get; private set; } = [];

    internal static void Build(SceneObject park, Venue[] venues)
    {
        var root = new SceneObject("traffic", park);
        var traffic = new TrafficSystem();
        var paths = new Footpaths(ParkPlan.Footpaths);
        traffic.Cars = [.. Enumerable.Range(0, MaxCars).Select(number => traffic.PlaceCar(root, number))];
        traffic.Citizens = [.. Enumerable.Range(0, MaxCitizens).Select(number => Citizen.Build(root, number, venues, paths, traffic._chance))];
        traffic._strollers = Array.ConvertAll(traffic.Citizens, static citizen => citizen.Get<Stroller>()!);
        root.Add(traffic);
    }

    protected override void OnFrame()
    {
        Crowd.MakeWay(_strollers);
        WatchCrosswalks();
        for (float left = Clock.Delta; left > 0; left -= LongestMove)
            foreach (var car in Cars)
            {
                if (car.HasArrived) SendAgain(car);
                else car.Drive(Math.Min(left, LongestMove), RoomBefore(car));
            }

        foreach (var car in Cars) car.Show();
    }

    private CityCar PlaceCar(SceneObject root, int number)
    {
        var car = new CityCar(ParkPlan.Put(root, CarModels[number % CarModels.Length], Vector2.Zero, use: ModelUse.Travelling));
        var route = AnyOf(_routes[number % _routes.Length]);
        car.Start(route, route.GiveWayAt - 1 - number / _routes.Length * StartGap);
        car.Show();
        return car;
    }

    private T AnyOf<T>(T[] choices) => choices[_chance.Range(0, choices.Length)];

    /// <summary>Cars stop for people who want to cross, and these wait for cars that can no longer stop.</summary>
    private void WatchCrosswalks()
    {
        Array.Clear(_isCrossed);
        Array.Clear(_hasCar);
        foreach (var car in Cars)
            foreach (var (crosswalk, stopAt) in car.Route.Crosswalks) _hasCar[crosswalk] |= car.IsPast(stopAt) && !car.IsPast(stopAt + Across);

        foreach (var person in _strollers)
        {
            person.IsHeldUp = false;
            for (int i = 0; i < _crosswalks.Length; i++)
            {
                bool crosses = Vector2.Distance(person.At, _crosswalks[i]) < Kerb, comes = !crosses && person.IsAbout(_crosswalks[i], BeforeKerb);
                _isCrossed[i] |= crosses || comes;
                person.IsHeldUp |= comes && _hasCar[i];
            }
        }
    }

    /// <summary>A car that has gone into a hill comes out of any, as soon as there is room.</summary>
    private void SendAgain(CityCar car)
    {
        var route = AnyOf(AnyOf(_routes));
        foreach (var other in Cars)
            if (!other.HasArrived && Vector2.Distance(other.At, route.At(0)) < StartGap / 2) return;
        car.Start(route, 0);
    }

    /// <summary>Steps that it may drive before it has to stand.</summary>
    private float RoomBefore(CityCar car)
    {
        float room = float.MaxValue;
        foreach (var other in Cars)
            if (other != car && !other.HasArrived) room = Math.Min(room, car.RoomBehind(other));
        if (!car.IsPast(car.Route.GiveWayAt) && !IsRingFree(car.Route)) room = Math.Min(room, car.RoomUpTo(car.Route.GiveWayAt));
        foreach (var (crosswalk, stopAt) in car.Route.Crosswalks)
            if (_isCrossed[crosswalk] || car.RoomUpTo(stopAt) + Across > room) room = Math.Min(room, car.RoomUpTo(stopAt));
        return room;
    }

    private bool IsRingFree(CarRoute route)
    {
        int onRing = 0;
        foreach (var car in Cars)
        {
            if (!car.IsOnRing) continue;
            if (++onRing >= MaxCarsOnRing || Vector2.Distance(car.At, route.WayIn) < RingGap) return false;
        }

        return true;
    }
}
