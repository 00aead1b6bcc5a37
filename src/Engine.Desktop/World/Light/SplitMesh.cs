using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Triangles whose long edges were halved again and again; it remembers the halves, so that needless ones can be undone.</summary>
internal sealed class SplitMesh
{
    /// <summary>A triangle; when it was halved, the middle of its edge AB and the place of its two halves in the list.</summary>
    private record struct Part(int A, int B, int C, float Limit, int Middle = -1, int Halves = -1);

    private readonly List<Part> _parts = [];
    private readonly Dictionary<(int, int), int> _middles = [];
    private int _whole;

    public List<Vertex> Corners { get; } = [];

    /// <summary>Adds a triangle of corners that are there already; no edge of it will stay longer than the limit.</summary>
    public void Add(int a, int b, int c, float limit) => _parts.Add(new Part(a, b, c, limit));

    public void Split()
    {
        _whole = _parts.Count;
        // Halves are added behind, so this goes over them too.
        for (int i = 0; i < _parts.Count; i++) Halve(i);
    }

    /// <summary>The triangles that remain when halves are kept only where a middle differs visibly from the mean of its ends.</summary>
    public List<int> Merge(uint[] colours, int tolerance)
    {
        var kept = new bool[Corners.Count];
        foreach (var ((a, b), middle) in _middles) kept[middle] = Differs(colours[a], colours[b], colours[middle], tolerance);

        // A kept middle needs all the halvings above it, and those belong to the neighbours too: repeat until nothing changes.
        for (bool changed = true; changed;)
        {
            changed = false;
            for (int i = _parts.Count - 1; i >= 0; i--)
            {
                var part = _parts[i];
                if (part.Middle < 0 || kept[part.Middle] || !IsKept(part.Halves) && !IsKept(part.Halves + 1)) continue;
                kept[part.Middle] = changed = true;
            }
        }

        var triangles = new List<int>();
        for (int i = 0; i < _whole; i++) Emit(i);
        return triangles;

        bool IsKept(int number) => _parts[number].Middle >= 0 && kept[_parts[number].Middle];

        void Emit(int number)
        {
            var part = _parts[number];
            if (IsKept(number))
            {
                Emit(part.Halves);
                Emit(part.Halves + 1);
            }
            else
            {
                triangles.Add(part.A);
                triangles.Add(part.B);
                triangles.Add(part.C);
            }
        }
    }

    private void Halve(int number)
    {
        // Halving the longest edge keeps the parts well shaped.
        var (a, b, c, limit, _, _) = _parts[number];
        float ab = Length(a, b), bc = Length(b, c), ca = Length(c, a);
        if (MathF.Max(ab, MathF.Max(bc, ca)) <= limit * limit) return;
        if (bc >= ab && bc >= ca) (a, b, c) = (b, c, a);
        else if (ca >= ab) (a, b, c) = (c, a, b);

        int middle = Middle(a, b);
        _parts[number] = new Part(a, b, c, limit, middle, _parts.Count);
        _parts.Add(new Part(a, middle, c, limit));
        _parts.Add(new Part(middle, b, c, limit));
    }

    /// <summary>Neighbours find the same middle.</summary>
    private int Middle(int a, int b)
    {
        var edge = a < b ? (a, b) : (b, a);
        if (_middles.TryGetValue(edge, out int middle)) return middle;
        Vertex p = Corners[a], q = Corners[b];
        Corners.Add(new Vertex
        {
            Position = (p.Position + q.Position) / 2, Normal = Vector3.Normalize(p.Normal + q.Normal),
            Colour = (p.Colour + q.Colour) / 2, Glow = (p.Glow + q.Glow) / 2,
        });
        return _middles[edge] = Corners.Count - 1;
    }

    private float Length(int a, int b) => Vector3.DistanceSquared(Corners[a].Position, Corners[b].Position);

    private static bool Differs(uint a, uint b, uint middle, int tolerance)
    {
        for (int shift = 0; shift < 24; shift += 8)
        {
            int mean = (int)((a >> shift & 255) + (b >> shift & 255)) / 2;
            if (Math.Abs(mean - (int)(middle >> shift & 255)) > tolerance) return true;
        }
        return false;
    }
}
