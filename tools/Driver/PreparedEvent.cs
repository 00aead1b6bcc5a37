using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Writes the event that a setup asks for, with dates around the present. Without the schedule no other event comes.</summary>
public sealed class PreparedEvent
{
    private const string Nickname = "Tester";

    private readonly GameSetup _setup;
    private readonly CityEvent? _cityEvent;

    internal PreparedEvent(GameSetup setup, IDataBase db)
    {
        var records = new EventRecords(db);
        records.HasForcedTimes.Save(!setup.Schedule);
        (_setup, _cityEvent) = (setup, records[setup.Event]);
    }

    /// <summary>Takes the player from the factory to the city of the running event, as its window would.</summary>
    public static void SetOutFor(CityEventType city)
    {
        var leaderboard = EntryPoint.Controllers.Get<ILeaderboard>();
        if (string.IsNullOrEmpty(leaderboard.GetPlayerNickname)) leaderboard.ForceSetPlayerNickname(Nickname);
        EntryPoint.Controllers.Get<IGameSaver>().SaveAll();
        GameController.LoadEventScene(city);
    }

    /// <summary>The game itself then finds that it is announced, starts it or ends it.</summary>
    internal void Write(EventDataContainer data)
    {
        if (_cityEvent is null) return;
        int hours = data.EventsBasic[0].SpaceEventGameData.EventDuration;
        var start = _setup.EventState switch
        {
            CityEventState.Available => GameTime.Now.AddHours(1),
            CityEventState.Completed => GameTime.Now.SubtractHours(hours + 1),
            _ => GameTime.Now.SubtractSeconds(1),
        };
        _cityEvent.SetTimestamps(start.SubtractHours(2), start, start.AddHours(hours), hours);
        if (_setup.EventState != CityEventState.Completed) return;

        _cityEvent.ChangeEventState(CityEventState.Running);
        _cityEvent.SetParticipationState(true);
        foreach (var goal in data.EventRewards[_cityEvent.StringType].Rewards.Take(_setup.Goals))
        {
            _cityEvent.SetAccumulateSoft(goal.SoftGoal);
            _cityEvent.IncrementRewardsStage();
        }
    }
}
