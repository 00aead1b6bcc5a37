namespace Velmora.Game;

/// <summary>Every city has money of its own.</summary>
public static class CityMoney
{
    private static readonly TaskRewardType[] ByCity =
        [TaskRewardType.Soft, TaskRewardType.SpaceSoft, TaskRewardType.SkySoft, TaskRewardType.AsiaSoft, TaskRewardType.WaterSoft];

    /// <summary>What it is called as a reward.</summary>
    public static TaskRewardType Money(this CityEventType city) => ByCity[(int)city];
}
