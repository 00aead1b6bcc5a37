using System.Numerics;

namespace Velmora.Game;

/// <summary>Finds the shortest way along the park's footpaths.</summary>
internal sealed class Footpaths
{
    private readonly List<Vector2> _corners;

    /// <summary>For any two corners, the one that comes next on the way from the first to the second.</summary>
    private readonly int[,] _next;

    public Footpaths(Vector2[][] paths)
    {
        _corners = [.. paths.SelectMany(static path => path).Distinct()];
        int count = _corners.Count;
        _next = new int[count, count];
        var lengths = new float[count, count];
        for (int from = 0; from < count; from++)
            for (int to = 0; to < count; to++)
            {
                lengths[from, to] = from == to ? 0 : float.PositiveInfinity;
                _next[from, to] = to;
            }

        foreach (var (one, other) in paths.SelectMany(static path => path.Zip(path[1..])))
        {
            var (from, to) = (_corners.IndexOf(one), _corners.IndexOf(other));
            lengths[from, to] = lengths[to, from] = Vector2.Distance(one, other);
        }

        for (int via = 0; via < count; via++)
            for (int from = 0; from < count; from++)
                for (int to = 0; to < count; to++)
                {
                    if (lengths[from, via] + lengths[via, to] >= lengths[from, to]) continue;

                    lengths[from, to] = lengths[from, via] + lengths[via, to];
                    _next[from, to] = _next[from, via];
                }
    }

    /// <summary>Sends a person to the nearest path, along the paths, and from there to a place.</summary>
    /// <param name="aside">Where he walks, seen from their middle.</param>
    public void Lead(Stroller stroller, Vector2 place, Vector2 aside)
    {
        int corner = Nearest(stroller.At), last = Nearest(place);
        for (; corner != last; corner = _next[corner, last]) stroller.WalkOnTo(_corners[corner] + aside);
        stroller.WalkOnTo(_corners[last] + aside);
        stroller.WalkOnTo(place);
    }

    private int Nearest(Vector2 place)
    {
        int nearest = 0;
        for (int i = 1; i < _corners.Count; i++)
            if (Vector2.DistanceSquared(_corners[i], place) < Vector2.DistanceSquared(_corners[nearest], place)) nearest = i;
        return nearest;
    }
}
