/*
 * Works out the factors on income and speed from the tier table, the advert booster, the expert
 * and the shop's offer. Nothing is cached: each question multiplies the present values anew. The
 * setters change their state first and then raise the listeners, so that a listener who asks again
 * gets the new factor.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What multiplies all incomes and all speeds.</summary>
public sealed partial class PrestigeController
{
    private const int SpeedUp = 2;

    private readonly bool[] _adIncomeBoostActive = new bool[Enum.GetValues<GameLocation>().Length];
    /// <summary>
    /// One list for each location that can be listened to, found by its enum value, which must
    /// therefore be 0 or 1; the flags above grow with the enum, this does not.
    /// </summary>
    private readonly Listeners[] _onIncomeModChanged = [new(), new()];
    private readonly Listeners _onSpeedModChanged = new();

    // ---------- income ----------

    public bool IsMarketingExpertEnabled => _isMarketingExpertPurchased.Value;

    /// <summary>As single-precision steps give it.</summary>
    private float AdFactor
    {
        get
        {
            // The office is asked only while the booster runs, and its effect counts twice: 1.5
            // gives 3.
            if (!_adIncomeBoostActive[(int)GameLocation.Factory]) return 1;
            float effect = _officeModifiers.GetOfficeEffectByType(PlayerOfficeItemEffectType.IncomeADS);
            return effect + effect;
        }
    }

    /// <summary>
    /// A negative tier means the current one. The park knows only its own booster, and other
    /// locations earn 0.
    /// </summary>
    public double IncomeModifier(GameLocation location, int prestigeTier) => location switch
    {
        GameLocation.Factory => Raise((prestigeTier < 0 ? _currentTierData : _data.Locations[prestigeTier]).LocationIncomeModifier),
        GameLocation.Park => _adIncomeBoostActive[(int)GameLocation.Park] ? 2 : 1,
        _ => 0,
    };

    public double IncomeModifierAccumulated(int prestigeAppending)
    {
        // At tier 3 with 1 appended, the modifiers of tiers 1 to 4 are multiplied; the boosts come
        // in once, at the end. The sum is not checked against the table.
        double product = 1;
        for (int tier = 1; tier <= CurrentTier + prestigeAppending; tier++) product *= _data.Locations[tier].LocationIncomeModifier;
        return Raise(product);
    }

    public void SetActiveAdIncomeBooster(GameLocation location, bool value)
    {
        _adIncomeBoostActive[(int)location] = value;
        _onIncomeModChanged[(int)location].Raise();
    }

    public void SetOnIncomeModChange(GameLocation location, Action callback) => _onIncomeModChanged[(int)location].Add(callback);

    public void EnableMarketingExpert()
    {
        _isMarketingExpertPurchased.Save(true);
        _location?.SetManagerViewActive(MarketingExpert, true);
        _onIncomeModChanged[(int)GameLocation.Factory].Raise();
    }

    /// <summary>Whoever keeps an income hears nothing of it until the next scene.</summary>
    public void CancelMarketingExpert() => _isMarketingExpertPurchased.Save(false);

    // ---------- speed ----------

    public bool SpeedModeState { get; private set; }

    public float SpeedModifier => (float)Clock.Scale * (SpeedModeState ? SpeedUp : 1);

    public void SetTimeScale(float scale)
    {
        Clock.Scale = scale;
        InvokeOnSpeedModChange();
    }

    public void SetActiveSpeedUpBooster(bool value)
    {
        SpeedModeState = value;
        InvokeOnSpeedModChange();
    }

    public void SetOnSpeedModChange(Action callback) => _onSpeedModChanged.Add(callback);

    public void InvokeOnSpeedModChange() => _onSpeedModChanged.Raise();

    /// <summary>What adverts, the expert and the offer of an event add to a tier.</summary>
    private double Raise(double tierModifier) => tierModifier * AdFactor * ExpertFactor * _shop.GetEventStartOfferProductionMod;

    private float ExpertFactor => IsMarketingExpertEnabled ? _data.BasicGameData[0].MarketingExpertData.Modifier : 1;
}
