using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Costs park credits.</summary>
public sealed class ParkSoftMoneyButton : BaseMoneyButton
{
    private static double _lastSoftCurrencyValue;

    static ParkSoftMoneyButton() => Host.AddReset(nameof(ParkSoftMoneyButton), static () => _lastSoftCurrencyValue = 0);

    public override bool CanPress => Interactable && CurrentPrice <= _lastSoftCurrencyValue;

    protected override string MoneyTextPattern => "<sprite=\"CurrencySpriteAtlas\" index=9> {0}";

    public static void OnParkSoftCurrencyChanged(double value)
    {
        _lastSoftCurrencyValue = value;
        UpdateAll<ParkSoftMoneyButton>();
    }
}
