/*
 * Builds boxes with rounded edges and solids pushed out of an outline, as triangles appended to
 * the lists all of Clay shares. Each shape notes the vertex and corner counts first, adds its
 * polygons around its own origin, then hands both counts to Finish, which paints, turns and places
 * what came after them. Corners must run counter-clockwise seen from outside, because Face takes
 * its normal from that order. Widened moves outlines out or in, for Plate as well.
 */
using System.Numerics;

namespace Velmora.Art;

/// <summary>The solids with corners: boxes and whatever is pushed out of an outline.</summary>
public sealed partial class Clay
{
    /// <summary>A box standing on a point; the light runs smoothly over its edges, so they look round.</summary>
    public Clay Box(double length, double height, double width, Paint paint, Point at = default, double edge = -1, Point turn = default)
    {
        int vertex = _vertices.Count, corner = _corners.Count;
        var half = new Vector3((float)length, (float)height, (float)width) / 2;
        // The radius stays below the least half size, so inner stays positive and the faces cannot
        // turn inside out. A box of 2 by 1 by 1 has a least half of .5, hence a radius of .14 and
        // one step per edge.
        float least = MathF.Min(half.X, MathF.Min(half.Y, half.Z)), radius = MathF.Min(edge < 0 ? least * .28f : (float)edge, least * .98f);
        var inner = half - new Vector3(radius);
        int steps = radius switch { 0 => 0, < .15f => 1, _ => 2 };

        // Directions on the arc from one axis to another, and points of the box in such a direction.
        Vector3 Between(Vector3 a, Vector3 b, int step) => Vector3.Normalize(a * (steps - step) + b * step);
        (Vector3, Vector3) On(Vector3 side, Vector3 direction) => (inner * side + direction * radius, direction);

        for (int axis = 0; axis < 3; axis++)
            foreach (int sign in Sides)
            {
                int u = (axis + 1) % 3, v = (axis + 2) % 3;
                // nv carries the sign, so nu × nv equals own on both sides of the box and the four
                // corners keep their order seen from outside.
                Vector3 own = Axis(axis, sign), nu = Axis(u, 1), nv = Axis(v, sign);
                Smooth(On(own - nu - nv, own), On(own + nu - nv, own), On(own + nu + nv, own), On(own - nu + nv, own));
                foreach (int other in Sides)
                    for (int i = 0; i < steps; i++)
                    {
                        // The edge along this axis between two neighbouring faces.
                        Vector3 a = Axis(u, sign), b = Axis(v, other), up = Axis(axis, sign * other);
                        Vector3 from = Between(a, b, i), to = Between(a, b, i + 1);
                        // The strip starts with normal a and ends with normal b, those of the two
                        // faces it joins, so the light shows no crease. up is a × b, which keeps
                        // the winding outward.
                        Smooth(On(a + b - up, from), On(a + b - up, to), On(a + b + up, to), On(a + b + up, from));
                    }
            }
        for (int i = 0; i < 8 && steps > 0; i++)
        {
            Vector3 a = Axis(0, (i & 1) * 2 - 1), b = Axis(1, (i & 2) - 1), c = Axis(2, (i & 4) / 2 - 1), side = a + b + c;
            // An odd number of negative signs mirrors the corner, and swapping b and c turns its
            // triangles outward again.
            if (side.X * side.Y * side.Z < 0) (b, c) = (c, b);
            (Vector3, Vector3) P(int toB, int toC) => On(side, Vector3.Normalize(a * (steps - toB - toC) + b * toB + c * toC));
            for (int j = 0; j < steps; j++)
                for (int k = 0; j + k < steps; k++)
                {
                    Smooth(P(j, k), P(j + 1, k), P(j, k + 1));
                    // Fills the gap between neighbouring triangles; two steps give four triangles
                    // per corner.
                    if (j + k < steps - 1) Smooth(P(j + 1, k), P(j + 1, k + 1), P(j, k + 1));
                }
        }
        // Built around its middle, the box is lifted by half its height to stand on the point, but
        // still turns about its middle.
        return Finish(vertex, corner, paint, at with { Y = at.Y + height / 2 }, turn);
    }

    /// <summary>Pushes a convex outline (forward and up, counter-clockwise) sideways by a width, centred, with cut edges at both ends.</summary>
    public Clay Extrude(IReadOnlyList<(double X, double Y)> outline, double width, double edge, Paint paint, Point at, Point turn = default)
    {
        int vertex = _vertices.Count, corner = _corners.Count, count = outline.Count;
        float end = (float)width / 2, bevel = (float)edge;
        var inner = outline.Select(p => new Vector2((float)p.X, (float)p.Y)).ToArray();
        // The given outline is that of the end faces. The middle stands out by the edge, and the
        // whole measures width + 2 * edge: 1 with an edge of .1 gives 1.2.
        var outer = Widened(inner, bevel);
        Vector3 P(Vector2[] ring, int i, float z) => new(ring[i % count], z);
        var front = new Vector3[count];
        var back = new Vector3[count];
        for (int i = 0; i < count; i++)
        {
            Face(P(outer, i, end), P(outer, i, -end), P(outer, i + 1, -end), P(outer, i + 1, end));
            // With an edge of 0 both rings coincide, and Face drops these empty quads.
            Face(P(inner, i, end + bevel), P(outer, i, end), P(outer, i + 1, end), P(inner, i + 1, end + bevel));
            Face(P(outer, i, -end), P(inner, i, -end - bevel), P(inner, i + 1, -end - bevel), P(outer, i + 1, -end));
            front[i] = P(inner, i, end + bevel);
            // Walked backwards so that this end faces the other way: four points go 3, 2, 1, 0.
            back[i] = P(inner, count - 1 - i, -end - bevel);
        }
        Face(front);
        Face(back);
        return Finish(vertex, corner, paint.Shade is null ? paint.Shaded(.86) : paint, at, turn);
    }

    private static readonly int[] Sides = [-1, 1];

    private static Vector3 Axis(int axis, int sign)
    {
        var direction = Vector3.Zero;
        direction[axis] = sign;
        return direction;
    }

    private static Vector2[] Widened(Vector2[] outline, float by)
    {
        var wider = new Vector2[outline.Length];
        for (int i = 0; i < outline.Length; i++)
        {
            Vector2 before = Vector2.Normalize(outline[i] - outline[(i + outline.Length - 1) % outline.Length]);
            Vector2 after = Vector2.Normalize(outline[(i + 1) % outline.Length] - outline[i]);
            Vector2 a = new(before.Y, -before.X), b = new(after.Y, -after.X);
            // a and b are the outward normals of the two edges in a counter-clockwise outline. The
            // divisor moves each edge by exactly the given distance: a square's corner (1, 1)
            // widened by .1 lands on (1.1, 1.1). A negative distance shrinks; neighbouring points
            // must differ.
            wider[i] = outline[i] + (a + b) * by / (1 + Vector2.Dot(a, b));
        }
        return wider;
    }
}
