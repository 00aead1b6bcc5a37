/*
 * Pays the factory's money in and out, telling one set of listeners the balance and another,
 * through _softIncrease, only the amount added.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The money of the factory.</summary>
public sealed partial class CurrencyController
{
    private readonly Listeners<double> _softIncrease = new();
    private readonly HashSet<Action<double>> _softIncreaseListeners = [];
    private Balance<double> _soft = null!;

    public double SoftCurrBalance => _soft.Value;

    public void AddSoftCurrency(string actionGroup, string actionName, double value)
    {
        _soft.Add(value);
        _soft.Refresh();
        _softIncrease.Raise(value);
        CountTowardsTasks("Soft", CitySoft, value);
    }

    /// <summary>
    /// Zero, negative amounts and NaN are refused, since each fails the first comparison.
    /// </summary>
    public bool SoftCurrencyAvailable(double value) => value > 0 && value <= SoftCurrBalance;

    public bool SoftCurrencyPurchase(double price)
    {
        if (!SoftCurrencyAvailable(price)) return false;
        _soft.Add(-price);
        _soft.Refresh();
        return true;
    }

    public void AddSoftCurrencyListener(Action<double> listener) => _soft.Listen(listener);

    public void AddSoftCurrencyIncreaseListener(Action<double> listener)
    {
        // The set lets a listener in once, so a gain is not told to it twice.
        if (_softIncreaseListeners.Add(listener)) _softIncrease.Add(listener);
    }

    public void InitForTutorial(double value)
    {
        // Never lowers the balance: at 30, a value of 50 makes it 50, not 80.
        if (value < SoftCurrBalance) return;
        _soft.Set(value);
        _soft.Refresh();
    }
}
