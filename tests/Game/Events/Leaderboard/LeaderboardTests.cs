/*
 * Checks the leaderboard of an event: how rivals' scores grow, which rank the player gets and what
 * it pays, and the name popup, list window and debug tab around it. Joined starts a game with a
 * running event and lets the player take part as Tester. RankWith sets his score and asks for an
 * updated rank, which also refreshes the stored rivals; Saved then gives access to them. A test
 * therefore calls RankWith before it compares scores. Restart and Kill let hours pass while the
 * game is closed.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class LeaderboardTests
{
    private const double Hour = 3600;
    private const string Popup = nameof(LeaderboardNicknamePopup), Window = nameof(LeaderboardWindow);

    [Fact]
    public void HourlyRivalsFollowTheirTable_OutliveARestart_AndEndBelievably()
    {
        using var game = Joined(new GameSetup { Event = CityEventType.Space });
        game.Restart(away: .5 * Hour);
        Assert.InRange(RankWith(game, 0), 101, 400);
        var bot = Saved().Bots!.Values.First();
        double factor = game.Tables<LeaderboardDataContainer>().ModBotsStage1[bot.UniqueId].ModSoft1;
        // A score is base * factor^hours, so the logarithm gives back the hours. After half an
        // hour the score is the base times the square root of factor, the logarithm is .5 and the
        // result 30 minutes.
        double minutesOfGrowth = 60 * Math.Log(ScoreOf(bot.Name) / bot.BaseSoft, factor);
        Assert.InRange(minutesOfGrowth, 28.9, 31.1);
        string[] names = [.. Saved().Bots!.Keys];
        // 299 rivals and the player make a board of 300.
        Assert.Equal(299, names.Length);
        Assert.Equal(1, RankWith(game, 1e15)); // ahead of all rivals

        // Together with the first half hour this makes 71.5 hours, just short of the event's 72,
        // so RankWith still finds it running.
        game.Kill(away: 71 * Hour);
        Assert.Equal(names, Saved().Bots!.Keys);
        var goals = game.Get<ICityEvents>().GetRunningEvent!.EventRewards!;
        Assert.InRange(RankWith(game, goals[^1].SoftGoal), 2, 50);
        Assert.InRange(RankWith(game, goals[3].SoftGoal), 101, 400);
        Assert.All(Saved().Participants!, row => Assert.InRange(row.Soft, 1, goals[^1].SoftGoal * 100));
    }

    /// <summary>The goals lie on the way of a player who comes four times a day. The first case plays on and on.</summary>
    [Theory]
    [InlineData(.7, 4)]
    [InlineData(24, 5)]
    [InlineData(36, 9)]
    [InlineData(60, 14)]
    [InlineData(71, 16)]
    public void AtEveryTimeThereIsSomebodyToOvertake_AndSomebodyCloseBehind(double hour, int goal)
    {
        using var game = Joined(new GameSetup { Event = CityEventType.Space });
        game.Restart(away: hour * Hour);
        // goal counts from 1, the array from 0.
        double soft = game.Get<ICityEvents>().GetRunningEvent!.EventRewards![goal - 1].SoftGoal;
        Assert.InRange(RankWith(game, soft), 2, 200);
        // The player's own score equals soft, so his row would pass as the closest one behind if
        // it stayed in.
        double[] rivals = [.. Saved().Participants!.Where(static row => row.Name != "Tester").Select(static row => row.Soft)];
        // The next rival ahead may have at most twice the player's score, and the next one behind
        // at least half of it. Min and Max throw on an empty sequence, so having nobody on one
        // side fails the test as well.
        Assert.InRange(rivals.Where(score => score > soft).Min(), soft, 2 * soft);
        Assert.InRange(rivals.Where(score => score <= soft).Max(), soft / 2, soft);
    }

    [Fact]
    public void FollowingRivalsShareThePlayersGainInTheLastHours_AndKeepAFreePlayerFromTheTop()
    {
        using var game = Joined(new GameSetup { Event = CityEventType.Sky }.Switch("0.8.4", row => row.A1 = false));
        RankWith(game, 0);
        Assert.Equal(180, Saved().Participants!.Count);

        game.Restart(away: 67 * Hour);
        RankWith(game, 1e9);
        // Needs unique names, or ToDictionary throws. The lookups below also fail if a new rival
        // joins after this point.
        var before = Saved().Participants!.ToDictionary(row => row.Name, row => row.Soft);
        Assert.Equal(230, before.Count);
        game.Restart(away: Hour);
        RankWith(game, 1e9);
        // The player has 1e9 as he had an hour ago, and without a gain of his no rival may gain
        // either.
        Assert.All(Saved().Participants!, row => Assert.Equal(before[row.Name], row.Soft));
        Assert.Equal(1, RankWith(game, 1e18));
        // His own row, up from 1e9 to 1e18, is among those counted; the rest are rivals who share
        // his gain.
        Assert.InRange(Saved().Participants!.Count(row => row.Soft > before[row.Name]), 56, 86);

        game.Kill(away: 5 * Hour);
        game.Until(() => game.Get<ICityEvents>().GetCompletedEvent is not null);
        // 67, 1 and 5 hours make 73, past the end at 72. He was first before the last hours and
        // finishes sixth.
        Assert.Equal(6, game.Get<ILeaderboard>().PlayerRating(withUpdate: true));
        Assert.Equal(6, game.Get<ILeaderboard>().GetActualRewardItems().Single().RankMin);
    }

    [Fact]
    public void TheFinalRankStaysWhileAnotherEventRuns_AndAGoodOneBringsStrongerRivals()
    {
        using var game = Joined(new GameSetup { Event = CityEventType.Space });
        RankWith(game, 2 * game.Get<ICityEvents>().GetRunningEvent!.EventRewards![^1].SoftGoal);
        game.Restart(away: 73 * Hour);
        var events = game.Get<ICityEvents>();
        var space = events.GetEventByType(CityEventType.Space)!;
        game.Until(() => space.State == CityEventState.Completed);
        var leaderboard = game.Get<ILeaderboard>();
        int rank = leaderboard.PlayerRating(withUpdate: true, space);
        Assert.InRange(rank, 2, 20);
        // The good rank raises the level for the next board, while the present rivals keep theirs.
        // The claim test shows the new level becoming the current one.
        Assert.Equal((0, 1), (Saved().CurrentBotsDifficulty, Saved().NextBotsDifficulty));

        var sky = (CityEvent)events.GetEventByType(CityEventType.Sky)!;
        sky.SetTimestamps(GameTime.Now, GameTime.Now, GameTime.Now.AddHours(72), 72);
        sky.ChangeEventState(CityEventState.Running);
        sky.SetParticipationState(true);
        // Rating Sky brings in rivals made for Sky. Space's rank is asked for after that, so it
        // must come from what was kept and not from the current board.
        Assert.InRange(leaderboard.PlayerRating(withUpdate: true), 101, 400);
        Assert.Equal(rank, leaderboard.PlayerRating(withUpdate: true, space));
        Assert.Equal(space.EventLeaderboardRewards!.Single(row => row.Holds(rank)).RewardsArray, leaderboard.GetActualRewards(space));
        Assert.Equal(CityEventType.Sky, Saved().BotsCreatedFor);
    }

    [Fact]
    public void AClaimPaysTheRank_AndLeavesTheBoardToStrongerRivals()
    {
        // Starting with 0 manager coins lets the purse be compared with the bare sum of the
        // rewards.
        var ranked = new GameSetup { Event = CityEventType.Sky, EventState = CityEventState.Completed, Goals = 20, ManagerCoins = 0 };
        using var game = new GameDriver(ranked
            .Sheet<EventGameDataCommon>(settings => settings.ModBotsStagesData.MinRankForSecondDifficulty = 50));
        game.Until(() => game.Window is CityEventsWindow);
        int forGoals = game.Get<ICityEvents>().GetCompletedEvent!.EventRewards!.Where(goal => goal.TypeReward1 == "managercoins")
            .Sum(goal => goal.ValueReward1);
        // Read before the click, because the claim empties the board from which the rank comes.
        int forRank = game.Get<ILeaderboard>().GetActualRewards()!.Single(reward => reward.Reward == "managercoins").Amount;
        game.Click($"{nameof(CityEventsWindow)}/action");

        Assert.Equal(forGoals + forRank, game.Purse.ManagerCoins);
        Assert.Equal((CityEventType.None, 1), (Saved().BotsCreatedFor, Saved().CurrentBotsDifficulty));
        Assert.Empty(Saved().Participants!);
    }

    [Fact]
    public void ARatingThatFailsGivesTheLastKnownRank_AndNeverALuckyOne()
    {
        using var game = Joined(new GameSetup { Event = CityEventType.Asia });
        int rank = RankWith(game, 1e12);
        game.ExpectError("PLAYER RATING");
        // A bot put in by hand makes the rating fail. The last rank comes back although the score
        // is now 0; once LastPlayerRank is -1, the answer is 666 and not a place near the top.
        Saved().Bots!["Stranger"] = new LeaderboardBot { Name = "Stranger", UniqueId = 5000 };
        Assert.Equal(rank, RankWith(game, 0));
        Saved().LastPlayerRank = -1;
        Assert.Equal(666, RankWith(game, 0));
    }

    [Fact]
    public void ThePlayerTypesANameOfTenLetters_AndARivalWhoBearsItTakesAnother()
    {
        using var game = Joined(new GameSetup { Event = CityEventType.Water });
        RankWith(game, 0);
        var leaderboard = game.Get<ILeaderboard>();
        string taken = Saved().Bots!.Keys.First(name => name.Length == 10);
        int joined = 0;
        // Eleven letters are one more than the popup allows. Joining opens the popup, and the
        // callback waits until a name is confirmed.
        leaderboard.ForceSetPlayerNickname("Elevenchars");
        leaderboard.TryParticipateInEvent(CityEventType.Water, () => joined++);
        game.Pass(1.5);
        game.Host.Type("  ");
        Assert.False(game.Find($"{Popup}/continue").Get<Button>()!.Interactable);
        game.Host.Press(Key.Backspace);
        game.Host.Press(Key.Backspace);
        game.Host.Type(taken[..4]);
        game.Click($"{Popup}/{nameof(LeaderboardNicknamePopupAvatarItem)}#3/face");
        // 4 + 6 + 3 letters are typed in all, and the field keeps the first ten, which are the
        // rival's name. Choosing an avatar in between must not disturb the typing.
        game.Host.Type(taken[4..] + "xyz");
        game.Click($"{Popup}/continue");

        Assert.Equal((1, taken), (joined, leaderboard.GetPlayerNickname));
        Assert.False(game.Sees(Popup));
        Assert.NotNull(LeaderboardAvatars.IconOf(Saved().PlayerAvatarId));
        RankWith(game, 0);
        // The count is still 300, so the namesake was renamed and not removed.
        Assert.Equal(300, Saved().Participants!.Count);
        Assert.DoesNotContain(taken, Saved().Bots!.Keys);
        leaderboard.TryParticipateInEvent(CityEventType.Water, () => joined++);
        // With an accepted name the callback comes at once, without the popup.
        Assert.Equal(2, joined);
    }

    [Fact]
    public void ThePinnedRowLeadsToThePlayer_AndTheListEndsWithItsLastRival()
    {
        using var game = Joined(new GameSetup { Event = CityEventType.Space });
        game.Restart(away: 70 * Hour);
        game.Enter(CityEventType.Space);
        var leaderboard = game.Get<ILeaderboard>();
        int opened = 0;
        leaderboard.OnOpenWindow += () => opened++;
        leaderboard.ForceSetPlayerNickname("<b>Me");
        int rank = RankWith(game, 3e9);
        game.CloseWindows();
        // The button picks up the new rank by itself, but not at once, hence the wait.
        game.SkipUntil(() => game.Texts(nameof(ActivateLeaderboardButton)).Contains($"#{rank}"), within: 5);
        game.Click(nameof(ActivateLeaderboardButton));
        Assert.Equal(1, opened);
        Assert.Contains($"{rank}", game.Texts($"{Window}/pinned player"));
        Assert.False(game.Sees($"{Window}/pinned range"));

        game.Click($"{Window}/pinned player");
        game.Pass(1.2);
        // The pinned row stands in for the player's own row while that is out of view: it goes
        // when the list reaches him and returns when the list is scrolled away.
        Assert.False(game.Sees($"{Window}/pinned player"));
        // Markup in a name has to appear as it was typed.
        Assert.Contains("<b>Me", game.Texts($"{Window}/rows"));

        // Position zero is the bottom of the list, where the last participant stands.
        game.Find($"{Window}/view").Get<ScrollView>()!.NormalisedPosition = default;
        game.Pass(.1);
        Assert.Contains(Saved().Participants![^1].Name, game.Texts($"{Window}/rows"));
        Assert.Contains("101 and beyond", game.Texts($"{Window}/pinned range"));
        Assert.True(game.Sees($"{Window}/pinned player"));
    }

    [Fact]
    public void TheDebugTabForcesRanksAndPosesAsACohort()
    {
        var menu = new StandIn<IAddCheatTab>().Instead(menu => menu.RegisterTab(null!));
        using var game = Joined(new GameSetup { Event = CityEventType.Space }.Switch("0.7.2", row => row.A2 = true).Replace(menu));
        // Items are picked by their position in the tab, so a new order breaks the casts and
        // indices below. Last takes the tab that was registered most recently.
        var items = menu.Calls(menu => menu.RegisterTab(null!))
            .Select(call => (CheatTab)call[0]!).Last(tab => tab.TabName == "Leaderboard").CheatItems;
        string cohort = "";
        ((LabelCheatItem)items[4]).OnValueChangedSubscriber(text => cohort = text);

        ((InputFieldCheatItem)items[2]).OnEntered("a12b");
        // The letters of a12b are dropped, and the forced rank of 12 prevails over a score of 0.
        Assert.Equal(12, RankWith(game, 0));
        // The bounds are 5 and 15: four adverts are too few, and five just reach the lower one.
        foreach (var (adverts, kind) in new[] { ("4", "NotPayer"), ("5", "MinRewarded"), ("15", "MaxRewarded") })
        {
            ((InputFieldCheatItem)items[8]).OnEntered(adverts);
            Assert.Contains(kind, cohort);
        }
        ((SelectorCheatItem)items[5]).OnValueChanged("MaxPayer");
        Assert.Contains("MaxPayer\nCHEATER", cohort);
        Assert.Equal(22, game.Get<ILeaderboard>().GetTotalUsdSpent);
    }

    [Fact]
    public void TheAutomaticPlayerTakesANameAndLooksAtHisRank()
    {
        using var game = new GameDriver(new GameSetup { Event = CityEventType.Asia });
        // Without a name the automatic player has to enter one himself before he gets into the
        // city.
        game.Get<ILeaderboard>().ForceSetPlayerNickname("");
        var player = new AutoPlayer(game);
        player.PlayUntil(() => player.City == CityEventType.Asia && game.Window is LeaderboardWindow, withinMinutes: 2);
        Assert.Equal("Automaton", game.Get<ILeaderboard>().GetPlayerNickname);
    }

    /// <summary>
    /// The event must be running before the player can be marked as taking part in it, hence the
    /// wait at the start. The caller owns the game and disposes of it.
    /// </summary>
    private static GameDriver Joined(GameSetup setup)
    {
        var game = new GameDriver(setup);
        game.Until(() => game.Get<ICityEvents>().GetRunningEvent is not null);
        game.CloseWindows();
        game.Get<ILeaderboard>().ForceSetPlayerNickname("Tester");
        game.Get<ICityEvents>().GetRunningEvent!.SetParticipationState(true);
        return game;
    }

    /// <summary>
    /// Replaces the score instead of adding to it, so a later call can also lower it. Without a
    /// running event the call throws.
    /// </summary>
    private static int RankWith(GameDriver game, double soft)
    {
        game.Pass(.1);
        game.Get<ICityEvents>().GetRunningEvent!.SetAccumulateSoft(soft);
        return game.Get<ILeaderboard>().PlayerRating(withUpdate: true);
    }

    private static double ScoreOf(string name) => Saved().Participants!.Single(row => row.Name == name).Soft;

    /// <summary>
    /// Looked up through the current controllers at each call, so it stays valid after a restart.
    /// It hands out the object that the leaderboard works with, which is why tests can change Bots
    /// and LastPlayerRank in place.
    /// </summary>
    private static LeaderboardSnapshot Saved() =>
        EntryPoint.Controllers.Get<IDataBase>().GetContainer<LeaderboardSnapshot>().GetValue("leaderboard.snapshot");
}
