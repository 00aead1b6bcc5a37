using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Waits for a click on the button of a window, and opens the window even if lessons keep it closed.</summary>
/// <param name="customActivateAction">Opens it in another way than the usual one.</param>
public sealed class OpenWindowCommand(
    Action executeCallback, TutorialIndicatorsView indicators, Func<UiRect?> target, PanelBase panel, Action? customActivateAction)
    : HandCommand(executeCallback, indicators, target)
{
    protected override void Finish()
    {
        panel.ForbidOpen(false);
        (customActivateAction ?? panel.Activate)();
        base.Finish();
    }
}
