using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows how far something is from its next level, and what that level brings.</summary>
public sealed class LevelProgressBar : ProgressBar
{
    [field: SceneData] internal TextLabel MaxText { get; init; } = null!;
    [field: SceneData] internal TextLabel BonusText { get; init; } = null!;

    public void SetMaxTextState(bool state) => MaxText.SetActiveOptimize(state);

    public void SetValueText(string value, string max)
    {
        SetValueText(value);
        MaxText.Text = max;
    }

    public void SetValueText(string value, string max, string bonus)
    {
        SetValueText(value, max);
        BonusText.Text = bonus;
    }
}
