using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lets a button be heard. Those that decide for themselves which clicks count, or that close windows, have their own sounds.</summary>
internal sealed class ClickSound : Component
{
    protected override void OnCreate() => Get<Button>()!.Clicked.Add(() =>
    {
        if (Get<BaseButton>() is null && Get<WindowCloser>() is null) AudioController.CallTrigger(AudioController.AnyButtonClickTrigger);
    });
}
