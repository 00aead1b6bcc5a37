namespace Velmora.Game;

/// <summary>The investor has come, and the player accepts the offer with a coupon instead of an advert.</summary>
internal sealed class InvestorsAndTicketsTutorialStep : StepBase
{
    private const int Tickets = 3;

    [Inject] private IBrigadesController _fieldsInfo = null!;
    [Inject] private IAdSkipTickets _ticketsController = null!;
    [Inject] private IInvestor _investor = null!;
    [Inject] private IInvestorPanelButton _button = null!;
    [Inject] private IInvestorPanelShow _offer = null!;
    [Inject] private IAnalyticsController _analyticsController = null!;
    [Inject] private InvestorPanelView _window = null!;
    [Inject] private SideOffersPanel _sideOffers = null!;
    [Inject] private RewardEffectContainer _rewardEffects = null!;

    public override TutorialStep StepType => TutorialStep.InvestorAndAdTickets;

    public override bool CanStart => _fieldsInfo.WateringManBrigades.Count > 0 && _investor.IsInteractable;

    protected override bool IsNeedless => !AdController.AdsEnabled;

    protected override void OnStepStarted()
    {
        Tutorial.SetStepCompletedFlag(StepType, track: true);
        _ticketsController.AddTickets(Tickets);
        _analyticsController.OnCouponGet("free", "start game", Tickets);
    }

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        WaitUntil(() => _investor.IsInteractable),
        Do(() => _button.SetActive(true)),
        .. Talk(15),
        ClickOn(() => _sideOffers.GetEntry(SideOfferType.Investor).Button.Rect),
        Do(_offer.ShowOffer),
        ClickOn(() => _window.AcceptButtonRect),
        Do(_window.CallAccept),
        Do(() => _button.SetActive(false)),
        WaitUntil(() => !_rewardEffects.Showing),
        .. Talk(16),
    ];
}
