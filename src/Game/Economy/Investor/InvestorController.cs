/*
 * Runs the investor's cycle: Tick counts down, Arrive starts his walk, OnArrived makes him
 * tappable, and Depart sends him off and sets the countdown again. Two flags hold the state: both
 * are false while he is away, _isArriving is true on his way, and IsInteractable is true while he
 * waits. The game data must be acquired before Init, which already reads the timer settings.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Brings a visitor with money every few minutes. While the greeting is open or the first lesson runs, his way takes longer.</summary>
public sealed class InvestorController : IInvestor, IInit, IGameDataConsumer, ITick, ITutorialControlled
{
    [Inject] private IInvestorPanelButton _panelButton = null!;
    [Inject] private IVipClub _vipClub = null!;
    [Inject] private IVipClubLimits _vipClubLimits = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private WelcomeDialogViewBase? _welcomeDialog = null;
    [Inject] private LocationView? _location = null;

    private BasicGameDataContainer _data = null!;
    private InvestorView? _view;

    /// <summary>Seconds until he comes.</summary>
    private float _countdown;
    private bool _isArriving;

    /// <summary>Writes into the debug menu.</summary>
    private Action<string>? _showTimer;

    /// <summary>Null without one.</summary>
    private TutorialStep? _lesson;

    public Type ContainerType => typeof(BasicGameDataContainer);

    public bool IsInteractable { get; private set; }

    /// <summary>
    /// The countdown pauses here and keeps its value. Of the lessons only HirePickers stops it;
    /// during others it may run out, and as Arrive then refuses, Tick tries again each time until
    /// the lesson ends.
    /// </summary>
    private bool CanTick => !_isArriving && !IsInteractable && _welcomeDialog is not { Activated: true } && _lesson != TutorialStep.HirePickers;

    public void AcquireGameData(IPartialGameDataContainer container) => _data = (BasicGameDataContainer)container;

    public void Init()
    {
        _cheats.RegisterTab(new CheatTab("Investor",
            new LabelCheatItem("Timer", show => _showTimer = show),
            new ButtonCheatItem("Arrive", Arrive, Colour.White),
            new ButtonCheatItem("Depart", () => Depart(false), Colour.White)));
        _view = _location?.GetInvestorView();
        _view?.SetOnArriveCallback(OnArrived);
        // The first wait is as long as the one after an accepted offer.
        ResetTimer(isAccept: true);
    }

    public void Tick()
    {
        if (!CanTick) return;
        // The label is written only when the whole second changes: from 12.02 to 11.98 it shows
        // 11.
        int before = (int)_countdown;
        _countdown -= Clock.Delta;
        if ((int)_countdown != before) _showTimer?.Invoke($"{(int)_countdown}");
        if (_countdown > 0) return;
        // An offer of nothing would cost an advert.
        if (_panelButton.CurrentReward > 0) Arrive();
        else ResetTimer(isAccept: false);
    }

    public void Arrive()
    {
        if (_isArriving || IsInteractable || _lesson is not null) return;
        _isArriving = true;
        _showTimer?.Invoke("Arriving");
        // Without a view no animation would report his arrival, so he is there at once.
        if (_view is null) OnArrived();
        else _view.Arrive();
    }

    public void Depart(bool isOfferAccepted)
    {
        _panelButton.SetActive(false);
        _view?.Depart(isOfferAccepted);
        ResetTimer(isOfferAccepted);
        // Clearing both flags lets Tick count again, also when he was still on his way.
        IsInteractable = _isArriving = false;
    }

    public void EnableTutorial(TutorialStep stepName)
    {
        // Must come before _lesson is set, because Arrive refuses while a lesson is running.
        if (stepName == TutorialStep.InvestorAndAdTickets) Arrive(); // it may begin anew after a restart, and he has yet to come
        _lesson = stepName;
    }

    public void DisableTutorial(TutorialStep stepName)
    {
        // Cleared first, or Arrive below would refuse.
        _lesson = null;
        if (stepName == TutorialStep.HireWaterers) Arrive();
    }

    private void OnArrived()
    {
        _isArriving = false;
        IsInteractable = true;
        _panelButton.SetActive(true);
        _showTimer?.Invoke("Waiting");
    }

    private void ResetTimer(bool isAccept)
    {
        var settings = _data.Default.InvestorDataData;
        // Both sources give the time after a refusal first and the time after an acceptance
        // second; with (120, 300), a refusal means 120 seconds.
        var (afterDecline, afterAccept) = _vipClub.AdRestrictionsState
            ? _vipClubLimits.InvestorLimits
            : (settings.TimerAfterDecline, settings.TimerAfterAccept);
        _countdown = isAccept ? afterAccept : afterDecline;
    }
}
