using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>A corner that carries nothing but its place.</summary>
internal readonly record struct PlainCorner(Vector2 Place)
{
    public static void AddBox(QuadBuffer<PlainCorner> to, Vector2 low, Vector2 high) =>
        to.Add(new(low), new(low with { X = high.X }), new(high), new(high with { X = low.X }));
}
