namespace Velmora.Game;

/// <summary>The goals of one city event.</summary>
public sealed class EventsRewardData : IGDDDataTypeString
{
    public string EventID = "";
    public EventRewards[] Rewards = [];

    public string ID => EventID;
}
