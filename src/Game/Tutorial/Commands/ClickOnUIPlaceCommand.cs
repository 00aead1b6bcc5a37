using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Waits for a click on a widget. The widget itself does not hear of it: the next command does what the click means.</summary>
public class ClickOnUIPlaceCommand(Action executeCallback, TutorialIndicatorsView indicators, Func<UiRect?> target)
    : HandCommand(executeCallback, indicators, target)
{
    public override void Proceed()
    {
        OnClick();
        AudioController.CallTrigger(AudioController.AnyButtonClickTrigger);
    }

    protected virtual void OnClick() => Finish();
}

/// <summary>Keeps the hand on a widget, click after click, until something holds.</summary>
public sealed class ClickOnUIPlaceCommandUntil(
    Action executeCallback, TutorialIndicatorsView indicators, Func<UiRect?> target, Action onClick, Func<bool> continueCondition)
    : ClickOnUIPlaceCommand(executeCallback, indicators, target)
{
    public override void Tick()
    {
        if (continueCondition()) Finish();
        else base.Tick();
    }

    protected override void OnClick()
    {
        onClick();
        if (continueCondition()) Finish();
    }
}
