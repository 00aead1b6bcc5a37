using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Points the hand at a widget, and waits for a click on it. When the widget does not show, the lesson goes on without the click.</summary>
/// <param name="target">Asked for in every frame until there is one.</param>
public abstract class HandCommand(Action executeCallback, TutorialIndicatorsView indicators, Func<UiRect?> target) : CommandBase(executeCallback)
{
    /// <summary>Seconds that a widget may be missing.</summary>
    private const float Patience = 2;

    private float _missed;

    public override void Execute()
    {
        _missed = 0;
        indicators.ShowTutorialHand(target);
    }

    public override void Proceed() => Finish();

    public override void Tick()
    {
        _missed = indicators.Target is null ? _missed + Clock.Delta : 0;
        if (_missed <= Patience) return;
        Journal.Warning($"A lesson goes on without the widget that its {GetType().Name} points at.");
        Finish();
    }

    public override void Release() => indicators.HideTutorialHand();

    protected virtual void Finish()
    {
        indicators.HideTutorialHand();
        Complete();
    }
}
