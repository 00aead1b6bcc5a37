using System.Numerics;

namespace Velmora.Game;

/// <summary>A way as it is driven: points where the road bends, with its direction there and the length up to there.</summary>
/// <param name="Indexes">The places it leads over.</param>
public sealed record CalculatedWaypoints(
    IReadOnlyList<Vector3> Positions, IReadOnlyList<Vector3> Tangents, IReadOnlyList<float> CumulativeLength, IReadOnlyList<int> Indexes);
