namespace Velmora.Game;

/// <summary>What is saved of analytics: the events that are sent only once and have been.</summary>
public sealed class AnalyticsSnapshot
{
    public List<string>? SentEvents = [];

    public bool IsEventSent(string eventName) => SentEvents!.Contains(eventName);
}
