using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows the four steps of the week's offer side by side, under a rail that fills as they are taken.</summary>
[Window]
public sealed partial class WeekOfferPopup : TimedOfferWindow
{
    /// <inheritdoc cref="StepButtons.Taken"/>
    public Listeners<int> StepTaken { get; } = new();

    /// <param name="lastClaimed">The number of the last step that was taken.</param>
    public void Show(IReadOnlyList<OfferStep> steps, int lastClaimed)
    {
        int taken = steps.Count(step => step.Number <= lastClaimed);
        _rail.Show(taken >= steps.Count - 1 ? 1 : (taken + .5f) / _items.Length);
        for (int i = 0; i < _items.Length; i++)
        {
            var state = i < taken ? StepState.Done : i == taken ? StepState.Current : StepState.Ahead;
            _discs[i].Show(i + 1, state);
            _items[i].Object.SetActive(i < steps.Count);
            if (i < steps.Count) _items[i].Show(steps[i], state);
        }
    }
}
