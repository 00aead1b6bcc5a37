using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The place of an oven, a slicer or a temperer in the town.</summary>
public sealed class ManufacturerView : Component
{
    /// <summary>Its line, from 0.</summary>
    [field: SceneData] public int Id { get; init; }

    [field: SceneData] public ManufacturingType ManufacturingType { get; init; }
}
