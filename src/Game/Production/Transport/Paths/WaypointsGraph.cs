using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Finds the cheapest way between two places. One search at a time; they share their notes.</summary>
/// <param name="name">Of the roads, for the journal.</param>
public sealed class WaypointsGraph(string name, IReadOnlyList<Node> nodes, float maxAngleToDrawPoint)
{
    private const float Unreached = 1L << 31, Accuracy = 10;

    private readonly Lock searching = new();
    private readonly int[] _previous = new int[nodes.Count];
    private readonly float[] _distances = new float[nodes.Count];
    private readonly bool[] settled = new bool[nodes.Count];

    /// <summary>Null when there is none.</summary>
    public CalculatedWaypoints? GetPath(PathPoints points)
    {
        lock (searching)
        {
            try
            {
                return Search(points);
            }
            catch (Exception error)
            {
                Journal.Error($"{name} {points}\n{error}");
                return null;
            }
        }
    }

    private CalculatedWaypoints? Search(PathPoints points)
    {
        var (start, end) = points;
        if (start < 0 || end < 0) return null;
        if (start >= nodes.Count || end >= nodes.Count)
        {
            Journal.Log($"Edge points of path are out of nodes graph, resolving.\nStart: {start}, End: {end}, Count: {nodes.Count}");
            if (start >= nodes.Count) start = 0;
            if (end >= nodes.Count) end = 1;
        }
        Measure(start);
        return VertexPathUtility.SplitPathByAngle([.. Chain(start, end).Select(index => nodes[index])], maxAngleToDrawPoint, Accuracy);
    }

    private void Measure(int start)
    {
        Array.Fill(_previous, -1);
        Array.Fill(_distances, Unreached);
        Array.Clear(settled);
        _distances[start] = 0;
        for (int node = start; node >= 0; node = Nearest())
        {
            settled[node] = true;
            foreach (var (i, neighbour) in nodes[node].NeighborIndexes.Index())
            {
                var weights = nodes[node].Weights;
                float distance = _distances[node] + (i < weights.Count ? weights[i] : 0);
                if (settled[neighbour] || _distances[neighbour] <= distance) continue;
                (_distances[neighbour], _previous[neighbour]) = (distance, node);
            }
        }
    }

    /// <summary>The nearest place that is not settled, of equal ones the first; negative when there is none.</summary>
    private int Nearest()
    {
        int nearest = -1;
        for (int i = 0; i < settled.Length; i++)
            if (!settled[i] && (nearest < 0 || _distances[i] < _distances[nearest])) nearest = i;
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
            // So close in the table: somebody forgot to join them.
            if (start - end is >= 1 and <= 4) Journal.Error("CHECK OPTIMIZE1");
            Journal.Error($"Path not found from {start} {end}|: {start - end}");
            return [start, end];
        }
        chain.Add(start);
        chain.Reverse();
        return chain;
    }
}
