namespace Velmora.Game;

/// <summary>The money that the factory earns. Every city has its own.</summary>
public interface ISoftCurrency
{
    double SoftCurrBalance { get; }

    void AddSoftCurrency(string actionGroup, string actionName, double value);

    /// <summary>Adds what the factory brings in by itself, whether the player is there or not.</summary>
    void EarnSoftCurrency(string actionGroup, string actionName, double value);

    /// <summary>The player can pay a price; what costs nothing cannot be bought.</summary>
    bool SoftCurrencyAvailable(double value);

    /// <summary>False, and nothing happens, when the player cannot pay.</summary>
    bool SoftCurrencyPurchase(double price);

    /// <summary>Hears the balance now and after every change.</summary>
    void AddSoftCurrencyListener(Action<double> listener);

    /// <summary>Hears what comes in.</summary>
    void AddSoftCurrencyIncreaseListener(Action<double> listener);

    /// <summary>Hears only what the factory brings in by itself.</summary>
    void AddEarningsListener(Action<double> listener);
}
