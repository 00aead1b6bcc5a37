namespace Velmora.Game;

/// <summary>The money of the park: credits.</summary>
public interface IParkSoftCurrency
{
    /// <summary>Credits have come in; tells how many.</summary>
    event Action<double>? OnParkSoftAdd;

    double ParkSoftBalance { get; }

    void AddParkSoftCurrency(double value);

    /// <summary>The player can pay a price, which may be nothing.</summary>
    bool ParkSoftCurrencyAvailable(double value);

    /// <summary>False, and nothing happens, when the player cannot pay. Reported when all labels say something.</summary>
    bool ParkSoftCurrencyPurchase(string actionGroup, string actionName, string objectName, double price);

    /// <summary>Hears the balance now and after every change.</summary>
    void AddParkSoftCurrencyListener(Action<double> listener);
}
