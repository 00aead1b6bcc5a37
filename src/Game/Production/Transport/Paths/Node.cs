using System.Numerics;

namespace Velmora.Game;

/// <summary>A numbered place of a road, and the roads that meet there.</summary>
/// <param name="Rotation">How a vehicle faces that is put down there.</param>
public sealed record Node(int Index, Vector3 Position, Quaternion Rotation)
{
    /// <summary>Both ends of a road list each other.</summary>
    public List<int> NeighborIndexes { get; } = [];

    /// <summary>What each of these roads costs from here, in the same order; those past the end cost nothing.</summary>
    public List<float> Weights { get; } = [];

    /// <summary>How the roads to lower-numbered neighbours bend: a handle beside this place, and one beside the neighbour.</summary>
    public Dictionary<int, (Vector3 Here, Vector3 There)> ControlPoints { get; } = [];
}
