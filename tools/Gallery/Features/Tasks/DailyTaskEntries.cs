/*
 * Shows the daily task window at four stages of a day. The state string becomes the position of
 * the current task, that task's state and the week's points. Tasks and weekly rows come from the
 * game's data; Init must have run on the window before the tasks, points and times are set.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The tasks of the day and the rewards of the week.</summary>
internal static class DailyTaskEntries
{
    [Entry("daily-tasks", "running", "claim", "new", "finished")]
    private static void ShowDailyTasks(Stage stage)
    {
        // With int.MaxValue as the current task every index lies before it, so all tasks count as
        // claimed.
        var (active, state, points) = stage.View.State switch
        {
            "running" => (1, RewardState.Active, 84),
            "claim" => (2, RewardState.CanClaim, 130),
            "new" => (0, RewardState.Active, 0),
            _ => (int.MaxValue, RewardState.Claimed, 240),
        };
        var data = GameDataBase.Load<GameData>(GameDataBase.GameDataID).PrepareContainer<MiniGameDataContainer>();
        var week = data.WeeklyTaskData.Array;
        var window = stage.Open<DailyTaskWindow>();
        window.Init(week, static () => { }, static () => { }, data.Offers);
        foreach (var (index, task) in data.DailyTaskData["12"].Tasks.Index())
        {
            window.SetTask(task, index);
            // Tasks before the current one are claimed and those after it blocked. For "claim"
            // that makes 0 and 1 claimed, 2 ready to claim and the rest blocked.
            window.SetRewardState(index < active ? RewardState.Claimed : index > active ? RewardState.Blocked : state, index);
            window.SetProgressCurrentTask(1, (int)task.Levels, index);
        }
        // A row counts as claimed once the points reach its requirement, equality included. The
        // progress below takes its maximum from the last row, so the data needs at least one row
        // and the highest requirement at the end.
        var states = Array.ConvertAll(week, row => row.RequiredWeekPoint <= points ? RewardState.Claimed : RewardState.Blocked);
        window.SetWeekPoints(points);
        window.SetWeekProgress(points, week[^1].RequiredWeekPoint, states);
        // The times are passed in whole seconds: 7:42:18 is 27,738, and with three days more the
        // week has 286,938.
        window.SetTimeDay((long)new TimeSpan(7, 42, 18).TotalSeconds);
        window.SetTimeWeek((long)new TimeSpan(3, 7, 42, 18).TotalSeconds);
    }
}
