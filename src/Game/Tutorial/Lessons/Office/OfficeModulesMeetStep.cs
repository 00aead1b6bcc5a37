namespace Velmora.Game;

/// <summary>After the first chest the player gets more tickets, and puts a module into the office.</summary>
internal sealed class OfficeModulesMeetStep : OfficeStepBase
{
    private const string Source = "tutor", Gift = "DjGarden";
    private const int Tickets = 3;

    [Inject] private IMiniGameController _miniGameController = null!;
    [Inject] private IMiniGameTicketsCurrency _miniGameTicketsCurrency = null!;
    [Inject] private IShopController _shopController = null!;
    [Inject] private RewardEffectContainer _rewardEffects = null!;

    public override TutorialStep StepType => TutorialStep.OfficeModulesMeetStep;

    public override bool CanStart => Tutorial.GameData.IsMiniGameInTest && Office.IsInit && _miniGameController.SessionCount > 0;

    protected override void OnStepStarted()
    {
        Tutorial.SetStepCompletedFlag(StepType, track: true);
        _miniGameTicketsCurrency.AddMiniGameTicketsCurrency(Source, Source, "", Tickets);
        _shopController.ShowPlayerOfficeLootboxes(true);
        Office.CollectPlayerOfficeModuleItem(Source, Gift, 1);
    }

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        .. Talk(91),
        Watch(() => _rewardEffects.EnableRewardEffect(Tickets, "MinigameTickets")),
        .. Talk(88),
        .. OpenModule(Gift),
        .. PressOnCard(() => ModuleWindow.EquipButtonRect, ModuleWindow.CallEquipButton),
    ];
}
