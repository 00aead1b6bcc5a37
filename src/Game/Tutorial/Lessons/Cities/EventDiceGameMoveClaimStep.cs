/*
 * Runs one chain of commands from the shop's free offer to the first roll. A click only moves the
 * chain on, and the command after it acts, as TakeDice and MakeMove do.
 */
namespace Velmora.Game;

/// <summary>The player takes the free dice from the shop, and rolls them for the first time.</summary>
internal sealed class EventDiceGameMoveClaimStep(CityEventType city) : StepBase
{
    [Inject] private IShopController _shopController = null!;
    [Inject] private IDiceGame _diceGame = null!;
    [Inject] private ShopWindow _shop = null!;
    [Inject] private ActivateShopWindowButton _shopButton = null!;
    [Inject] private ActivateDiceGameButton _diceButton = null!;

    private readonly CityLessons _lessons = CityLessons.Of(city);

    public override TutorialStep StepType => _lessons.DiceMove;

    public override bool CanStart => Tutorial.IsTutorialStepCompleted(_lessons.Start) && !_shopController.IsFreeLootboxClaimed;

    /// <summary>
    /// Set at the start, not the end, because the step gives dice: broken off halfway, it does not
    /// run again.
    /// </summary>
    protected override void OnStepStarted() => Tutorial.SetStepCompletedFlag(StepType, track: true);

    /// <summary>
    /// The shop stays locked through the scroll and the click, and is unlocked before TakeDice
    /// closes it.
    /// </summary>
    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        .. Talk(_lessons.DiceLine),
        OpenWith(_shopButton, _shop, () => _shop.SmoothScrollTo(_shop.DiceGameMovesContent)),
        Lock(_shop),
        WaitUntil(() => !_shop.IsScrolling),
        ClickOn(() => _shopController.GetDiceGameMovePackOffer(city)?.FreeButton?.Rect),
        Unlock(_shop),
        Watch(TakeDice),
        ClickOn(() => _diceButton.Rect),
        Do(_diceGame.ShowGame),
        ClickOn(static () => ViewHolder.GetView<DiceGameUILayout>()?.RollButtonRect),
        Do(_diceGame.MakeMove),
    ];

    private void TakeDice()
    {
        // For Space this is "Cubes.Space": the enum member's name is part of the product id.
        _shopController.OnProductPurchase($"Cubes.{city}");
        _shop.CloseQuiet();
    }
}
