namespace Velmora.Game;

/// <summary>Opens the lists of managers.</summary>
[Pending]
public sealed class ManagerPanelsController : IInit, IDatabaseUser, ITutorialControlled
{
    [Inject] private IManagerPointCurrency _managerPoints = null!;
    [Inject] private ActivateManagersWindowButton? _activateButton = null;
    [Inject] private ManagersWindow? _window = null;

    public void Init()
    {
        _activateButton?.SetButtonCallback(() => _window?.Activate());
        _managerPoints.AddManagerCurrencyListener(balance => _window?.SetManagerPoints(Utils.ShortStringRound(balance)));
    }

    public void AcquireDatabase(IDataBase db) { }
}
