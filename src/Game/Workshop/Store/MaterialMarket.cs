namespace Velmora.Game;

/// <summary>Building material that a stage lacks, as far as the day's allowance goes, and its price in crystals.</summary>
public readonly record struct MaterialOffer(MaterialAmounts Amounts, MaterialAmounts Allowance, int Price);

/// <summary>Sells the building material that a stage lacks, so much a day.</summary>
internal sealed class MaterialMarket(IDataBase db, WorkshopGameDataContainer data, WorkshopStore store)
{
    [Inject] private IHardCurrency _hardCurrency = null!;
    [Inject] private IAnalyticsController _analytics = null!;

    private readonly WorkshopBasicGameData.BuyingInsufficientMatsData _terms = data.Default.BuyingInsufficientMats;
    private readonly DbValue<GameTimestamp?> _insufficientMatsDailyCooldown =
        new(db, "workshop.insufficientMatsDailyCD", null, SaveType.CityDependent);

    public DbValue<int> BM1DailyAmount { get; } =
        new(db, "workshop.bm1DailyAmount", data.Default.BuyingInsufficientMats.BM1DailyAmount, SaveType.CityDependent);

    public DbValue<int> BM2DailyAmount { get; } =
        new(db, "workshop.bm2DailyAmount", data.Default.BuyingInsufficientMats.BM2DailyAmount, SaveType.CityDependent);

    public GameTimestamp? NextRefill => _insufficientMatsDailyCooldown.Value;

    /// <summary>Null when nothing is missing, or when the day's allowance of a material that the stage takes is used up.</summary>
    public MaterialOffer? OfferFor(MaterialAmounts need)
    {
        var allowance = new MaterialAmounts(0, BM1DailyAmount.Value, BM2DailyAmount.Value);
        bool isSoldOut = (need.Material1 > 0 && allowance.Material1 < 1) || (need.Material2 > 0 && allowance.Material2 < 1);
        var amounts = need.Beyond(store.Stock).AtMost(allowance);
        if (!data.IsBuyingInsufficientMatsInTest || isSoldOut || amounts == default) return null;
        return new(amounts, allowance, (int)MathF.Ceiling(_terms.BM1HardValue * amounts.Material1 + _terms.BM2HardValue * amounts.Material2));
    }

    /// <summary>False, and nothing happens, when the player cannot pay.</summary>
    public bool BuyInsufficientMaterials(MaterialOffer offer, string blueprintID)
    {
        if (offer.Price > 0 && !_hardCurrency.HardCurrencyPurchase("workshop", "add res", blueprintID, offer.Price)) return false;
        Deliver(ProductType.BuildMaterial1, offer.Amounts.Material1, BM1DailyAmount);
        Deliver(ProductType.BuildMaterial2, offer.Amounts.Material2, BM2DailyAmount);
        _analytics.OnBuildingMaterial(true, "offer", "add res", "add res", offer.Amounts.Material1, offer.Amounts.Material2);
        return true;
    }

    /// <summary>What was not bought yesterday is gone.</summary>
    public void RefillAtNewDay()
    {
        if (NextRefill is not { } refill)
        {
            _insufficientMatsDailyCooldown.Save(DayChecker.GetNextDayTimestamp());
            return;
        }
        if (GameTime.Now.IsBefore(refill)) return;
        BM1DailyAmount.Save(_terms.BM1DailyAmount);
        BM2DailyAmount.Save(_terms.BM2DailyAmount);
        _insufficientMatsDailyCooldown.Reset();
    }

    private void Deliver(ProductType type, int count, DbValue<int> allowance)
    {
        if (count < 1) return;
        store.AddPurchasedMaterials(type, count);
        allowance.Save(allowance.Value - count);
    }
}
