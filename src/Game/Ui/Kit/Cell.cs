using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A small square thing of a collection, framed by its rarity.</summary>
public sealed class Cell : Component
{
    [field: SceneData] public Image Icon { get; internal init; } = null!;

    /// <summary>Hidden while it has no text.</summary>
    [field: SceneData] public Sign Level { get; internal init; } = null!;

    public bool Chosen { get => Ring.Object.ActiveSelf; set => Ring.Object.SetActive(value); }

    [field: SceneData] internal Area Ring { get; init; } = null!;
}
