/*
 * Connects the window of tiers and the button that opens it with the tier state, both balances,
 * the pig bank, the adverts and the warehouse. AcquireGameData must come before Init, because Init
 * adds the panels from _data. After that, each balance listener rechecks whether the next tier can
 * be paid, while opening the window brings prices and the pig bank up to date. The losses are put
 * together only when a panel asks for them.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Fills the window of tiers, and tells when the next one can be built.</summary>
public sealed class PrestigePresenter : IInit, IGameDataConsumer
{
    /// <summary>From this tier on, the player knows what medals are for.</summary>
    private const int MedalsKnownTier = 6;

    [Inject] private IPrestige _prestige = null!;
    [Inject] private ISoftCurrency _softCurrency = null!;
    [Inject] private IMedalCurrency _medalCurrency = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IAdCampaignsHolder _adCampaigns = null!;
    [Inject] private IPigBank _pigBank = null!;
    [Inject] private IWarehouse _warehouse = null!;
    [Inject] private ActivatePrestigeWindowButton _activateButton = null!;
    [Inject] private ActivateButtonsHolder _buttonsHolder = null!;
    [Inject] private PrestigeWindow _window = null!;

    private PrestigeDataContainer _data = null!;

    public Type ContainerType => typeof(PrestigeDataContainer);

    /// <summary>
    /// Both prices must be covered, and a balance equal to the price is enough. HasNextTier stands
    /// first, so that the costs are not read when no tier follows.
    /// </summary>
    private bool CanBuild => _prestige.HasNextTier
        && _softCurrency.SoftCurrBalance >= _prestige.NextTierSoftCurrencyCost
        && _medalCurrency.MedalBalance >= _prestige.NextTierMedalCurrencyCost;

    public void AcquireGameData(IPartialGameDataContainer container) => _data = (PrestigeDataContainer)container;

    public void Init()
    {
        // Must be set before AddTiers, because AddItem hands the workshop to each panel at once.
        // Losses and the build callback are looked up only on a click, so their order matters
        // less.
        _window.Workshop = _workshop;
        _window.Losses = NameLosses;
        AddTiers();
        _window.SetBuildButtonCallback(_prestige.UpgradePrestige);
        // Prices are not refreshed while the window is closed, so opening has to catch up. A bank
        // that cannot be opened is passed on as 0, which hides its button.
        _window.SetOnOpenCallBack(() =>
        {
            ShowBalance();
            _window.ShowPigBank(_pigBank.CanOpen ? _pigBank.Collected : 0);
        });
        _activateButton.SetButtonCallback(OpenWindow);
        // Decided once, here: the tooltip image is shown at tier 5 and hidden at tier 6.
        _buttonsHolder.PrestigeMedalsTooltipImage.SetActive(_prestige.CurrentTier < MedalsKnownTier);
        _softCurrency.AddSoftCurrencyListener(_ => CheckBuildButtonInteractable());
        _medalCurrency.AddMedalCurrencyListener(_ => CheckBuildButtonInteractable());
    }

    /// <summary>The cities of events have no tiers to show.</summary>
    private void AddTiers()
    {
        int current = _prestige.CurrentTier;
        if (!_cityEvents.InEventCity)
        {
            foreach (var tier in _data.Locations.Values)
                _window.AddItem(tier.LocationTier, current, tier.PriceSoft, tier.PriceMedals, tier.ModWindow, _data);
            // One more panel after the last tier, with no price. With tier 3 reached and a
            // MaxPrestige of 10 it gets number 11, which is more than two ahead, so the panel
            // hides itself.
            _window.AddItem(_prestige.MaxPrestige + 1, current, 0, 0, 0, _data);
        }
        // Added in event cities too, where it is the whole list. Its tier is -1, so a search for a
        // real tier does not find it.
        _window.AddComingSoonItem();
    }

    private void OpenWindow()
    {
        _window.Activate();
        // Scrolls only if the window did open. The target is the next tier, held at the last one:
        // at tier 10 of 10, Math.Min(11, 10) gives 10.
        if (_window.Activated) _window.SelectPrestigePanel(Math.Min(_prestige.CurrentTier + 1, _prestige.MaxPrestige), focusOnTwo: true);
    }

    private void CheckBuildButtonInteractable()
    {
        // Worked out once, so that the button in the window and the sticker outside it agree.
        bool canBuild = CanBuild;
        _window.SetBuildButtonInteractable(_prestige.CurrentTier + 1, canBuild);
        _activateButton.ShowSticker(canBuild);
        if (_window.Activated) ShowBalance();
    }

    private void ShowBalance() => _window.ShowBalance(_softCurrency.SoftCurrBalance, _medalCurrency.MedalBalance);

    /// <summary>What can still be used up or taken before the move.</summary>
    private Phrase NameLosses()
    {
        // Runs at the moment of asking, so the amounts are current. The bank counts here as soon
        // as it holds anything, even while it cannot be opened yet.
        var lost = Phrase.Lines(
            NameLossesAt(GameLocation.Factory),
            NameLossesAt(GameLocation.Park),
            _pigBank.Collected is > 0 and var crystals ? Phrase.Fact("head.pig.bank", Money.Of("currency/hard", $"{crystals}")) : default);
        // The heading comes only with losses below it. An unclaimed sale has its own line outside
        // that list, so it can appear without the heading.
        return Phrase.Lines(lost.IsEmpty ? default : "lost.ask.prestige", lost, _warehouse.HasUnclaimedSale ? "sale.ask.prestige" : default);
    }

    /// <summary>The park stays, but its campaign ends with that of the factory.</summary>
    private Phrase NameLossesAt(GameLocation location)
    {
        // Both locations must have a campaign, since its members are read without a null check.
        var campaign = _adCampaigns.AdCampaignAt(location)!;
        // The two lines are independent: a campaign that is not active, but has 2 adverts watched
        // towards a box, gives only the gift line.
        return Phrase.Lines(
            campaign is { Active: true, CampaignTimeRemaining: > 0 and var seconds }
                ? Named(Phrase.Of("adverts.ask.prestige", Phrase.Time(TimeFormatter.UpToMinute(seconds)))) : default,
            campaign.AdvertsForBox is > 0 and var watched
                ? Named(Phrase.Of("gift.ask.prestige", watched, AdCampaignController.AdsForLootbox)) : default);

        Phrase Named(Phrase loss) => location == GameLocation.Park ? Phrase.Fact("park.hud", loss) : loss;
    }
}
