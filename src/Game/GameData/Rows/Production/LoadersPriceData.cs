namespace Velmora.Game;

/// <summary>What the first, second and each further vehicle of a fleet costs.</summary>
public sealed class LoadersPriceData : IGDDDataTypeString
{
    private static readonly LoaderPriceData Unlisted = new();

    public string LoaderID = "";
    public LoaderPriceData[] LoaderPriceData = [];

    public string ID => LoaderID;

    /// <summary>0 for a vehicle that is not for sale.</summary>
    public double GetPrice(int number, CityEventType eventType)
    {
        foreach (var row in LoaderPriceData)
            if (row.Number == number) return row.In(eventType);
        return Unlisted.In(eventType);
    }
}

/// <summary>The price of one more vehicle.</summary>
public sealed class LoaderPriceData : CityPrice
{
    /// <summary>Counts from 1.</summary>
    public int Number;
}
