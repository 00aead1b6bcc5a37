/*
 * Gives event windows and prizes hand-made data and checks the texts, fills and hints that come
 * out. A window test fetches its view from _game, hands over the data, activates the view and
 * reads the screen by name, after letting time pass where something has to move or appear. xUnit
 * makes a new instance of the class for each case, so each has a game of its own, which Dispose
 * ends.
 */
using Velmora.Driver;
using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>What the views of an event make of what they are given.</summary>
public sealed class EventViewTests : IDisposable
{
    private static readonly EventRewards[] Goals =
    [
        .. ((double[])[100, 300, 600, 1000, 2000, 3000, 4000, 5000, 6000])
            .Select(static (soft, place) => new EventRewards { RewardIndex = place + 1, SoftGoal = soft, TypeReward1 = "hard", ValueReward1 = 5 }),
    ];

    private readonly GameDriver _game = new();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The amounts refer to the goal after the last one reached: with 3 reached, 800 is shown
    /// against the fourth goal's 1000, a share of .8 counted from zero and not from the third
    /// goal's 600. With nine reached the last goal stays on show, and the fill stops at 1 although
    /// 7000/6000 is more.
    /// </summary>
    [Theory]
    [InlineData(0, 50, "Goal 1", "50/100", new[] { .5f, .06f, 0, 0 })]
    [InlineData(3, 800, "Goal 3 <sprite name=\"line/next\"> 4", "800/1k", new[] { .8f, .75f, 0, 0 })]
    [InlineData(9, 7000, "Goal 9", "7k/6k", new[] { 1f, 1, 1, 1 })]
    public void The_ladder_of_goals_is_filled_as_far_as_the_player_has_come(
        int reached, double earned, string heading, string amounts, float[] shares)
    {
        var window = _game.Get<CityEventsRewardsWindow>();
        window.Init(CityEventType.Sky, Goals);
        window.RefreshRewards(reached, earned);
        window.Activate();
        _game.Pass(.5);

        Assert.Contains(heading, _game.Texts(nameof(CityEventsRewardsWindow)));
        Assert.Contains(amounts, _game.Texts(nameof(CityEventsRewardsWindow)));
        Assert.Equal(shares, Sight.FindAll($"{nameof(CityEventsRewardsWindow)}/{nameof(Bar)}").Select(static bar =>
            MathF.Round(bar.Children[0].Get<Image>()!.Fill, 2)));
    }

    [Theory]
    [InlineData("syrup.medal.manager", "Sybil\n+ Tank income\n+ Workshop medals")]
    [InlineData("CardManagersSales", "Order card\nCards of your order managers")]
    [InlineData("SkipTime1", "Time skip\nPays at once what you earn in that time.")]
    public void A_prize_that_is_no_money_tells_its_name_and_what_it_is_good_for(string reward, string words) =>
        Assert.Equal(words, $"{EventPrizes.Of(reward, 1).About}");

    [Fact]
    public void The_poster_sums_the_rewards_of_each_kind_and_tells_a_rank_that_earns_nothing()
    {
        const string Poster = nameof(CityEventsWindow);
        EventRewards[] goals =
        [
            new() { TypeReward1 = "managercoins", ValueReward1 = 100, TypeReward2 = "none" },
            new() { TypeReward1 = "managercoins", ValueReward1 = 200, TypeReward2 = "FreeLootbox", ValueReward2 = 1 },
            new() { TypeReward1 = "syrup.medal.manager", ValueReward1 = 9, TypeReward2 = "hard", ValueReward2 = 5 },
        ];
        var window = _game.Get<CityEventsWindow>();
        window.SetEventType(CityEventType.Asia);
        window.SetEventState(CityEventState.Completed, hasPlayerParticipated: true);
        window.SetEventRewards(null, goals, [new() { Reward1 = "hard", Reward1Value = 3, Reward6 = "hard", Reward6Value = 4 }], playerRank: 2);
        window.Activate();
        // Rewards are summed by kind across goals and slots: 100 + 200 manager coins give ×300,
        // and "none" adds nothing. The rank row holds crystals in slots 1 and 6, so 3 + 4 gives
        // ×7.
        Assert.Equal(["For goals", "×300", "×1", "×5"], _game.Texts($"{Poster}/for goals"));
        Assert.Equal(["For the leaderboard", "×7"], _game.Texts($"{Poster}/for ranks"));
        Assert.Equal(["Collect"], _game.Texts($"{Poster}/action"));

        // The window is still open, so the new rewards must show without another Activate. With no
        // reward for the rank, the poster names the rank in place of an amount.
        window.SetEventRewards(null, goals[..1], [], playerRank: 250);
        Assert.Equal(["For goals", "×100"], _game.Texts($"{Poster}/for goals"));
        Assert.Contains("Rank 250", _game.Texts($"{Poster}/for ranks")[1]);
    }

    [Fact]
    public void A_mouse_that_rests_on_a_prize_learns_what_it_is()
    {
        var window = _game.Get<CityEventsWindow>();
        window.SetEventType(CityEventType.Sky);
        window.SetEventState(CityEventState.Running, hasPlayerParticipated: true);
        EventRewards goal = new() { TypeReward1 = "rank", ValueReward1 = 7, TypeReward2 = "FreeLootbox", ValueReward2 = 1 };
        window.SetEventRewards(null, [goal], [], playerRank: 0);
        window.Activate();
        _game.Pass(1);

        var prizes = _game.Find($"{nameof(CityEventsWindow)}/for goals").GetAllBelow<MoneyHint>();
        string[] words = ["Pass points open the rewards of the season. Tasks and orders bring more.", "Small gift box\nHolds cards and other gifts."];
        // Select is lazy: the pointer moves to a prize when Assert.Equal asks for its words, and
        // they are read before it moves on. Single demands exactly one bubble text at that moment.
        Assert.Equal(words, prizes.Select(prize =>
        {
            _game.Host.Move(TestHost.PointOf(prize.Object));
            _game.Pass(1);
            return _game.Texts("bubble").Single();
        }));
    }

    [Fact]
    public void The_rewards_are_revealed_without_a_click_and_their_end_is_told_once()
    {
        var reveal = _game.Get<CityEventRewardsAnimationView>();
        int ends = 0;
        // The second round uses the same view again. A callback left over from the first would
        // bring ends to 3 instead of 2.
        for (int claim = 1; claim <= 2; claim++)
        {
            reveal.SetType(CityEventType.Water);
            string[] rewards = ["managerCard#hard.manager", "SkipTime2", "battlepasspoints"];
            reveal.ActivateWithAutoDisplay(Array.ConvertAll(rewards, static text => (Reward.Parse(text), 2d)), .3f, () => ends++);
            // No click happens during this wait, so the rewards have to reveal themselves.
            _game.Until(() => reveal.ShowEnded, within: 10);
            Assert.Equal(3, reveal.Revealed);
            _game.Click($"{nameof(CityEventRewardsAnimationView)}/close");
            _game.Until(() => !reveal.Activated);
            Assert.Equal(claim, ends);
        }
    }
}
