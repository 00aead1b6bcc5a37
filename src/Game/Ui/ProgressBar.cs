using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows how much of something is there.</summary>
public sealed class ProgressBar : Component
{
    [field: SceneData] public Bar Bar { get; init; } = null!;

    public void SetBar(double curr, double max)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(max);
        Bar.Show(max > 0 ? (float)(Math.Clamp(curr, 0, max) / max) : 0);
    }

    public void SetValueText(string text) => Bar.Label.Text = text;
}
