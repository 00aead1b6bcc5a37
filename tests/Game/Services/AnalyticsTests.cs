/*
 * Checks what the analytics controller reports, as seen by the local attribution service that
 * receives it. Start builds a game whose tracked events go into _sent from its start on, and Take
 * turns them into names and empties the list, so a check sees only what came since the last
 * clearing. Two tests need no whole game: one asks the blocking rules directly, the other writes
 * to the event record. Some milestones have time limits, so tests of them move the clock.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class AnalyticsTests
{
    private static readonly ShopOfferData Crystals = new() { ItemID = "Hard.4", AmountType = PurchaseAmountType.Hard, Amount = 2600 };

    /// <summary>
    /// xUnit makes a new instance for each test, so the list starts empty; the handler added in
    /// Start fills it.
    /// </summary>
    private readonly List<AttributionEvent> _sent = [];

    [Fact]
    public void A_first_start_tells_of_its_tier_field_and_tank_and_every_event_has_a_token_of_its_own()
    {
        using var game = Start();
        Assert.Equal(["prestige", "field", "item"], Take().Where(static name => name is "prestige" or "field" or "item"));
        var session = ((LocalAttribution)Platform.Attribution).SessionParameters;
        Assert.Equal(("factory", "none_none", "1"), (session["location"], session["ab_cfg"], session["prestige_num"]));

        var rows = AnalyticsController.AdjustTokens.Values.ToList();
        // As many different tokens as rows, 97 of each, means that no two events share a token; 48
        // rows are marked Once.
        Assert.Equal((97, 97, 48), (rows.Count, rows.DistinctBy(static row => row.Token).Count(), rows.Count(static row => row.Once)));
        Assert.All(rows, static row => Assert.Matches("^[a-z0-9]{6}$", row.Token));
    }

    [Fact]
    public void Reports_carry_their_parameters_in_order_and_leave_out_what_is_empty()
    {
        using var game = Start();
        var reports = game.Get<IAnalyticsController>();
        _sent.Clear();
        // Six calls follow but four events are expected: an amount of 0 and the event type None
        // send nothing. An empty string drops only its own parameter, as the third call shows. The
        // last amount shows the format: 1,234,567.8 becomes 1.234568E+006, rounded to six
        // decimals.
        reports.OnManagerPoints("get", "shop", "buy", "", 0, "");
        reports.OnEventStart(CityEventType.None, 1);
        reports.OnManagerPoints("get", "shop", "buy", "", 5, "adv");
        reports.OnBuildingMaterial(false, "a", "b", "c", 0, 7);
        reports.OnOfficeModuleAction("Module", "LevelUp", "hard", "DjGarden", 3);
        reports.OnEventFinish(CityEventType.Sky, 2, 9, 14, 1_234_567.8);
        Assert.Equal(
            [
                "get_spent=get action_group=shop action_name=buy lead token=5 by=adv",
                "get_spent=spent action_group=a action_name=b object_name=c res_name=material2 res=7",
                "action_group=Module action_name=LevelUp by=hard name=DjGarden level=3",
                "event_num=2 status=finish goal_num=9 rating_num=14 rating_farm=1.234568E+006",
            ],
            _sent.Select(static one => string.Join(' ', one.Select(static part => $"{part.Key}={part.Value}"))));
    }

    [Fact]
    public void A_milestone_that_comes_too_early_may_go_later_but_only_once_and_payers_need_not_wait()
    {
        using var game = Start();
        _sent.Clear();
        // The waits add up: after 15 minutes the milestone is too early and is not marked as sent,
        // at 16 it goes out, and the third report, with no further wait, brings the plain prestige
        // event alone.
        foreach (var (wait, expected) in new (int, string[])[] { (15, ["prestige"]), (1, ["prestige", "modern factory"]), (0, ["prestige"]) })
        {
            game.Host.Sleep(wait * 60);
            game.Host.Step();
            _sent.Clear();
            game.Get<IAnalyticsController>().OnPrestige(2, sendEvent: true);
            Assert.Equal(expected, Take());
        }
        game.Get<IPayer>().IsPayer = true;
        game.Get<IAnalyticsController>().OnPrestige(11, sendEvent: true);
        Assert.Equal(["prestige", "nanotechnological concern"], Take());
    }

    [Fact]
    public void Counts_of_adverts_are_told_only_within_their_hours()
    {
        using var game = Start();
        var reports = game.Get<IAnalyticsController>();
        _sent.Clear();
        reports.AnyAdShown(8);
        reports.RewardedAdShown(20);
        Assert.Equal(["adv 8 by 24h or payment", "adv 8 by 24h", "adv rw 20 by 24h", "adv rw 20 by 72h"], Take());
        // 1441 minutes is one past 24 hours. The count of 10 therefore sends nothing, while 40
        // still meets its 72 and 168 hour limits.
        game.Host.Sleep(1441 * 60);
        GameTime.Cache();
        reports.AnyAdShown(10);
        reports.AnyAdShown(40);
        Assert.Equal(["adv 40 by 72h", "adv 40 by 168h"], Take());
    }

    /// <summary>
    /// The player comes from Radio, spring, jam. Names are compared with case, so radio does not
    /// match. A network that lists campaigns blocks only through a matching one: autumn fails even
    /// though the network names the quiet group itself. The first network that yields a group
    /// decides, so one with only a coefficient group hides the blocking one after it, while null
    /// and a network without groups are passed over. An empty coefficient list or unreadable JSON
    /// blocks nothing.
    /// </summary>
    [Theory]
    [InlineData("""{ "Network": "Radio", "BlockedGroup": "quiet" }""", "[{}]", true)]
    [InlineData("""{ "Network": "Radio", "BlockedGroup": "quiet" }""", "[]", false)]
    [InlineData("""{ "Network": "radio", "BlockedGroup": "quiet" }""", "[{}]", false)]
    [InlineData(
        """{ "Network": "Radio", "BlockedGroup": "quiet", "Campaigns": [ { "Campaign": "autumn", "BlockedGroup": "quiet" } ] }""", "[{}]", false)]
    [InlineData(
        """{ "Network": "Radio", "Campaigns": [ { "Campaign": "spring", "Adgroups": [ { "Adgroup": "jam", "BlockedGroup": "quiet" } ] } ] }""",
        "[{}]", true)]
    [InlineData("""{ "Network": "Radio", "CoefficientGroup": "any" }, { "Network": "Radio", "BlockedGroup": "quiet" }""", "[{}]", false)]
    [InlineData("""null, { "Network": "Radio" }, { "Network": "Radio", "BlockedGroup": "quiet" }""", "[{}]", true)]
    [InlineData("not JSON", "[{}]", false)]
    public void The_makers_rules_block_events_by_where_the_player_came_from(string networks, string coefficients, bool blocks)
    {
        using var host = new TestHost();
        string rules = $$"""
            {
                "Networks": [ {{networks}} ], "Coefficients": {{coefficients}},
                "BlockedTokensGroups": [ { "BlockedGroupName": "quiet", "BlockedTokens": [ "abc123" ] } ]
            }
            """;
        Platform.Attribution = new LocalAttribution { Origin = new Attribution("Radio", "spring", Adgroup: "jam") };
        Platform.RemoteConfiguration =
            new LocalRemoteConfiguration { Values = new Dictionary<string, string> { ["adjust_tracking_parameters"] = rules } };
        Assert.Equal(blocks ? ["abc123"] : [], new PPECoefficientsController().GetBlockedTokens());
    }

    [Fact]
    public void A_blocked_milestone_counts_as_sent()
    {
        // The test changes this list while the game runs: the token is blocked for the first call
        // and free for the second. Silence on both shows that the blocked attempt used up the
        // milestone.
        List<string> blocked = [];
        using var game = Start(new GameSetup().Replace(new StandIn<IBlockedAdjustTokens>().Answer(list => list.GetBlockedTokens(), blocked)));
        _sent.Clear();
        blocked.Add(AnalyticsController.AdjustTokens["park unlock"].Token);
        game.Get<IAnalyticsController>().OnParkUnlock();
        blocked.Clear();
        game.Get<IAnalyticsController>().OnParkUnlock();
        Assert.Empty(_sent);
    }

    [Fact]
    public void A_purchase_is_reported_in_dollars_and_as_nothing_when_no_rate_comes()
    {
        using var server = new LocalServer();
        var late = new TaskCompletionSource<string>();
        // EUR waits until the test releases it, JPY gets something that is not JSON, and other
        // currencies never get an answer.
        server.Answer = request => request.Path.Contains("EUR") ? late.Task
            : request.Path.Contains("JPY") ? Task.FromResult("<html>")
            : new TaskCompletionSource<string>().Task;
        using var game = Start(new GameSetup().AtStart(() =>
        {
            Platform.Web = new SocketsHttpHandler { UseProxy = false };
            Platform.Keys = new ServiceKeys { CurrencyRates = new ServiceAccess(server.Address, "a&b") };
        }));
        List<double> revenues = [];
        game.Get<IAnalyticsController>().SubscribeToSendRevenue(value => revenues.Add(Math.Round(value, 3)));
        _sent.Clear();

        Buy("usd");
        Assert.Equal((7, "usd"), _sent[0].Revenue);
        // A first payment fulfils the advert milestones that say "or payment", though no advert
        // was shown. They go out once, which is why the EUR purchase below brings only its own
        // event.
        Assert.Equal(["purchase", "berrycoins 2600", "adv 8 by 24h or payment", "adv 10 by 24h or payment", "adv 13 by 24h or payment"], Take());
        Buy("EUR");
        Assert.Equal(["purchase"], Take());
        game.Skip(5);
        // With the factor .7 seen in the dollar purchase, 10 EUR at 1.5 gives 10 × .7 × 1.5 =
        // 10.5.
        late.SetResult("""{ "success": true, "quotes": { "EURUSD": 1.5 } }""");
        LocalServer.Await(game, () => revenues.Count == 2);
        Buy("eur");
        Buy("no code");
        Buy("JPY");
        LocalServer.Await(game, () => revenues.Count == 5);
        // The request for GBP is the third, after EUR and JPY: "eur" uses the rate already
        // fetched, and "no code" asks nobody. Its answer never comes, so only the 31 seconds
        // skipped can bring the sixth revenue, 0.
        Buy("GBP");
        LocalServer.Await(game, () => server.Requests.Count == 3);
        game.Skip(31);
        LocalServer.Await(game, () => revenues.Count == 6);

        Assert.Equal([7, 10.5, 10.5, 0, 0, 0], revenues);
        Assert.Equal("/live?access_key=a%26b&source=EUR&currencies=USD", server.Requests.First().Path);

        void Buy(string currency) => game.Get<IAnalyticsController>().OnPurchase(Crystals, "hard4", 10, currency, new PurchaseInfo("order"), -1, -1);
    }

    [Fact]
    public void Prices_in_real_money_are_reported_with_their_step_and_count_on_the_leaderboard()
    {
        using var game = Start(new GameSetup { Offers = true, Tier = 3, Crystals = 1000 }
            .Sheet<ShopOfferData>("Starter4", static offer => offer.Price = 1)
            .Sheet<ShopOfferData>("Offline.Manager", static offer => offer.Price = 5));
        game.CompleteOrder();
        for (int step = 1; step < 4; step++) game.Get<CascadeOfferWindow>().StepTaken.Raise(step);
        _sent.Clear();
        foreach (string id in (string[])["SkipTime1", "Starter4", "Starter4", "Offline.Manager"]) game.Buy(id);

        // Four purchases leave two with revenue: SkipTime1 has none, and buying Starter4 again
        // adds no second report.
        var purchases = _sent.FindAll(static one => one.Revenue is not null);
        Assert.Equal(["Starter4 starter 4", "Offline.Manager simple offline manager"],
            purchases.Select(static one => $"{one["order_name"]} {one["action_name"]} {one["type"]}"));
        Assert.Equal(.7 * (1 + 5), game.Get<ILeaderboard>().GetTotalUsdSpent, precision: 4);
        Assert.Equal(["payers", "factory manager"], Take().Where(static name => name is "payers" or "factory manager"));
    }

    [Fact]
    public void The_shop_sells_the_packs_that_have_milestones()
    {
        using var game = Start();
        game.Buy("Hard5");
        game.Buy("Hard6");
        Assert.Equal(["berrycoins 900", "berrycoins 2600"], Take().Where(static name => name.StartsWith("berrycoins", StringComparison.Ordinal)));
    }

    [Fact]
    public void The_record_of_events_keeps_the_latest_and_stays_small()
    {
        using var host = new TestHost();
        var record = new EventFile(host.DataFolder, mostBytes: 500);
        for (int i = 1; i <= 100; i++) record.Add("hard", [("count", i), ("by", "two\nlines")]);
        // Entries are written in the background, so the files are read only once Written has
        // completed.
        Assert.True(SpinWait.SpinUntil(() => record.Written.IsCompleted, 20_000));
        Assert.EndsWith("hard | count = 100 | by = two lines", File.ReadLines(Path.Combine(host.DataFolder, EventFile.Name)).Last());
        Assert.InRange(new DirectoryInfo(host.DataFolder).GetFiles("events*").Sum(static file => file.Length), 400, 1000);
    }

    private GameDriver Start(GameSetup? setup = null) => new((setup ?? new()).Saved<GameTimestamp?>("analytics.first.start.time", null)
        .AtStart(() => ((LocalAttribution)Platform.Attribution).Tracked += _sent.Add));

    private string[] Take()
    {
        string[] names = [.. _sent.Select(static one => AttributionEvents.NameOfToken(one.Token))];
        _sent.Clear();
        return names;
    }
}
