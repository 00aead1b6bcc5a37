namespace Velmora.Game;

/// <summary>Keeps a window open or closed, as it is, or frees it again. No lock outlasts its lesson.</summary>
public sealed class SetWindowLockedStateCommand(Action executeCallback, PanelBase panel, bool state) : CommandBase(executeCallback)
{
    private bool _hasLocked;

    public override void Execute()
    {
        _hasLocked = state;
        Lock(state);
        Complete();
    }

    public override void Release()
    {
        if (_hasLocked) Lock(false);
        _hasLocked = false;
    }

    private void Lock(bool value)
    {
        panel.ForbidOpen(value);
        panel.KeepOpen(value);
    }
}
