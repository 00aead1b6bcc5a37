using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A manager's face beside what the manager runs. A click opens the manager's window.</summary>
public sealed partial class TransportWindowManagerPanel : Component
{
    private IManager? _manager;
    private Cell _cell = null!;
    private Button _button = null!;

    public void Initialize(IManager manager)
    {
        _manager = manager;
        Refresh();
    }

    public void Refresh()
    {
        if (_manager is null) return;
        _button.Interactable = ManagerPanelsController.IsManagerTutorialCompleted;
        _cell.Icon.Sprite = Sprites.Get(_manager.IconID);
        _cell.Icon.SetGrayscale(_manager.Level == 0);
        _cell.Level.Say(_manager.Level == 0 ? default : Phrase.Of("lvl.managers", _manager.Level));
    }

    protected override void OnCreate() => _button.Clicked.Add(() => ManagerPanel.OpenWindowOf(_manager));
}
