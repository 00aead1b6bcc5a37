namespace Velmora.Game;

/// <summary>How an offer is paid, as the catalogue writes it.</summary>
public static class PriceTypes
{
    public const string Hard = "Hard", Park = "Park", FreeTime = "FreeTime", Advert = "ADS", Real = "Real";
}
