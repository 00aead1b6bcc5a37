namespace Velmora.Game;

/// <summary>The player is given a first card, and hires the manager of the tank with it.</summary>
internal sealed class ManagersTutorialStep : StepBase
{
    [Inject] private ICardInventory _cardInventory = null!;
    [Inject] private IManufacturerManagers _managers = null!;
    [Inject] private IManagerWindowTabActivator _tabs = null!;
    [Inject] private ManagersWindow _list = null!;
    [Inject] private ManagerWindow _window = null!;
    [Inject] private ActivateManagersWindowButton _button = null!;

    public override TutorialStep StepType => TutorialStep.Managers;

    public override bool CanStart => Tutorial.IsTutorialStepCompleted(TutorialStep.OrdersClaimReward);

    protected override void OnStepStarted()
    {
        _button.SetVisible(true);
        _cardInventory.CollectCards(ManagerIds.Tutorial, 1);
        Tutorial.SetStepCompletedFlag(StepType, track: true);
    }

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        Lock(_list),
        LookAt(() => Tutorial.Location.GetRecyclingTankView(0).Object, seconds: .25f, Near),
        Do(_list.InitForTutorial),
        .. Talk(21),
        Unlock(_list),
        OpenWith(_button, _list, () => _tabs.OpenManagersWindow(ManagersTab.Common, GameLocation.Factory)),
        Lock(_list),
        ClickOn(() => _list[ManagersTab.Common].FindItem(ManagerIds.Tutorial)?.HireButtonRect),
        Do(_managers.OpenTutorialManagerWindow),
        Lock(_window),
        ClickOn(() => _window.UpgradeButtonRect),
        Do(_managers.UpgradeTutorialManager),
        Do(_window.Refresh),
        Unlock(_window),
        Unlock(_list),
    ];
}
