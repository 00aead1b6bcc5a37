/*
 * Computes each rival's score from its start value and the time elapsed, never from the previous
 * score, so updates can be repeated or skipped without changing the result.
 */
namespace Velmora.Game;

/// <summary>Rivals whose scores are a matter of time alone: each has a factor for every hour, in each of four spans of the event.</summary>
internal sealed class HourlyGrowth(LeaderboardRoster roster, LeaderboardDataContainer data, IEnumerable<NewBotsMods> table)
{
    /// <summary>
    /// Keyed by the rival's UniqueId: a duplicate index throws here, a missing one in Update.
    /// </summary>
    private readonly Dictionary<int, NewBotsMods> _currentMods = table.ToDictionary(static row => row.Index);

    public void Update(ICityEvent cityEvent)
    {
        var spans = data.EventsBasic[0].NewLeaderboard;
        // In minutes; it stops at the full duration once the event is over.
        float elapsed = cityEvent.EventDuration * 60 - Math.Max(GameTime.Now.MinutesUntil(cityEvent.GetEndTime!.Value), 0);
        double first = HoursIn(0, spans.TimeLimit1), second = HoursIn(spans.TimeLimit1, spans.TimeLimit2);
        double third = HoursIn(spans.TimeLimit2, spans.TimeLimit3), fourth = HoursIn(spans.TimeLimit3, spans.TimeLimit4);
        foreach (var bot in roster.Bots.Values)
        {
            var pace = _currentMods[bot.UniqueId];
            double soft = bot.BaseSoft * Math.Pow(pace.ModSoft1, first) * Math.Pow(pace.ModSoft2, second)
                * Math.Pow(pace.ModSoft3, third) * Math.Pow(pace.ModSoft4, fourth);
            roster.SetScore(bot, soft, roster.ShowsDebugInfo ? $"index {bot.UniqueId},baseSoft is {bot.BaseSoft}" : "");
        }

        // At 150 minutes, the span 60 to 240 gives 1.5 hours; a span not yet reached gives 0, and
        // so a factor of 1.
        double HoursIn(int from, int to) => (Math.Min(elapsed, to) - Math.Min(elapsed, from)) / 60.0;
    }
}
