namespace Velmora.Game;

/// <summary>The lower part of the HUD, which goes while a window is open: the next task, and the ways to everything the player runs.</summary>
public sealed partial class BottomPanelHolder : ActivateButtonsHolder
{
    private TasksWindowView _tasks = null!;

    public override void Initialize()
    {
        base.Initialize();
        _tasks.Initialize();
    }
}
