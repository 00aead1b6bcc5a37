/*
 * Checks the designers' event tables and reports each broken rule to the Inspector with the row
 * and column at fault. Check first asks for the expected rows, then goes through the reward goals,
 * and leaves boards, dice throws, rivals and seasons to the methods below. The board rules rest on
 * Move, which turns a reward's name and value into a signed number of sectors, with 0 for a reward
 * that moves nobody.
 */
using Velmora.Game;

namespace Velmora.Pack;

/// <summary>City events, their leaderboard and their board of dice.</summary>
internal static class EventRules
{
    private const int Sectors = 16, Rivals = 299;

    private static readonly string[] Events = ["EventSpace", "EventSky", "EventAsia", "EventWater"];
    private static readonly string[] Players = ["NotPayer", "MinPayer", "MaxPayer", "MinRewarded", "MaxRewarded"];

    /// <summary>The sectors of the two happy throws.</summary>
    private static readonly int[] Stops = [0, 7];

    public static void Check(Inspector tables)
    {
        tables.ExpectRows<EventsRewardData>(Events);
        tables.ExpectRows<LeaderboardRankRangesData>(Events);
        tables.ExpectRows<DiceGameRewardsData>(Events);
        tables.ExpectRows<EventLeaderboardRewards>("New", "Old");
        foreach (var row in tables.All<EventsRewardData>())
        {
            tables.ExpectCount(row.Rewards, static goal => goal.RewardIndex, nameof(EventRewards.RewardIndex));
            foreach (var goal in row.Rewards) tables.ExpectReward(goal, nameof(goal.TypeReward1), goal.TypeReward1);
            // Goals have to rise from one reward to the next.
            tables.ExpectRise(row.Rewards, static goal => goal.SoftGoal, nameof(EventRewards.SoftGoal));
        }
        foreach (var board in tables.All<DiceGameRewardsData>()) CheckBoard(tables, board);
        CheckThrows(tables);
        CheckRivals(tables);
        foreach (var season in tables.All<EnvironmentData>()) CheckSeason(tables, season);
    }

    /// <summary>A sector that sends the player on leads to one of the board, where the way ends.</summary>
    private static void CheckBoard(Inspector tables, DiceGameRewardsData board)
    {
        tables.Expect(board.Items.Length == Sectors, board, nameof(board.Items), $"The board has {Sectors} sectors.");
        foreach (var item in board.Items)
        {
            // The value 1 only serves to ask whether the reward is a move: "forward" gives 1,
            // "back" gives -1, and everything else gives 0 and must be a valid reward.
            if (Move(item.CommonReward, 1) == 0) tables.ExpectReward(item, nameof(item.CommonReward), item.CommonReward);
            if (Move(item.SuperReward, 1) == 0) tables.ExpectReward(item, nameof(item.SuperReward), item.SuperReward);
        }
        // Common and super rewards are checked as two separate boards: a target is looked up in
        // the same column as the move that leads there.
        CheckMoves(nameof(DiceGameRewardDataItem.CommonReward), [.. board.Items.Select(static item => Move(item.CommonReward, item.CommonValue))]);
        CheckMoves(nameof(DiceGameRewardDataItem.SuperReward), [.. board.Items.Select(static item => Move(item.SuperReward, item.SuperValue))]);

        void CheckMoves(string column, int[] moves)
        {
            // Index pairs each move with its sector number before the filter, so the numbers stay
            // those of the board.
            foreach (var (sector, move) in moves.Index().Where(static sector => sector.Item != 0))
            {
                // The way does not wrap around: on 16 sectors, "forward" 3 from sector 14 gives 17
                // and is refused. "back" 2 from sector 5 gives 3, which is accepted if sector 3
                // has no move of its own. This also rules out chains and loops.
                int target = sector + move;
                tables.Expect(!Stops.Contains(sector), board.Items[sector], column, "Nobody may be sent on from here.");
                tables.Expect(target >= 0 && target < moves.Length && moves[target] == 0,
                    board.Items[sector], column, $"Nobody can stay on {target}.");
            }
        }
    }

    /// <summary>A double throws again, so a move ends only with another throw.</summary>
    private static void CheckThrows(Inspector tables)
    {
        var all = tables.All<DiceGameCombinationData>();
        foreach (var pair in all.SelectMany(static combination => combination.Items))
            tables.Expect(pair.Variation.Objects is [>= 1 and <= 6, >= 1 and <= 6], pair, nameof(pair.Variation), "Two dice show 1 to 6 each.");
        // One throw of two different numbers is enough, but both its combination and its variation
        // need a chance above zero. Dice 1 and 2 have two distinct values and end the move; 3 and
        // 3 have one and do not.
        bool canEnd = all.Where(static combination => combination.CombinationChance > 0).SelectMany(static combination => combination.Items)
            .Any(static pair => pair.VariationChance > 0 && pair.Variation.Objects.Distinct().Count() > 1);
        tables.Expect(canEnd, all[0], nameof(DiceGameCombinationData.Combination), "With nothing but doubles no move ends.");
    }

    /// <summary>
    /// The fraction of the value is cut off, and a null reward falls to the last case.
    /// </summary>
    private static int Move(string? reward, float value) => reward switch
    {
        "forward" => (int)value,
        "back" => -(int)value,
        _ => 0,
    };

    private static void CheckRivals(Inspector tables)
    {
        // The tables hold different row types, which array covariance lets the loop treat as
        // NewBotsMods.
        foreach (NewBotsMods[] rivals in new NewBotsMods[][]
        {
            tables.All<NewBotsMods>(), tables.All<NewBotsMods_Old>(),
            tables.All<ModBotsStage1>(), tables.All<ModBotsStage2>(), tables.All<ModBotsStage3>(), tables.All<ModBotsStage4>(),
        })
        {
            tables.ExpectCount(rivals, static rival => rival.Index, nameof(NewBotsMods.Index));
            tables.Expect(rivals.Length == Rivals, rivals[0], nameof(NewBotsMods.Index), $"The leaderboard has {Rivals} rivals.");
        }
        tables.ExpectRows<SpaceLeaderboardBotsData>(Players);
        tables.ExpectRows<SkyLeaderboardBotsData>(Players);
        tables.ExpectRows<AsiaLeaderboardBotsData>(Players);
        tables.ExpectRows<WaterLeaderboardBotsData>(Players);
    }

    private static void CheckSeason(Inspector tables, EnvironmentData season)
    {
        try
        {
            // The dates are built only to see whether they exist. 2000 is a leap year, so 29
            // February passes, while 30 February throws an ArgumentOutOfRangeException, which the
            // catch below covers.
            _ = new DateOnly(2000, season.StartMonth, season.StartDay);
            _ = new DateOnly(2000, season.EndMonth, season.EndDay);
            // Called for the exceptions it may throw; the result is not needed.
            _ = season.GetCityEnvironment();
        }
        catch (Exception error) when (error is FormatException or ArgumentException or NotImplementedException)
        {
            // The condition is false on purpose: it turns the exception into a reported fault of
            // this season's row.
            tables.Expect(false, season, nameof(season.EnvironmentID), error.Message);
        }
    }
}
