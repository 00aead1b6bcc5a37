using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The place of a syrup tank in the town.</summary>
public sealed class RecyclingTankView : Component
{
    /// <summary>From 0.</summary>
    [field: SceneData] public int Id { get; init; }
}
