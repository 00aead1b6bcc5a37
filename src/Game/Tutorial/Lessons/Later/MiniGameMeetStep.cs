namespace Velmora.Game;

/// <summary>The player has a first ticket, and the tutor leads to the chest and starts a game.</summary>
internal sealed class MiniGameMeetStep : StepBase
{
    [Inject] private IMiniGameTicketsCurrency _tickets = null!;
    [Inject] private IMiniGameController _miniGameController = null!;
    [Inject] private CurrencyPanelView _currencyView = null!;

    public override TutorialStep StepType => TutorialStep.MiniGameMeetStep;

    public override bool CanStart => Button is not null && _tickets.MiniGameTicketsBalance > 0 && _miniGameController.SessionCount == 0;

    /// <summary>Only there when the game is switched on and the tier is high enough.</summary>
    private static ActivateMiniGameButton? Button => ViewHolder.GetView<ActivateMiniGameButton>();

    protected override void OnStepStarted()
    {
        Tutorial.SetStepCompletedFlag(StepType, track: true);
        if (Button is null) return;
        Button.SetVisible(true);
        _currencyView.SetActiveMiniGameTicketsButton(true);
    }

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        .. Talk(83, 84),
        ClickOn(static () => Button?.Rect),
        Do(_miniGameController.OpenMiniGame),
        Do(() => Tutorial.TutorialCharacterOverlapCanvas(true)),
        .. Talk(85),
        ClickOn(static () => ViewHolder.GetView<MiniGameUILayout>()?.StartSimpleGameButton),
        Do(_miniGameController.StartSimpleGame),
        .. Talk(86, 87),
    ];
}
