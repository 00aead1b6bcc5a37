using System.Collections.Concurrent;
using System.Numerics;

namespace Velmora.Game;

/// <summary>The roads that a fleet may drive on: numbered places and what joins them. Ways are searched once, in the background.</summary>
public sealed class RoadPath(string name, IReadOnlyList<Node> nodes)
{
    /// <summary>Degrees that a road has to bend by before a way keeps a point of it.</summary>
    private const float MaxAngleToDrawPoint = 2;

    private readonly Dictionary<int, Node> _idToNode = nodes.ToDictionary(static node => node.Index);
    private ConcurrentDictionary<PathPoints, PathTraveler>? _pathTravelers;
    private WaypointsGraph? _waypointsGraph;

    public IReadOnlyList<Node> Nodes => nodes;

    /// <summary>Each piece of road between two places, once.</summary>
    public IEnumerable<RoadCurve> Curves => nodes.SelectMany(node => node.ControlPoints.Keys.Select(other => new RoadCurve(node, _idToNode[other])));

    /// <summary>Makes the roads ready; only the first call does something.</summary>
    public void Init()
    {
        _pathTravelers ??= new();
        _waypointsGraph ??= new(name, nodes, MaxAngleToDrawPoint);
    }

    /// <summary>Finds a way. Calls back when it is known: at once, or on another thread. Never when there is none.</summary>
    /// <returns>The search, when one had to be started.</returns>
    public Task? CalculatePath(int startIndex, int endIndex, Action onPathCalculated)
    {
        if (_pathTravelers is not { } travelers || _waypointsGraph is not { } graph) return null;
        var points = new PathPoints(startIndex, endIndex);
        if (travelers.ContainsKey(points))
        {
            onPathCalculated();
            return null;
        }
        return Task.Run(() =>
        {
            if (graph.GetPath(points) is not { } way) return;
            travelers[points] = new PathTraveler(way);
            onPathCalculated();
        });
    }

    /// <summary>Position and facing after a distance along a way that has been found.</summary>
    /// <param name="onDestinationReached">Called each time that the distance lies beyond the end.</param>
    /// <param name="goingBackWards">Drives it in reverse, looking back.</param>
    public (Vector3 Position, Quaternion Rotation) GetPointAndRotationOnPath(
        int startIndex, int endIndex, float dst, Action? onDestinationReached, bool goingBackWards) =>
        _pathTravelers![new PathPoints(startIndex, endIndex)].GetPointAndRotationOnPath(dst, onDestinationReached, goingBackWards);

    public bool Has(int index) => _idToNode.ContainsKey(index);

    /// <summary>How a vehicle stands at a place; null when there is no such place.</summary>
    public (Vector3 Position, Quaternion Rotation)? GetPositionAndRotationAtIndex(int index) =>
        _idToNode.TryGetValue(index, out var node) ? (node.Position, node.Rotation) : null;
}
