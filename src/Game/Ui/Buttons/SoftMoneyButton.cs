using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Costs coins of the city that the player is in.</summary>
public class SoftMoneyButton : BaseMoneyButton
{
    private static double _lastSoftCurrencyValue;
    private static CityEventType _cityEvent;

    static SoftMoneyButton() => Host.AddReset(nameof(SoftMoneyButton), static () => (_lastSoftCurrencyValue, _cityEvent) = (0, CityEventType.None));

    /// <summary>The city whose coins prices are in.</summary>
    public static CityEventType CityEvent => _cityEvent;

    public override bool CanPress => Interactable && CanPay(CurrentPrice);

    protected override string MoneyTextPattern =>
        $"<sprite=\"CurrencySpriteAtlas{(_cityEvent == CityEventType.None ? "" : $".{_cityEvent}")}\" index=0>{{0}}";

    public static bool CanPay(double price) => price <= _lastSoftCurrencyValue;

    public static void OnSoftCurrencyChanged(double value)
    {
        _lastSoftCurrencyValue = value;
        UpdateAll<SoftMoneyButton>();
    }

    public static void SetCurrentCityEvent(CityEventType cityEvent) => _cityEvent = cityEvent;
}
