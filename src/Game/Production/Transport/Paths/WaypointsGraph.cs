using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Finds the cheapest way between two places. Searches share their scratch arrays, so one runs at a time.</summary>
public sealed class WaypointsGraph
{
    private const float Unreached = 1L << 31, Accuracy = 10;

    private readonly Lock _searching = new();
    private readonly string _name;
    private readonly float _maxAngleToDrawPoint;

    /// <summary>All four arrays are indexed by the number of a place.</summary>
    private readonly Node?[] _nodes;
    private readonly int[] _previous;
    private readonly float[] _distances;
    private readonly bool[] _settled;

    /// <param name="name">Of the roads, for the journal.</param>
    public WaypointsGraph(string name, IReadOnlyCollection<Node> nodes, float maxAngleToDrawPoint)
    {
        _name = name;
        _maxAngleToDrawPoint = maxAngleToDrawPoint;
        int count = nodes.Max(static node => node.Index) + 1;
        _nodes = new Node?[count];
        _previous = new int[count];
        _distances = new float[count];
        _settled = new bool[count];
        foreach (var node in nodes) _nodes[node.Index] = node;
    }

    /// <summary>Null when there is none.</summary>
    public CalculatedWaypoints? GetPath(PathPoints points)
    {
        lock (_searching)
        {
            try
            {
                return Search(points);
            }
            catch (KeyNotFoundException error)
            {
                // Two places of the chain have no road between them.
                Journal.Error($"{_name} {points}\n{error}");
                return null;
            }
        }
    }

    private CalculatedWaypoints? Search(PathPoints points)
    {
        var (start, end) = points;
        if (start < 0 || end < 0) return null;
        if (start >= _nodes.Length || end >= _nodes.Length)
        {
            Journal.Log($"Edge points of path are out of nodes graph, resolving.\nStart: {start}, End: {end}, Count: {_nodes.Length}");
            if (start >= _nodes.Length) start = 0;
            if (end >= _nodes.Length) end = 1;
        }
        Measure(start);
        return VertexPathUtility.SplitPathByAngle([.. Chain(start, end).Select(index => _nodes[index]!)], _maxAngleToDrawPoint, Accuracy);
    }

    private void Measure(int start)
    {
        Array.Fill(_previous, -1);
        Array.Fill(_distances, Unreached);
        Array.Clear(_settled);
        _distances[start] = 0;
        for (var node = _nodes[start]; node is not null; node = Nearest())
        {
            _settled[node.Index] = true;
            foreach (var (i, neighbour) in node.NeighborIndexes.Index())
            {
                float distance = _distances[node.Index] + (i < node.Weights.Count ? node.Weights[i] : 0);
                if (_settled[neighbour] || _distances[neighbour] <= distance) continue;
                _distances[neighbour] = distance;
                _previous[neighbour] = node.Index;
            }
        }
    }

    /// <summary>The nearest place that is not settled, of equal ones the first; null when there is none.</summary>
    private Node? Nearest()
    {
        Node? nearest = null;
        foreach (var node in _nodes)
            if (node is not null && !_settled[node.Index] && (nearest is null || _distances[node.Index] < _distances[nearest.Index])) nearest = node;
        return nearest;
    }

    private List<int> Chain(int start, int end)
    {
        if (start == end) return [start];
        var chain = new List<int> { end };
        int before = _previous[end];
        for (; before != start && before >= 0; before = _previous[before]) chain.Add(before);
        if (before < 0)
        {
            // Places with neighbouring numbers were probably meant to be joined.
            if (start - end is >= 1 and <= 4) Journal.Error("CHECK OPTIMIZE1");
            Journal.Error($"Path not found from {start} {end}|: {start - end}");
            return [start, end];
        }
        chain.Add(start);
        chain.Reverse();
        return chain;
    }
}
