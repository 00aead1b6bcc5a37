namespace Velmora.Game;

/// <summary>The levels of one kind of field worker in one city.</summary>
public sealed class FieldWorkerData : IGDDDataTypeString
{
    public string WorkerID = "";
    public FieldWorkerParametersData[] FieldWorkerParametersData = [];
    private Dictionary<int, FieldWorkerParametersData>? _levelToParameters;
    private int _maxLevel = -1;

    public string ID => WorkerID;

    public int MaxLevel => _maxLevel >= 0 ? _maxLevel : _maxLevel = FieldWorkerParametersData.Select(row => row.Level).DefaultIfEmpty(-1).Max();

    /// <exception cref="KeyNotFoundException">There is no such level.</exception>
    public FieldWorkerParametersData Level(int level) =>
        (_levelToParameters ??= FieldWorkerParametersData.ToDictionary(row => row.Level)).TryGetValue(level, out var found)
            ? found
            : throw new KeyNotFoundException($"Level {level} not found for worker of type {WorkerID}");
}

/// <summary>One level of a brigade.</summary>
public sealed class FieldWorkerParametersData
{
    public int Level = 1;
    public float IncomePerBush, IncomePerMinute;

    /// <summary>Seconds.</summary>
    public float ProcessingTime;

    /// <summary>The price of reaching this level.</summary>
    public double LevelCost;
}
