using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Offers three boosters at the edge of the screen, and keeps their time through adverts, absences and lessons.</summary>
public sealed class SideOffersController : IInit, IPause, IFixedTick, IDatabaseUser, IGameDataConsumer, ISideOffers, ITutorialControlled
{
    [Inject] private IAdController _adverts = null!;
    [Inject] private IVipClub _club = null!;
    [Inject] private IVipClubLimits _clubLimits = null!;
    [Inject] private IHardCurrency _hardCurrency = null!;
    [Inject] private IShopController _shop = null!;
    [Inject] private IWelcomeReward _welcome = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private ICameraMovingState _camera = null!;
    [Inject] private IUpdateSubscription _updates = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private SideOffersPanel _column = null!;

    private BoosterOfferDataContainer _data = null!;
    private DbValue<OffersSnapshot> _saved = null!;
    private DbValue<GameTimestamp?> _lastVisit = null!;
    private SideOffer _berries = null!;
    private TimedBooster _speedUp = null!, _suddenSale = null!;

    /// <summary>Empty until the start.</summary>
    private SideOffer[] _offers = [];
    private bool _isInLesson, _isPaused, _hasAdvertFailed;

    public Type ContainerType => typeof(BoosterOfferDataContainer);

    private bool HasBanner => !_cityEvents.InEventCity && !_club.Purchased;

    public void AcquireDatabase(IDataBase db)
    {
        _saved = new(db, "ad-offers", new(), SaveType.CityDependent);
        _lastVisit = new(db, "lastVisitTime-offers", null, SaveType.CityDependent);

        // No booster runs on into the next event of its city.
        _cityEvents.SetOnEventStart(started => _saved.SaveIn(started.Type, new()));
    }

    public void AcquireGameData(IPartialGameDataContainer container) => _data = (BoosterOfferDataContainer)container;

    public void Init()
    {
        bool isSold = _data.IsBoostersByHardInTest;
        _berries = new BerriesOffer(_data.AddBerriesBooster);
        _speedUp = new SpeedUpOffer(_data.SpeedUpBooster, isSold ? _data.SpeedUpBoosterHard : null, _saved);
        _suddenSale = new SuddenSaleOffer(_data.SuddenSaleBooster, isSold ? _data.SuddenSaleBoosterHard : null, _saved);
        _berries.CanTick = _tutorial.IsTutorialStepCompleted(TutorialStep.HireBerryTruck);
        _speedUp.CanTick = _tutorial.IsTutorialStepCompleted(TutorialStep.UpgradeTank);
        _offers = [_berries, _speedUp, _suddenSale];
        foreach (var offer in _offers) Connect(offer);
        ApplyLimits();

        _adverts.OnAdFail += () => _hasAdvertFailed = true;
        _welcome.SetOnTakenOrSkipped(SessionSlot.RunningBoosters, (_, onContinue) =>
        {
            Restore(0);
            onContinue();
        });
        _updates.Every(1, CheckAppearance);
        AddCheats();
    }

    public void FixedTick()
    {
        if (_welcome.IsWindowActive || _adverts.WatchingAd) return;
        foreach (var offer in _offers) offer.Tick((float)Clock.StepLength);
    }

    public void Pause(bool pauseStatus, GamePauseReason reason)
    {
        _isPaused = pauseStatus;
        if (pauseStatus || _offers.Length == 0 || _welcome.IsWindowActive) _lastVisit.Save(GameTime.Now);
        else if (_hasAdvertFailed) _hasAdvertFailed = false;
        else Resume(reason);
    }

    public void EnableTutorial(TutorialStep stepName)
    {
        _isInLesson = true;
        if (stepName == TutorialStep.UpgradeTank && _offers.Length > 0) _speedUp.CanTick = true;
    }

    public void DisableTutorial(TutorialStep stepName)
    {
        _isInLesson = false;
        if (stepName != TutorialStep.HireBerryTruck) return;
        _berries.CanTick = true;
        _berries.SetShowing(true);
    }

    public (float Remaining, int HardDuration, bool DoubleTimeUsed) GetOfferTimer(SideOfferType type) => TimedBoosterOf(type)?.Timers ?? default;

    public void HardBuyBooster(SideOfferType type)
    {
        if (TimedBoosterOf(type) is not { HardOfferId: { } id } booster) return;
        if (_hardCurrency.HardCurrencyPurchase("warehouse", "booster", id, _shop.GetHardPrice(id))) booster.StartForCrystals();
    }

    private TimedBooster? TimedBoosterOf(SideOfferType type) => type switch
    {
        SideOfferType.SpeedUp => _speedUp,
        SideOfferType.SuddenSale => _suddenSale,
        _ => null,
    };

    private void Connect(SideOffer offer)
    {
        EntryPoint.Controllers.InjectImpl(offer);
        _column.SetActivatedStatus(offer.Type, false);
        _column.AddOnClickListener(offer.Type, () => OpenWindow(offer));
        offer.Window.SetOnAcceptCallback(_ => offer.Accept(duringAdvert: _isPaused));
        offer.Window.SetOnRejectCallback(offer.Reject);
        _club.SetOnPurchasedStateChangedCallback(() => offer.Window.UpdateBannerState(HasBanner));
    }

    private void OpenWindow(SideOffer offer)
    {
        if (offer.Activated || _camera.IsMovingCamera) return;
        offer.FillWindow();
        offer.Window.Activate(HasBanner);
    }

    private void ApplyLimits()
    {
        if (!_club.AdRestrictionsState) return;
        foreach (var offer in _offers) offer.ApplyLimits(_clubLimits);
    }

    private void CheckAppearance()
    {
        if (_isInLesson) return;
        ApplyLimits();
        foreach (var offer in _offers) offer.CheckAppearance();
    }

    /// <summary>An advert for a reward costs running boosters nothing; any other absence passes for all.</summary>
    private void Resume(GamePauseReason reason)
    {
        long absence = Math.Max(0, _lastVisit.Value?.SecondsUntil(GameTime.Cache()) ?? 0);
        if (reason == GamePauseReason.Rewarded)
        {
            Restore(absence);
            return;
        }
        foreach (var offer in _offers) offer.PassAbsence(absence);
        Restore(0);
    }

    private void Restore(long advertSeconds)
    {
        _speedUp.Restore(advertSeconds);
        _suddenSale.Restore(advertSeconds);
    }

    private void AddCheats() => _cheats.RegisterTab(new CheatTab("Boosters",
        new LabelCheatItem("Berries timer", write => _berries.OnTimerChanged += write),
        new LabelCheatItem("Speed up timer", write => _speedUp.OnTimerChanged += write),
        new LabelCheatItem("SuddenSale timer", write => _suddenSale.OnTimerChanged += write),
        new ButtonCheatItem("Show berries offer", () => _berries.SetShowing(true)),
        new ButtonCheatItem("Show speed up", () => _speedUp.SetShowing(true)),
        new ButtonCheatItem("Show sudden sale", () => _suddenSale.SetShowing(true)),
        new ButtonCheatItem("Clear all", ClearAll)));

    private void ClearAll()
    {
        _saved.Save(new());
        foreach (var offer in _offers) offer.End();
    }
}
