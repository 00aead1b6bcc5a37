namespace Velmora.Game;

/// <summary>What the sheets say of each event. An event keeps a copy of its rewards, so that new sheets change none that has begun.</summary>
internal sealed class EventTables(EventDataContainer data)
{
    private const string OldSuffix = "_old";

    public EventDataContainer Data => data;

    public int PrestigeRequired => Common.PrestigeCondition.PrestigeRequired;

    private EventGameDataCommon Common => data.EventsBasic[0];

    public BaseEventData SettingsOf(ICityEvent cityEvent) => cityEvent.Type switch
    {
        CityEventType.Space => Common.SpaceEventGameData,
        CityEventType.Sky => Common.SkyEventGameData,
        CityEventType.Asia => Common.AsiaEventGameData,
        _ => Common.WaterEventGameData,
    };

    /// <summary>As the sheets have them now.</summary>
    public EventRewards[] GoalsOf(ICityEvent cityEvent) => data.EventRewards.TryGetValue(cityEvent.StringType)?.Rewards ?? [];

    /// <param name="trySetOld">The event began before these sheets came, and takes the older rows where there are some.</param>
    public void CacheEventRewardsData(ICityEvent cityEvent, bool trySetOld)
    {
        T? Row<T>(StringKeyArray<T> table, string id, string oldId) where T : class, IGDDDataType =>
            (trySetOld ? table.TryGetValue(oldId) : null) ?? table.TryGetValue(id);

        string name = cityEvent.StringType;
        cityEvent.CacheEventRewards(Row(data.EventRewards, name, name + OldSuffix)?.Rewards ?? []);
        cityEvent.CacheEventLeaderboardRewards(Row(data.EventLeaderboardRewardsData, "New", "Old") ?? new EventLeaderboardRewards());
        cityEvent.CacheEventDiceGameRewards(Row(data.EventDiceGameRewardsData, name, name + OldSuffix)?.Items ?? []);
    }
}
