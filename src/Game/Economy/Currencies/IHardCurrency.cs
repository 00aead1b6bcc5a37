namespace Velmora.Game;

/// <summary>The money that is rare: crystals.</summary>
public interface IHardCurrency
{
    /// <summary>The player has spent some; tells the price.</summary>
    event Action<double>? OnCurrencyPurchase;

    int HardCurrBalance { get; }

    /// <param name="actionBy">What the player gave for it: "free", "cash" or "adv".</param>
    void AddHardCurrency(string actionGroup, string actionName, string objectName, int value, string actionBy);

    /// <summary>The player can pay a price; what costs nothing cannot be bought.</summary>
    bool HardCurrencyAvailable(int value);

    /// <summary>False, and nothing happens, when the player cannot pay.</summary>
    bool HardCurrencyPurchase(string actionGroup, string actionName, string objectName, int price);
}
