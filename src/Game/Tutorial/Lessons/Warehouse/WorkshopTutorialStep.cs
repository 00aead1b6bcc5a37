/*
 * Has the player accept the workshop's delivery in the warehouse window and then wake the loader
 * that carries it, after putting that loader to sleep itself.
 */
namespace Velmora.Game;

/// <summary>The workshop's building site asks for panels: the player accepts the delivery, and wakes the loader for it.</summary>
internal sealed class WorkshopTutorialStep : WarehouseStepBase
{
    /// <summary>In this tier the lesson does not wait for the second oven.</summary>
    private const int LatestTier = 3;

    [Inject] private IPrestige _prestige = null!;
    [Inject] private IOrders _orderController = null!;
    [Inject] private IOven _ovenController = null!;
    [Inject] private IWorkshopLoader _loader = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private ActivateWorkshopButton _activateWorkshopButton = null!;

    public override TutorialStep StepType => TutorialStep.Workshop;

    /// <summary>
    /// In tier 3 the generated order is enough. In tier 2, for example, manufacturer 1 must exist
    /// too, and the tier must have reached Stage1PrestigeRequirement.
    /// </summary>
    public override bool CanStart => _orderController.IsWorkshopOrderGenerated && (HasSecondOven || _prestige.CurrentTier == LatestTier);

    private bool HasSecondOven =>
        _ovenController.Manufacturer(1) is not null && _prestige.CurrentTier >= Tutorial.GameData.Basic.WorkshopUnlockData.Stage1PrestigeRequirement;

    protected override void OnStepStarted()
    {
        _activateWorkshopButton.SetInteractable(true);
        // This also runs when the lesson begins anew after a restart, so a loader that is already
        // there must not be joined by another. With none, one is added before the commands need a
        // sleeper to show.
        if (_loader.Count > 0) return;
        _workshop.NotifyManufacturerBuilt();
        _loader.AddTransport(0);
    }

    /// <summary>
    /// The window is unlocked only to be closed after the order is taken, then locked again until
    /// the loader is awake.
    /// </summary>
    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        Lock(Window),
        Do(_loader.SendToSleep),
        LetWake(_loader, false),
        .. Talk(36, 37, 38),
        OpenWarehouse(),
        ClickOn(() => Window.WorkshopTutorialAcceptOrderButtonPosition),
        Do(Window.NewWorkshopOrder.TakeOrder),
        Unlock(Window),
        Close(Window),
        Lock(Window),
        LookAt(() => SleeperOf(_loader), seconds: .5f, Near),
        .. Talk(39),
        .. TapToWake(_loader),
        Zoom(Usual, seconds: .5f),
        Unlock(Window),
    ];
}
