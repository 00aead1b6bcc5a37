using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A round button whose ring shows how much of its time is left.</summary>
public sealed class Booster : Component, IHudPart
{
    [field: SceneData] public Button Button { get; internal init; } = null!;
    [field: SceneData] public TextLabel Caption { get; internal init; } = null!;

    [field: SceneData] internal Image Ring { get; init; } = null!;
    [field: SceneData] internal Image End { get; init; } = null!;

    /// <param name="left">The share of its time that is left.</param>
    public void ShowTime(float left)
    {
        Ring.Fill = left;
        End.Turned(left * 360);
    }
}
