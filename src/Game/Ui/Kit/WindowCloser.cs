using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Closes the window that its button lies in.</summary>
internal sealed class WindowCloser : Component
{
    protected override void OnCreate() => Get<Button>()!.Clicked.Add(() => Object.GetAbove<PanelBase>()?.Close());
}
