using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Learns by watching a fleet how long its round is and how long loading takes, and so what it could carry.</summary>
public sealed class FleetWatch
{
    /// <summary>What is assumed counts as one round with one box, until more has been seen.</summary>
    private double _rounds = 1, _road = 150, _boxes = 1, _serving = 3;

    private readonly Dictionary<int, (double Load, bool IsLoading)> _seen = [];

    /// <summary>World units.</summary>
    public double Round => _road / _rounds;

    /// <summary>For loading and unloading a box.</summary>
    public double SecondsPerBox => _serving / _boxes;

    /// <summary>Boxes a minute.</summary>
    public double Rate(int vehicles, double capacity, double speed) => vehicles * capacity * 60 / (Round / speed + capacity * SecondsPerBox);

    /// <summary>Called once a second.</summary>
    public void Watch(TransportsController fleet)
    {
        foreach (var vehicle in fleet.Vehicles)
        {
            double load = vehicle is FinishedProductLoader loader ? loader.Cargo.CurrentLoadWeight : vehicle.CurrentLoad;
            var (before, wasLoading) = _seen.GetValueOrDefault(vehicle.Id);

            // Trips with a rest that found no room tell of the store, not of the road.
            bool carriesRest = load > 0 && load == before && !wasLoading;
            if (vehicle.CurrentState is MovingState) _road += carriesRest ? 0 : vehicle.Data.Speed;
            else if (!vehicle.IsIdle) _serving++;
            if (load > before && !wasLoading) _rounds++;
            _boxes += Math.Max(load - before, 0);
            _seen[vehicle.Id] = (load, load == before ? wasLoading : load > before);
        }
    }
}
