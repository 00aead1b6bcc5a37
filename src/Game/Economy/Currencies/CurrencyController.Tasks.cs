namespace Velmora.Game;

/// <summary>Tasks that ask the player to collect money.</summary>
public sealed partial class CurrencyController
{
    /// <summary>The money that only an event city has, by city.</summary>
    private static readonly Progression[]
        CitySoft = [Progression.None, Progression.SpaceSoft, Progression.SkySoft, Progression.AsiaSoft, Progression.WaterSoft],
        CityCoins =
        [
            Progression.None, Progression.ManagerCoinsSpace, Progression.ManagerCoinsSky, Progression.ManagerCoinsAsia, Progression.ManagerCoinsWater,
        ];

    private void CountTowardsTasks(string currency, Progression[] byCity, double value)
    {
        var own = byCity[(int)_cityEvents.CurrentCityEvent];
        if (own != Progression.None) _taskBehaviour.ProcessActiveTaskChange(TaskType.Collect, own, own.ToString(), value);
        _taskBehaviour.ProcessActiveTaskChange(TaskType.Collect, Progression.None, currency, value);
    }
}
