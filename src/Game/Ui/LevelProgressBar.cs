/*
 * Builds a blue bar with a bonus text and a right-aligned maximum in the same area, and fills them
 * through overloads that each hand the shorter part on to the next.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows how far something is from its next level, and what that level brings.</summary>
public sealed class LevelProgressBar : ProgressBar, ILayout
{
    [SceneData] private TextLabel _maxText = null!, _bonusText = null!;

    public void Build(Area area)
    {
        Bar = area.Bar(tint: Tint.Blue).Inset();
        Bar.Label.Align = TextAlign.Left;
        _bonusText = area.Text("bar", "", Bar.Label.Size).Inset();
        _maxText = area.Text("bar", "", Bar.Label.Size, TextAlign.Right).Inset(right: 24);
    }

    public void SetMaxTextState(bool state) => _maxText.SetActiveOptimize(state);

    /// <summary>
    /// Leaves the bonus text as it was; pass an empty bonus to the longer overload to clear it.
    /// </summary>
    public void SetValueText(string value, string max)
    {
        SetValueText(value);
        _maxText.Text = max;
    }

    public void SetValueText(string value, string max, string bonus)
    {
        SetValueText(value, max);
        _bonusText.Text = bonus;
    }
}
