namespace Velmora.Game;

/// <summary>What the first, second and each further worker of a kind costs.</summary>
public sealed class WorkersPriceData : IGDDDataTypeString
{
    public string WorkerID = "";
    public WorkerPriceData[] WorkerPriceDatas = [];
    private Dictionary<int, double>? _priceByNumber;

    public string ID => WorkerID;

    public int Count => WorkerPriceDatas.Length;

    /// <summary>The city of the first call counts: the data are read anew for every scene, and a scene is one city.</summary>
    public double GetPrice(int number, CityEventType city) =>
        (_priceByNumber ??= WorkerPriceDatas.ToDictionary(row => row.Number, row => row.In(city)))[number];
}

/// <summary>The price of one more worker.</summary>
public sealed class WorkerPriceData : CityPrice
{
    /// <summary>Counts from 1.</summary>
    public int Number;
}
