namespace Velmora.Game;

/// <summary>Chooses the rows of game data that the player's tasks are made of.</summary>
internal static class TaskRows
{
    /// <summary>The whole chain, or the blocks of all tiers that the player has reached.</summary>
    public static IEnumerable<TaskData> OfFactory(TaskDataContainer data, int tier) =>
        data.IsTaskBlocksInTest ? data.TaskBlocks.Take(tier).SelectMany(static block => block.Tasks) : data.FactoryTasks;

    /// <summary>All events share their rows, in which a word stands for the city.</summary>
    public static IEnumerable<TaskData> OfEvent(TaskDataContainer data, CityEventType city) => data.EventTasks.Select(row => new TaskData
    {
        TaskNumber = row.TaskNumber,
        Object = In(city, row.Object),
        MainAction = row.MainAction,
        Progression = In(city, row.Progression),
        Levels = row.Levels,
        RewardType = In(city, row.RewardType),
        Reward = row.Reward,
        RewardType2 = In(city, row.RewardType2),
        Reward2 = row.Reward2,
    });

    private static string? In(CityEventType city, string? text) =>
        text?.Contains("Event", StringComparison.Ordinal) == true ? text.Replace("Event", $"{city}") : text?.Replace("event", city.LowerName());
}
