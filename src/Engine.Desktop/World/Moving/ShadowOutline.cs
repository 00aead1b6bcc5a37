using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Finds the smallest rectangle, turned as need be, around the part of a shadow map that can be seen.</summary>
internal static class ShadowOutline
{
    /// <summary>Ground with this much of its light, or more, counts as lit.</summary>
    public const byte Lit = 243;

    private const int Size = LitModel.ShadowSize, Turns = 12;

    /// <summary>Its four corners in a circle, x and z as seen from the model's foot; none for a model that throws no shadow.</summary>
    public static Vector2[] Of(byte[] shadow, in Box ground)
    {
        var edge = Edge(shadow, ground);
        if (edge.Count == 0) return [];
        return Enumerable.Range(0, Turns).Select(turn => Around(edge, turn * MathF.PI / 2 / Turns))
            .MinBy(static corners => Vector2.Distance(corners[0], corners[1]) * Vector2.Distance(corners[1], corners[2]))!;
    }

    /// <summary>The lit texels next to the first and the last dark one of each row.</summary>
    private static List<Vector2> Edge(byte[] shadow, in Box ground)
    {
        var edge = new List<Vector2>();
        Vector2 low = new(ground.Low.X, ground.Low.Z), texel = new Vector2(ground.Size.X, ground.Size.Z) / (Size - 1);
        for (int row = 0; row < Size; row++)
        {
            var line = shadow.AsSpan(row * Size, Size);
            int first = line.IndexOfAnyExceptInRange(Lit, byte.MaxValue), last = line.LastIndexOfAnyExceptInRange(Lit, byte.MaxValue);
            if (first < 0) continue;
            foreach (int beside in (ReadOnlySpan<int>)[row - 1, row + 1])
                edge.AddRange(low + texel * new Vector2(first - 1, beside), low + texel * new Vector2(last + 1, beside));
        }
        return edge;
    }

    private static Vector2[] Around(List<Vector2> points, float angle)
    {
        Matrix3x2 there = Matrix3x2.CreateRotation(angle), back = Matrix3x2.CreateRotation(-angle);
        Vector2 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var point in points)
        {
            var turned = Vector2.Transform(point, there);
            (low, high) = (Vector2.Min(low, turned), Vector2.Max(high, turned));
        }
        Vector2[] corners = [low, low with { X = high.X }, high, high with { X = low.X }];
        return [.. corners.Select(corner => Vector2.Transform(corner, back))];
    }
}
