namespace Velmora.Game;

/// <summary>Writes amounts behind the picture of their currency, for any text.</summary>
public static class Money
{
    /// <summary>Coins of the city that the player is in.</summary>
    public static string Soft(double amount) => Soft(amount, SoftMoneyButton.CityEvent);

    public static string Soft(double amount, CityEventType city) => Of(CoinOf(city), amount);

    public static string Hard(double amount) => Of("currency/hard", amount);

    public static string ManagerCoins(double amount) => Of("currency/manager", amount);

    public static string Park(double amount) => Of("currency/park", amount);

    public static string AdTickets(double amount) => Of("ticket/advert", amount);

    /// <summary>An amount of anything that has an icon.</summary>
    public static string Of(string icon, double amount) => Of(icon, Utils.ShortString(amount));

    /// <summary>An amount that is written already, such as "24/21", of anything that has an icon.</summary>
    public static string Of(string icon, string amount) => $"{Icon(icon)} {amount}";

    /// <summary>Any icon as a part of a text.</summary>
    public static string Icon(string icon) => $"<sprite name=\"{icon}\">";

    /// <summary>The icon of a city's coins.</summary>
    public static string CoinOf(CityEventType city) => city == CityEventType.None ? "currency/soft" : $"currency/{city.LowerName()}";
}
