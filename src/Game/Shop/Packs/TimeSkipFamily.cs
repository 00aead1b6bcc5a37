using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Sells the income of some minutes at once, of the factory or of the park.</summary>
public sealed class TimeSkipFamily : OfferFamily
{
    private const int AdCampaignFactor = 2;

    [Inject] private IShopController _shop = null!;
    [Inject] private IGetProductionIncome _production = null!;
    [Inject] private IParkIncome _park = null!;
    [Inject] private IAdCampaignsHolder _adCampaigns = null!;
    [Inject] private ISoftCurrency _softCurrency = null!;
    [Inject] private IParkSoftCurrency _parkCurrency = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private RewardEffectContainer _effects = null!;

    private readonly List<(ShopOfferData Offer, TimeSkipOffer Card)> _cards = [];

    public override Cities SoldIn => Cities.All;

    /// <summary>Tells the minutes of a skip in the factory.</summary>
    public Listeners<int> Skipped { get; } = new();

    /// <summary>A switch leaves out what boosters and adverts add for a while.</summary>
    private double FactoryIncome => Data.IsAdsCampaignAndBoosterModRemovalInTest
        ? _production.ProductionIncomeWithoutSpeedMod / (_adCampaigns.AdCampaignAt(GameLocation.Factory) is { Active: true } ? AdCampaignFactor : 1)
        : _production.ProductionIncome;

    private double ParkIncome => Data.IsAdsCampaignAndBoosterModRemovalInTest ? _park.ParkIncomePerMinute : _park.ParkIncomePerMinuteWithAdCampaign;

    public override void Start()
    {
        foreach (var offer in OffersOfCity(static offer => offer.AmountType is PurchaseAmountType.Time or PurchaseAmountType.ParkTime))
        {
            var section = offer.AmountType == PurchaseAmountType.Time ? Window.SkipTimes : Window.ParkSkipTimes;
            var card = AddCard<TimeSkipOffer>(section, offer.ItemID);
            card.Show(offer, () => _shop.OnProductPurchase(offer.ItemID));
            Shop.Family<HeldOffers>().ShowOn(card, offer.ItemID);
            _cards.Add((offer, card));
        }
        Window.SetOnOpenCallBack(UpdateRewards);
        Sell(PurchaseAmountType.Time, SkipInFactory, PaysAnything);
        Sell(PurchaseAmountType.ParkTime, SkipInPark, PaysAnything);
    }

    public override void EverySecond()
    {
        if (Window.Activated) UpdateRewards();
    }

    private void UpdateRewards()
    {
        foreach (var (offer, card) in _cards) card.UpdateReward(offer.AmountType == PurchaseAmountType.Time ? FactoryIncome : ParkIncome);
    }

    /// <summary>An open shop pays what its card shows.</summary>
    private double RewardOf(ShopOfferData offer)
    {
        if (!Window.Activated) UpdateRewards();
        return _shop.GetOfferPanel<TimeSkipOffer>(offer.ItemID)?.Reward ?? 0;
    }

    private bool PaysAnything(ShopOfferData offer) => RewardOf(offer) >= 1;

    private void SkipInFactory(Purchase purchase)
    {
        double reward = RewardOf(purchase.Offer);
        _softCurrency.AddSoftCurrency("", "", reward);
        Skipped.Raise(purchase.Offer.Amount);
        _analytics.OnTimeSkipUse(purchase.Id);
        _effects.EnableRewardEffect(reward, $"{CityName}soft".ToLowerInvariant());
    }

    private void SkipInPark(Purchase purchase)
    {
        double reward = RewardOf(purchase.Offer);
        _analytics.OnTimeSkipUse(purchase.Id);
        _parkCurrency.AddParkSoftCurrency(reward);
        _effects.EnableRewardEffect(reward, TaskRewardType.ParkSoft);
    }
}
