/*
 * Links the investor, his offer window and the currencies. A tap on him or on the side offer leads
 * to ShowOffer, which draws a sum, keeps it in _currentOffer and opens the window. Accept sends
 * him away, pays that sum and may count towards a crystal bonus; a refusal only sends him away.
 * Game data must be there before Init, and the database before the first offer is shown.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Makes the investor's offer, and pays it once the player has watched an advert.</summary>
public sealed class InvestorPanelController : ControllerBase, IInvestorPanelButton, IInvestorPanelShow, IGameDataConsumer, IDatabaseUser
{
    [Inject] private IInvestor _investor = null!;
    [Inject] private IGetProductionIncome _productionIncome = null!;
    [Inject] private ICameraMovingState _cameraMoving = null!;
    [Inject] private ISoftCurrency _softCurrency = null!;
    [Inject] private IHardCurrency _hardCurrency = null!;
    [Inject] private IVipClub _vipClub = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IWorldTaps _taps = null!;
    [Inject] private RewardEffectContainer? _rewardEffects = null;
    [Inject] private SideOffersPanel? _sideOffers = null;
    [Inject] private InvestorPanelView? _window = null;

    private InvestorDataContainer _data = null!;

    /// <summary>Offers accepted since the last bonus.</summary>
    private DbValue<int> _adCounter = null!;

    /// <summary>
    /// Kept from showing to paying, so that the player gets the sum he saw.
    /// </summary>
    private double _currentOffer;

    public Type ContainerType => typeof(InvestorDataContainer);

    /// <summary>
    /// Drawn anew at each read: an income of 1,000 with modifiers from 2 to 4 may give 2,300 now
    /// and 3,700 next. Without income it is 0, which keeps the investor from coming by himself.
    /// </summary>
    public double CurrentReward => _productionIncome.ProductionIncome * Chance.Shared.Range(Settings.MinMod, Settings.MaxMod);

    private BasicGameData.InvestorData Settings => _data.Default.InvestorDataData;

    private bool HasBanner => !_cityEvents.InEventCity && !_vipClub.Purchased;

    public void AcquireDatabase(IDataBase db) => _adCounter = new DbValue<int>(db, "investor.adCounter", 0, SaveType.CityDependent);

    public void AcquireGameData(IPartialGameDataContainer container) => _data = (InvestorDataContainer)container;

    public override void Init()
    {
        base.Init();
        _sideOffers?.AddOnClickListener(SideOfferType.Investor, ShowOffer);
        _taps.Listen(TapLayer.Investor, _ =>
        {
            // A tap has to ask whether he is there, while the side offer is switched on and off
            // through SetActive.
            if (_investor.IsInteractable) ShowOffer();
        });
        // The listeners above stay without a window, but ShowOffer then returns at once.
        if (_window is null) return;
        _window.SetAdCounterActiveState(_data.IsInvestorAdCounterInTest, Settings.AdCounterMaxValue);
        _window.SetOnAcceptCallback(_ => Accept());
        _window.SetOnRejectCallback(() => _investor.Depart(false));
        _vipClub.SetOnPurchasedStateChangedCallback(UpdateCurrentWindowPosition);
    }

    public void SetActive(bool state) => _sideOffers?.SetOfferEnabled(SideOfferType.Investor, state);

    public void ShowOffer()
    {
        // An open window keeps its sum; going on would draw another one under the player's eyes.
        if (_window is null or { Activated: true } || _cameraMoving.IsMovingCamera) return;
        _currentOffer = CurrentReward;
        _window.SetOfferPrice(Utils.ShortString(_currentOffer));
        _window.SetAdCount(_adCounter.Value);
        _window.Activate(HasBanner);
    }

    public void UpdateCurrentWindowPosition() => _window?.UpdateBannerState(HasBanner);

    /// <summary>An investor who has left pays no more.</summary>
    private void Accept()
    {
        if (!_investor.IsInteractable) return;
        // Comes before the payment: it ends IsInteractable, so a second call stops at the check
        // above and the offer is paid once.
        _investor.Depart(true);
        _softCurrency.AddSoftCurrency("Investor", "InvestorOfferAccepted", _currentOffer);
        int bonus = _data.IsInvestorAdCounterInTest ? CountAdvert() : 0;
        string money = $"{_cityEvents.CurrentCityEvent.Money()}".ToLowerInvariant();
        _rewardEffects?.EnableMultipleEffects(null, null, (_currentOffer, money), (bonus, "hard"));
    }

    /// <summary>Answers the crystals that it has brought. They and the emptied counter go into one file at once.</summary>
    private int CountAdvert()
    {
        // With a maximum of 5, four acceptances raise the counter from 0 to 4; at the fifth, 4 + 1
        // is no longer below 5, so the bonus is paid and the counter returns to 0. A maximum of 1
        // pays every time.
        if (_adCounter.Value + 1 < Settings.AdCounterMaxValue)
        {
            _adCounter.Save(_adCounter.Value + 1);
            return 0;
        }
        _adCounter.SaveWithNext(0);
        _hardCurrency.AddHardCurrency("offer", "investor", "investor", Settings.AdCounterReward, "adv");
        _adCounter.Save();
        return Settings.AdCounterReward;
    }
}
