/*
 * Picks the table of hourly growth factors for the rivals and moves the player through four
 * difficulty stages. The end of an event writes the next stage, and claiming its rewards makes
 * that the current one, so the stage holds until the claim.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Chooses how fast the rivals of an event earn: a good rank brings stronger ones to the next.</summary>
internal sealed class BotsDifficulty(DbValue<LeaderboardSnapshot> saved, LeaderboardDataContainer data)
{
    /// <summary>An event that was joined with an older game keeps the rivals that it had there.</summary>
    private static readonly Version FirstWithStages = new(0, 8, 9);

    private LeaderboardSnapshot Snapshot => saved.Value;

    public IEnumerable<NewBotsMods> ChooseTable(ICityEvent? current, long secondsFromStart)
    {
        // Seconds become hours: with a limit of 2, a player at 5400 seconds (1.5 hours) is still a
        // novice.
        bool isNovice = secondsFromStart / 3600f < data.EventsBasic[0].NewLeaderboard.NoviceHoursFromStartLimit;
        IEnumerable<NewBotsMods> byAge = isNovice ? data.NewBotsMods : data.OldBotsMods;
        if (!data.IsADBotsDataStagesInTest)
        {
            Journal.Log($"LEADERBOARD AD BOTS MODS SET TO {(isNovice ? "NEW" : "OLD")}");
            return byAge;
        }
        // Versions compare number by number, so 0.8.10 is later than 0.8.9. One that can't be
        // parsed goes on to the stages.
        if (current is { State: CityEventState.Running } && Version.TryParse(current.StartedOnVersion, out var version) && version < FirstWithStages)
        {
            Journal.Milestone("LEADERBOARD BOT MODS SET TO OLD");
            return byAge;
        }
        IEnumerable<NewBotsMods>[] stages = [data.ModBotsStage1, data.ModBotsStage2, data.ModBotsStage3, data.ModBotsStage4];
        int stage = Math.Clamp(Snapshot.CurrentBotsDifficulty, 0, stages.Length - 1);
        Journal.Milestone($"LEADERBOARD BOT MODS SET TO ModBotsStage{stage + 1}");
        return stages[stage];
    }

    public void DecideNext(int finalRank)
    {
        var limits = data.EventsBasic[0].ModBotsStagesData;
        int[] ranksToRise = [limits.MinRankForSecondDifficulty, limits.MinRankForThirdDifficulty, limits.MinRankForFourthDifficulty];
        int stage = Snapshot.CurrentBotsDifficulty;
        if (!data.IsADBotsDataStagesInTest || stage < 0 || stage >= ranksToRise.Length) return;
        // A smaller rank is better, and the stage rises by one at most and never falls. If stage 1
        // asks for rank 10, rank 8 leads to stage 2 and rank 11 stays. The top stage has returned
        // above.
        Snapshot.NextBotsDifficulty = finalRank <= ranksToRise[stage] ? stage + 1 : stage;
        saved.Save();
    }

    public void TakeNext()
    {
        Snapshot.CurrentBotsDifficulty = Snapshot.NextBotsDifficulty;
        saved.Save();
    }
}
