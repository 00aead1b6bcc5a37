namespace Velmora.Game;

/// <summary>The coins that managers cost. Every city has its own.</summary>
public interface IManagerPointCurrency
{
    /// <summary>Coins, not medals, have come in; tells how many.</summary>
    event Action<double>? OnMedalsAdd;

    int MangerPointBalance { get; }

    /// <param name="actionBy">What the player gave for it: "free", "cash" or "adv".</param>
    void AddManagerPointCurrency(string actionGroup, string actionName, string objectName, int value, string actionBy, bool sendStats);

    /// <summary>The player can pay a price, which may be nothing.</summary>
    bool MangerPointCurrencyAvailable(double value);

    /// <summary>False, and nothing happens, when the player cannot pay.</summary>
    bool ManagerPointCurrencyPurchase(string actionGroup, string actionName, string objectName, int price, bool sendStats);

    /// <summary>Hears the balance now and after every change.</summary>
    void AddManagerCurrencyListener(Action<int> listener);
}
