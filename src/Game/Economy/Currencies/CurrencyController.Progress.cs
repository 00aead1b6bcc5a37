/*
 * Keeps three whole-number balances that share one pattern: Balance changes and saves the amount,
 * Refresh shows it, and the statistics get a record marked get or spent. They differ at the edges.
 * Coins also count towards tasks and may skip the statistics, medals refuse a price below 1, and
 * tickets are spent without an answer to the caller.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What the player collects to go further: coins for managers, medals for the next tier, tickets for the game of chests.</summary>
public sealed partial class CurrencyController
{
    private readonly Listeners<double> _onMedalsAdd = new();
    private Balance<int> _managerPoints = null!, _medals = null!, _miniGameTickets = null!;

    /// <summary>
    /// Raised with the amount when coins for managers are added; adding medals does not raise it.
    /// </summary>
    public event Action<double>? OnMedalsAdd { add => _onMedalsAdd.Add(value!); remove => _onMedalsAdd.Remove(value!); }

    // ---------- coins for managers ----------

    public int MangerPointBalance => _managerPoints.Value;

    public void AddManagerPointCurrency(string actionGroup, string actionName, string objectName, int value, string actionBy, bool sendStats)
    {
        _managerPoints.Add(value);
        _onMedalsAdd.Raise(value);
        _managerPoints.Refresh();
        // Counts even when sendStats is false, as the flag only governs the statistics.
        CountTowardsTasks("CoinsManagers", CityCoins, value);
        if (sendStats) _stats.OnManagerPoints("get", actionGroup, actionName, objectName, value, actionBy);
    }

    /// <summary>
    /// A price of 0 passes, also at a balance of 0.
    /// </summary>
    public bool MangerPointCurrencyAvailable(double value) => value <= MangerPointBalance;

    public bool ManagerPointCurrencyPurchase(string actionGroup, string actionName, string objectName, int price, bool sendStats)
    {
        if (!MangerPointCurrencyAvailable(price)) return false;
        _managerPoints.Add(-price);
        _managerPoints.Refresh();
        if (sendStats) _stats.OnManagerPoints("spent", actionGroup, actionName, objectName, price, "");
        return true;
    }

    public void AddManagerCurrencyListener(Action<int> listener) => _managerPoints.Listen(listener);

    // ---------- medals ----------

    public int MedalBalance => _medals.Value;

    public void AddMedalCurrency(string actionGroup, string actionName, string objectName, int value)
    {
        _medals.Add(value);
        _medals.Refresh();
        _stats.OnPrestigeMedals("get", actionGroup, actionName, objectName, value);
    }

    /// <summary>
    /// With 30 medals, prices from 1 to 30 pass; 0 and 31 do not.
    /// </summary>
    public bool MedalCurrencyAvailable(int value) => value >= 1 && value <= MedalBalance;

    public bool MedalCurrencyPurchase(string actionGroup, string actionName, string objectName, int price)
    {
        if (!MedalCurrencyAvailable(price)) return false;
        _medals.Add(-price);
        _medals.Refresh();
        _stats.OnPrestigeMedals("spent", actionGroup, actionName, objectName, price);
        return true;
    }

    public void AddMedalCurrencyListener(Action<int> listener) => _medals.Listen(listener);

    // ---------- tickets ----------

    public int MiniGameTicketsBalance => _miniGameTickets.Value;

    public void AddMiniGameTicketsCurrency(string actionGroup, string actionName, string source, int value)
    {
        _miniGameTickets.Add(value);
        _stats.OnMiniGameTickets("get", actionGroup, actionName, source, value);
        _miniGameTickets.Refresh();
    }

    public void SpendMiniGameTickets(string actionGroup, string actionName, string source, int value)
    {
        // Too few tickets end the call silently: a caller who must know compares
        // MiniGameTicketsBalance first.
        if (value > MiniGameTicketsBalance) return;
        _miniGameTickets.Add(-value);
        _stats.OnMiniGameTickets("spent", actionGroup, actionName, source, value);
        _miniGameTickets.Refresh();
    }

    /// <summary>
    /// Goes past Balance.Listen, so the listener is not told the balance now but at the next
    /// refresh, and no check for a second registration is made here.
    /// </summary>
    public void AddMiniGameTicketsCurrencyListener(Action<int> listener) => _miniGameTickets.Listeners.Add(listener);
}
