/*
 * Gives other code the icon, amount and plus button of a balance; the references are set only at
 * initialisation.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows a balance on the location.</summary>
public sealed class Pill : Component
{
    [field: SceneData] public Image Icon { get; internal init; } = null!;
    [field: SceneData] public TextLabel Amount { get; internal init; } = null!;
    [field: SceneData] public Button Plus { get; internal init; } = null!;
}
