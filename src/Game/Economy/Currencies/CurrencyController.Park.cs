/*
 * Adds, spends and clears the park's credits in one Balance, and tells OnParkSoftAdd listeners the
 * amount gained, not the new total.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The credits of the park.</summary>
public sealed partial class CurrencyController
{
    private readonly Listeners<double> _onParkSoftAdd = new();
    private Balance<double> _parkSoft = null!;

    public event Action<double>? OnParkSoftAdd { add => _onParkSoftAdd.Add(value!); remove => _onParkSoftAdd.Remove(value!); }

    public double ParkSoftBalance => _parkSoft.Value;

    public void AddParkSoftCurrency(string actionGroup, string actionName, double value)
    {
        _parkSoft.Add(value);
        _parkSoft.Refresh();
        _onParkSoftAdd.Raise(value);
    }

    /// <summary>
    /// A price of 0 is affordable with an empty purse.
    /// </summary>
    public bool ParkSoftCurrencyAvailable(double value) => value <= ParkSoftBalance;

    public bool ParkSoftCurrencyPurchase(string actionGroup, string actionName, string objectName, double price)
    {
        if (!ParkSoftCurrencyAvailable(price)) return false;
        _parkSoft.Add(-price);
        Isolated.Run(_cloudSave.SaveOnCloud);
        // A purchase is reported only when all three names are given; the fraction of the price is
        // cut off, 12.9 to 12.
        if (actionGroup.Length > 0 && actionName.Length > 0 && objectName.Length > 0)
            _stats.OnParkCreditsAction(GoldAction.Spent, actionGroup, actionName, objectName, (int)price);
        _parkSoft.Refresh();
        return true;
    }

    public void AddParkSoftCurrencyListener(Action<double> listener) => _parkSoft.Listen(listener);

    public void ClearParkSoft()
    {
        // Set replaces the amount and tells nobody, hence the refresh.
        _parkSoft.Set(0);
        _parkSoft.Refresh();
    }
}
