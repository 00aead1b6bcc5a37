using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A card with a face, a name and a level, framed by its rarity.</summary>
public sealed class PortraitCard : Component
{
    [field: SceneData] public Image Portrait { get; internal init; } = null!;
    [field: SceneData] public TextLabel Name { get; internal init; } = null!;

    /// <summary>Hidden while it has no text.</summary>
    [field: SceneData] public Sign Level { get; internal init; } = null!;
}
