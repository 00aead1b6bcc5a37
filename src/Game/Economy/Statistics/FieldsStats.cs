namespace Velmora.Game;

/// <summary>How the work in the fields goes; times in seconds.</summary>
/// <param name="TreesCount">Bushes with ripe berries.</param>
/// <param name="PickersPerformance">From one bush picked to the next.</param>
/// <param name="TotalProductionTime">What a bush takes altogether; below 0 while pickers or waterers are missing.</param>
public readonly record struct FieldsStats(
    int FieldsCount, int TreesCount, int PickersCount, double PickersPerformance, int WaterersCount, double WaterersPerformance,
    float TotalProductionTime, double TotalIncomePerMinute)
{
    private const float Missing = -10000;

    public static FieldsStats Of(IBrigadesController brigades)
    {
        var (fields, pickers, waterers) = (brigades.Fields, brigades.PickersBrigades, brigades.WateringManBrigades);
        int bushes = 0;
        float pickTime = 0;
        foreach (var field in fields)
        {
            bushes += field.GetBushesWithBerriesCount();
            pickTime += field.ActualWorkingTime(pickers.WorkingTime);
        }
        bool canPick = pickers.Count >= 1, canWater = waterers.Count >= 1;
        return new FieldsStats(
            fields.Count, bushes,
            pickers.Count, canPick ? pickTime / fields.Count / pickers.Count : 0,
            waterers.Count, canWater ? waterers.WorkingTime / waterers.Count : 0,
            (canPick ? pickTime / fields.Count : Missing) + (canWater ? waterers.WorkingTime : Missing),
            pickers.IncomePerMinute + waterers.IncomePerMinute);
    }
}
