using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Rivals who grow by a factor every ten seconds, and in the event's last hours by shares of what the player gains.</summary>
internal sealed class FollowingGrowth(
    DbValue<LeaderboardSnapshot> saved, LeaderboardRoster roster, LeaderboardDataContainer data, PlayerCohort cohort)
{
    private const float SecondsPerStep = 10;

    /// <summary>A player who has no more than this has given up, and is not followed.</summary>
    private const double IdleScore = 30_000;

    /// <summary>The rivals in the order in which they were made: how many make a band, and how many of them follow each gain.</summary>
    private static readonly (int Size, int Followers)[] Bands = [(10, 10), (10, 10), (30, 15), (50, 20), (565, 30)];

    private LeaderboardSnapshot Snapshot => saved.Value;

    public void Update(ICityEvent cityEvent, Participant player)
    {
        long secondsLeft = GameTime.Now.SecondsUntil(cityEvent.GetEndTime!.Value);
        long lastHours = data.EventOf(cityEvent.Type).BotMathFormulaLimit * 3600L;
        bool isFinal = secondsLeft <= lastHours;
        foreach (var participant in roster.Participants) (participant.IsChosenOne, participant.DebugInfo) = (false, "");
        if (!isFinal || !Snapshot.MathFormulaRecalculationState) Grow(cityEvent.EventDuration * 3600L - Math.Max(secondsLeft, lastHours));
        if (!isFinal) return;

        Snapshot.MathFormulaRecalculationState = true;
        roster.AddLatecomers();
        Follow(cityEvent, player.Rank);
    }

    private void Grow(long seconds)
    {
        int power = Math.Max((int)(seconds / SecondsPerStep), 1);
        foreach (var bot in roster.Bots.Values) roster.SetScore(bot, MathF.Min(bot.BaseSoft * bot.GetMod(power), float.MaxValue));
    }

    private void Follow(ICityEvent cityEvent, int playerRank)
    {
        double gain = cityEvent.AccumulatedSoft - Snapshot.LastAccumulatedSoft;
        string kind = cohort.GetPlayerCohort().ToString();
        var shares = data.BotsTableOf(cityEvent.Type).First(row => row.Cohort == kind).PlayerRankDependentMods(playerRank);
        foreach (var bot in DrawFollowers())
        {
            var row = roster.RowOf(bot);
            if (row.Soft <= IdleScore) continue;
            var (min, max) = shares.BotRankDependentMods(row.Rank).GetMods(playerRank, row.Rank);
            float share = Chance.Shared.Range(min, max);
            roster.SetScore(bot, share * gain + row.Soft, $"I was {row.Rank} player {playerRank} mod {share:0.00}");
        }
        Snapshot.LastAccumulatedSoft = cityEvent.AccumulatedSoft;
    }

    private IEnumerable<LeaderboardBot> DrawFollowers()
    {
        int before = 0;
        foreach (var (size, followers) in Bands)
        {
            foreach (var bot in roster.Bots.Values.Skip(before).Take(size).Shuffle().Take(followers)) yield return bot;
            before += size;
        }
    }
}
