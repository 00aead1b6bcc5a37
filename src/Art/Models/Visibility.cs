/*
 * Leaves out the triangles of a model that would be drawn for nothing. Triangles first boxes every
 * solid, then notes for each one the convex solids whose boxes overlap it, and tests its triangles
 * against those alone. The exact test uses the planes of a solid's faces, which are worked out on
 * first need and kept. So the lists must be complete when the object is made and stay unchanged
 * while it is used.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>The triangles of one piece of a model. A convex one is closed, so it hides whatever lies inside it.</summary>
internal readonly record struct Solid(int First, int Count, bool Convex);

/// <summary>Finds the triangles of a model that anybody can see: not those inside another piece, nor those that face the ground.</summary>
internal sealed class Visibility(List<Solid> solids, List<Vertex> vertices, List<int> corners)
{
    /// <summary>Slope from which a face looks so far down that no camera sees it.</summary>
    private const float Underside = -.94f;

    /// <summary>
    /// How deep a corner must lie behind every wall to count as inside. A corner only .001 deep is
    /// kept, so faces flush with another piece do not vanish.
    /// </summary>
    private const float Skin = .002f;

    private readonly (Vector3 Low, Vector3 High)[] _boxes = new (Vector3, Vector3)[solids.Count];
    private readonly Plane[]?[] _walls = new Plane[]?[solids.Count];

    /// <summary>
    /// Runs lazily: nothing is computed until the result is enumerated. It yields indices of
    /// vertices, not positions in the corner list.
    /// </summary>
    public IEnumerable<(int A, int B, int C)> Triangles(bool underside)
    {
        for (int s = 0; s < solids.Count; s++) _boxes[s] = BoxOf(solids[s]);
        var around = new List<int>();
        for (int s = 0; s < solids.Count; s++)
        {
            around.Clear();
            for (int other = 0; other < solids.Count; other++)
                if (other != s && solids[other].Convex && Meet(_boxes[s], _boxes[other])) around.Add(other);
            for (int i = solids[s].First; i < solids[s].First + solids[s].Count; i += 3)
                if ((underside || !FacesDown(i)) && !IsInside(around, i)) yield return (corners[i], corners[i + 1], corners[i + 2]);
        }
    }

    private Vector3 At(int corner) => vertices[corners[corner]].Position;

    private (Vector3, Vector3) BoxOf(Solid solid)
    {
        // A solid without corners keeps this inverted box, which meets no other.
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        for (int i = solid.First; i < solid.First + solid.Count; i++) (low, high) = (Vector3.Min(low, At(i)), Vector3.Max(high, At(i)));
        return (low, high);
    }

    private static bool Meet((Vector3 Low, Vector3 High) one, (Vector3 Low, Vector3 High) other)
    {
        // Boxes that merely touch have a depth of 0 and do not meet.
        var depth = Vector3.Min(one.High, other.High) - Vector3.Max(one.Low, other.Low);
        return depth.X > 0 && depth.Y > 0 && depth.Z > 0;
    }

    /// <summary>
    /// True within about 20 degrees of straight down. It relies on corners being wound so that the
    /// normal points outwards.
    /// </summary>
    private bool FacesDown(int triangle) =>
        Vector3.Normalize(Vector3.Cross(At(triangle + 1) - At(triangle), At(triangle + 2) - At(triangle))).Y < Underside;

    private bool IsInside(List<int> around, int triangle)
    {
        // One solid must hold all three corners; being convex, it then holds the whole triangle. A
        // triangle covered only by two solids together is kept.
        foreach (int solid in around)
            if (Holds(solid, triangle) && Holds(solid, triangle + 1) && Holds(solid, triangle + 2)) return true;
        return false;
    }

    private bool Holds(int solid, int corner)
    {
        var point = At(corner);
        var (low, high) = _boxes[solid];
        // The cheap box test comes first and often spares building the walls.
        if (point.X < low.X || point.Y < low.Y || point.Z < low.Z || point.X > high.X || point.Y > high.Y || point.Z > high.Z) return false;
        foreach (var wall in _walls[solid] ??= WallsOf(solids[solid]))
            if (Plane.DotCoordinate(wall, point) > -Skin) return false;
        return true;
    }

    private Plane[] WallsOf(Solid solid)
    {
        var found = new List<Plane>();
        for (int i = solid.First; i < solid.First + solid.Count; i += 3)
        {
            var wall = Plane.CreateFromVertices(At(i), At(i + 1), At(i + 2));
            // Neighbouring triangles of one flat face share a normal, and in a convex solid that
            // means the same plane, so one wall is enough.
            if (found.Count == 0 || Vector3.Dot(wall.Normal, found[^1].Normal) < .9999f) found.Add(wall);
        }
        return [.. found];
    }
}
