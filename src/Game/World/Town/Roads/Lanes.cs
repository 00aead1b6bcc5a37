using System.Numerics;

namespace Velmora.Game;

/// <summary>Where roads run on a plan, as straight pieces from node to node.</summary>
public sealed class Lanes(IEnumerable<RoadPath> roads)
{
    private readonly (Vector2 From, Vector2 To)[] _pieces =
    [
        .. roads.SelectMany(static road => road.Curves)
            .Select(static curve => (FactoryTown.ToPlan(curve.PointAt(0)), FactoryTown.ToPlan(curve.PointAt(1)))),
    ];

    /// <summary>The middle of some lane passes a place within a distance.</summary>
    public bool IsNear(Vector2 at, float distance) => Array.Exists(_pieces, piece => Distance(at, piece.From, piece.To) < distance);

    /// <summary>From a place to the nearest point of a straight piece.</summary>
    public static float Distance(Vector2 at, Vector2 from, Vector2 to)
    {
        var along = to - from;
        return Vector2.Distance(at, from + along * Math.Clamp(Vector2.Dot(at - from, along) / along.LengthSquared(), 0, 1));
    }
}
