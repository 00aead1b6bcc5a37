namespace Velmora.Game;

/// <summary>What is saved of analytics: the events that have been sent at least once.</summary>
public sealed class AnalyticsSnapshot
{
    public List<string>? SentEvents = [];

    public bool IsEventSent(string eventName) => SentEvents?.Contains(eventName) ?? false;
}
