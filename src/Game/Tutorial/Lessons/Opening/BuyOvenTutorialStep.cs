namespace Velmora.Game;

/// <summary>The player buys the first oven, once the money is there, or enough in the tank to be given the rest.</summary>
internal sealed class BuyOvenTutorialStep : StepBase
{
    private const int RequiredLevel = 25;

    [Inject] private ISyrupTanksController _tanks = null!;
    [Inject] private IOven _ovenController = null!;
    [Inject] private ISoftCurrency _softCurrency = null!;
    [Inject] private IInitCurrency _initCurrency = null!;
    [Inject] private EquipmentWindow _window = null!;
    [Inject] private ActivateProductionWindowButton _button = null!;

    public override TutorialStep StepType => TutorialStep.BuyOven;

    public override bool CanStart => _softCurrency.SoftCurrBalance >= Price || _tanks.GetSyrupTank(0)!.Level >= RequiredLevel;

    protected override bool IsNeedless => _ovenController.Manufacturer(0) is not null;

    private double Price => _ovenController.PurchasePrice(0);

    /// <summary>Coins spent before a restart do not matter.</summary>
    protected override void OnStepStarted() => _initCurrency.InitForTutorial(Price);

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        .. Talk(18, 19),
        OpenWith(_button, _window),
        Lock(_window),
        ClickOn(() => _window.FirstOven.BuyButton.Rect),
        Unlock(_window),
        Do(() => _ovenController.PurchaseManufacturer(0, isFromEquipmentWindow: true)),
    ];
}
