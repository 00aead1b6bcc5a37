using System.Numerics;

namespace Velmora.Game;

/// <summary>The player buys the first oven: when he can pay for it, or has put enough into the tank to be given the rest.</summary>
internal sealed class BuyOvenTutorialStep : StepBase
{
    private const int RequiredLevel = 25;

    /// <summary>Seconds in which nothing leads away from the new oven.</summary>
    private const float TimeToLook = 3;

    [Inject] private ISyrupTanksController _tanks = null!;
    [Inject] private IOven _ovenController = null!;
    [Inject] private ISoftCurrency _softCurrency = null!;
    [Inject] private IInitCurrency _initCurrency = null!;
    [Inject] private EquipmentWindow _window = null!;
    [Inject] private ActivateProductionWindowButton _button = null!;

    public override TutorialStep StepType => TutorialStep.BuyOven;

    public override bool CanStart => _softCurrency.SoftCurrBalance >= Price || _tanks.GetSyrupTank(0)!.Level >= RequiredLevel;

    public override bool IsNeedless => _ovenController.Manufacturer(0) is not null;

    private double Price => _ovenController.PurchasePrice(0);

    /// <summary>Also whoever begins anew with less than he had can pay.</summary>
    protected override void OnHeard() => _initCurrency.InitForTutorial(Price);

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        .. Talk(18, 19),
        OpenWith(_button, _window, shortcut: (IsAtPlace, BuyInPlace)),
        Lock(_window),
        ClickOn(() => _window.FirstOven.BuyButton.Rect),
        Unlock(_window),
        Do(Buy),
        WaitUntil(static () => true, delay: TimeToLook),
    ];

    /// <summary>On the place of the oven, or on the price that hangs over it.</summary>
    private static bool IsAtPlace(Vector2 point) =>
        BehindLesson.ThingAt(point)?.GetAbove<ManufacturerView>() is { ManufacturingType: ManufacturingType.Oven, Id: 0 };

    private void Buy() => _ovenController.PurchaseManufacturer(0, isFromEquipmentWindow: true);

    private void BuyInPlace()
    {
        Buy();
        if (IsNeedless) SkipToLast();
    }
}
