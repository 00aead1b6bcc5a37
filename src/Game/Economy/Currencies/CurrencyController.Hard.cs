/*
 * Pays crystals in and out through one Balance, which saves the change, while the methods here
 * report it to the statistics, the pig bank and the purchase listeners. A purchase that cannot be
 * afforded ends before anything has changed.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Crystals.</summary>
public sealed partial class CurrencyController
{
    /// <summary>What the pig bank gets for every crystal.</summary>
    private const int PigBankShare = 3, PigBankShareInTest = 10;

    private readonly Listeners<double> _onCurrencyPurchase = new();
    private Balance<int> _hard = null!;

    public event Action<double>? OnCurrencyPurchase { add => _onCurrencyPurchase.Add(value!); remove => _onCurrencyPurchase.Remove(value!); }

    public int HardCurrBalance => _hard.Value;

    public void AddHardCurrency(string actionGroup, string actionName, string objectName, int value, string actionBy)
    {
        _hard.Add(value);
        _hard.Refresh();
        _stats.OnGoldAction(GoldAction.Get, actionGroup, actionName, objectName, value, actionBy);
    }

    /// <summary>
    /// A price of 0 or less is refused even by a full purse, so -price below is a true deduction.
    /// </summary>
    public bool HardCurrencyAvailable(int value) => value >= 1 && value <= HardCurrBalance;

    public bool HardCurrencyPurchase(string actionGroup, string actionName, string objectName, int price)
    {
        if (!HardCurrencyAvailable(price)) return false;
        _hard.Add(-price);
        Isolated.Run(_cloudSave.SaveOnCloud);
        _stats.OnGoldAction(GoldAction.Spent, actionGroup, actionName, objectName, price);
        // A price of 20 puts 60 into the pig bank, or 200 while the test is active.
        _pigBank.Add(price * (_pigBank.Is081ActiveInTest ? PigBankShareInTest : PigBankShare), actionGroup);
        _onCurrencyPurchase.Raise(price);
        _hard.Refresh();
        return true;
    }

    public void AddHardCurrencyListener(Action<int> listener) => _hard.Listen(listener);
}
