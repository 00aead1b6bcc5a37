/*
 * Checks how scores become ranks and list rows, which factors a rank gets and how avatar ids are
 * completed. The ranking test reads its result from the list it passed in, because Rank sorts that
 * list in place. SetRanges comes first, since the goals decide where ranks jump.
 */
namespace Velmora.Game.Tests;

public sealed class StandingsTests
{
    private static readonly LeaderboardRankRangesData Goals =
        new() { Datas = [.. new double[] { 10, 100, 1000, 10_000 }.Select(goal => new LeaderboardRankRangeData { SoftGoal = goal })] };

    /// <summary>
    /// With goals of 10, 100, 1000 and 10,000 the scores 20,000, 10,000, 9999, 150 and 10 rank 1,
    /// 2, 11, 21 and 51; below 10 ranks start at 101.
    /// </summary>
    [Theory]
    [InlineData(5, new double[] { 9, 1 }, new[] { 101, 102, 103 }, 9)]
    [InlineData(150, new double[] { 20_000, 10_000, 9999, 10 }, new[] { 1, 2, 11, 21, 51 }, 9)]
    [InlineData(1e9, new[] { 1e9, 1e9 }, new[] { 1, 2, 3 }, 1)]
    public void RanksAreSkippedWhereNobodyReachesTheirGoal_AndThePlayerWinsATie(double own, double[] others, int[] ranks, int playersRow)
    {
        var player = new Participant("Zed", own, null);
        // Zed sorts after the Bot names, so a tie settled by name would not put the player first.
        List<Participant> all = [.. others.Select((soft, i) => new Participant($"Bot{9 - i}", soft, null)), player];
        var standings = new LeaderboardStandings();
        standings.SetRanges(CityEventType.Sky, Goals, []);
        standings.Rank(all, player);

        Assert.Equal(ranks, all.Select(row => row.Rank));
        Assert.Equal(all.Count + 8, standings.Count);
        Assert.Equal((playersRow, player.Rank), (standings.PlayerVirtualIndex, standings.PlayerRank));
    }

    /// <summary>
    /// 50, 100 and 666 are the last ranks of their bands, and 0 still falls into the first.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(11, 2)]
    [InlineData(50, 3)]
    [InlineData(100, 4)]
    [InlineData(666, 5)]
    public void EachBandHasItsOwnFactors(int rank, float least)
    {
        var mods = new EventGameDataCommon.SkyEventBotsMods
        {
            MinMod_1_10 = 1, MinMod_11_20 = 2, MinMod_21_50 = 3, MinMod_51_100 = 4, MinMod_101_666 = 5,
        };
        Assert.Equal(least, mods.GetRange(rank).Min);
    }

    [Fact]
    public void AnAvatarWithoutACityIsGivenOne()
    {
        Assert.Equal("fox_Sky", LeaderboardAvatars.ValidateAvatarId("fox_Sky"));
        Assert.Matches("^fox_(Space|Sky|Asia|Water)$", LeaderboardAvatars.ValidateAvatarId("fox"));
        Assert.Null(LeaderboardAvatars.IconOf("yeti_Sky"));
    }
}
