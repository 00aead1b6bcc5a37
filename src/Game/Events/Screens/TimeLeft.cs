namespace Velmora.Game;

/// <summary>Words the countdowns of events.</summary>
internal static class TimeLeft
{
    public static Phrase Until(GameTimestamp? moment) =>
        Phrase.Time(moment is { } end ? Math.Max(0, GameTime.Now.SecondsUntil(end)) : 0);
}
