namespace Velmora.Game;

/// <summary>The medals that the workshop pays in, and that the next tier costs.</summary>
public interface IMedalCurrency
{
    int MedalBalance { get; }

    void AddMedalCurrency(string actionGroup, string actionName, string objectName, int value);

    /// <summary>The player can pay a price; what costs nothing cannot be bought.</summary>
    bool MedalCurrencyAvailable(int value);

    /// <summary>False, and nothing happens, when the player cannot pay.</summary>
    bool MedalCurrencyPurchase(string actionGroup, string actionName, string objectName, int price);

    /// <summary>Hears the balance now and after every change.</summary>
    void AddMedalCurrencyListener(Action<int> listener);
}
