using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lies beside others on the location, and comes before them while its bubble is open.</summary>
public interface IHudPart;

/// <summary>Some of them that lie beside others together.</summary>
public sealed class HudGroup : Component, IHudPart;

/// <summary>A button on the location with an icon and a few words.</summary>
public sealed class HudTile : Component, IHudPart
{
    /// <summary>Width and height of those at the sides.</summary>
    public const float Size = 136;

    [field: SceneData] public Button Button { get; internal init; } = null!;
    [field: SceneData] public Image Icon { get; internal init; } = null!;
    [field: SceneData] public TextLabel Caption { get; internal init; } = null!;

    /// <summary>What sinks when the button is pressed, for further parts.</summary>
    [field: SceneData] public Area Face { get; internal init; } = null!;

    /// <summary>A thin bar between its icon and its words.</summary>
    public Bar AddBar(Tint tint) => Face.Bar(tint: tint, height: 22).Across(Gap.Small, 28, Gap.Small, from: Corner.Bottom);
}
