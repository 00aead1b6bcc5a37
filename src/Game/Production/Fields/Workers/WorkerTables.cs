namespace Velmora.Game;

/// <summary>The levels and the prices of one kind of worker in one city.</summary>
public sealed record WorkerTables(FieldWorkerData Levels, WorkersPriceData Prices, CityEventType City)
{
    /// <param name="worker">"Pickers" or "Waterers".</param>
    public static WorkerTables Of(string worker, BerryGenerationDataContainer data, CityEventType city) =>
        new(data.FieldWorkers[city.IdOf(worker)], data.WorkersPriceData[worker], city);
}
