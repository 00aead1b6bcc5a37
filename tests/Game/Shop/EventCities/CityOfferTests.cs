using static Velmora.Game.CityEventType;
using static Velmora.Game.Tests.OfferPlay;

namespace Velmora.Game.Tests;

/// <summary>The offers that only the city of an event has.</summary>
public sealed class CityOfferTests
{
    /// <summary>
    /// xUnit creates a new instance of the class for each test, so the dice count starts at zero
    /// every time.
    /// </summary>
    private readonly StandIn<IDiceGame> _dice = new();

    private int Dice => _dice.Collected();

    [Fact]
    public void On_the_last_day_every_set_is_announced_once_pays_its_row_once_and_outlasts_a_kill()
    {
        const CityEventType city = Water;
        // Lengthened so that the cube set is still on sale when the sets of the last day appear,
        // and all seven can be bought together.
        using var game = new GameDriver(In(city, offers: true)
            .Sheet<EventGameDataCommon>(static row => row.EventSetCubesDuration.OfferDuration = 72));
        Assert.Equal(Ids(city, "SetCubes", "SuperSetMini", "SuperSet", "StageSet1"), Announced(game));
        // Stops shortly before 48 hours. The further .4 hours lead past that mark, and only then
        // may the three late sets appear.
        Return(game, city, away: 47.7 * Hour);
        Announced(game);
        Assert.False(game.HasCard($"SetSmall.{city}"));
        game.Leave(.4 * Hour);
        Assert.Equal(Ids(city, "SetSmall", "SetMiddle", "SetBig"), Announced(game));

        string[] sets = Ids(city, "SetCubes", "SetSmall", "SetMiddle", "SetBig", "SuperSetMini", "SuperSet", "StageSet1");
        foreach (string id in sets)
        {
            // The id is passed as the message, so a failure names the set.
            Assert.True(game.HasCard(id), id);
            BuyTwiceAndCheck(game, id);
        }
        game.Skip(1.5);
        var before = Holdings(game);
        game.Kill();
        game.Enter(city);
        Assert.Empty(Announced(game));
        // After the kill the bought sets must neither open a window nor show a card.
        Assert.DoesNotContain(sets, game.HasCard);
        Assert.Equal(before, Holdings(game));
    }

    [Fact]
    public void A_set_ends_with_its_hours_or_with_the_event_and_the_dice_may_wait_for_the_second_day()
    {
        using var game = new GameDriver(In(Sky, offers: true)
            .Switch("0.8.9", static row => (row.A3, row.A4, row.A5) = (false, false, true))
            .Sheet<EventGameDataCommon>(static row => row.EventSmallSetOfferDuration.OfferDuration = 2));
        Assert.Empty(Announced(game));
        Return(game, Sky, away: 25 * Hour);
        Assert.Equal(["SetCubes.Sky"], Announced(game));
        // 25 and 40 hours make 65, which is past the second day, so the three late sets are due.
        Return(game, Sky, away: 40 * Hour);
        Assert.Equal(Ids(Sky, "SetSmall", "SetMiddle", "SetBig"), Announced(game));
        Return(game, Sky, away: 3 * Hour);
        Assert.Equal(Ids(Sky, "SetMiddle", "SetBig"), Announced(game));

        var before = Holdings(game);
        foreach (string id in Ids(Sky, "SetCubes", "SetSmall"))
        {
            Assert.False(game.HasCard(id));
            // Tries the purchase although the card is gone, and the unchanged holdings show that
            // it was refused.
            game.Buy(id);
        }
        Assert.Equal(before, Holdings(game));
        game.OpenShop(ShopTabSwitcherType.FactoryOffers);
        // After 68 hours a little under four are left. Only the first digit of the minutes is
        // matched, since entering and settling take some time too.
        Assert.Contains(game.Texts("ShopWindow/SetBig.Sky"), static text => text.Contains("3h 5"));
    }

    [Fact]
    public void The_manager_is_hired_from_the_greeting_pays_the_longer_absence_and_brings_dice_every_midnight()
    {
        using var game = new GameDriver(In(Asia).Earning(1000));
        game.Settle();
        Return(game, Asia, away: 20 * Hour);
        game.Until(() => game.Window is WelcomeDialogView);
        // Kept from before the hire, to show that the greeting changes once the manager raises the
        // reward.
        string[] greeting = game.Texts(nameof(WelcomeDialogView));
        Assert.Contains("City manager", greeting);
        // Read before the purchase, because the check below expects exactly twice this factor.
        double factor = game.Get<IIncomeMod>().IncomeModifier(GameLocation.Factory, -1);
        game.Click($"{nameof(WelcomeDialogView)}/hire.back.window");
        game.Click($"{nameof(EventStartOfferWindow)}/buy");
        game.Buy("StartOfferEventsAsia");
        game.SeeRewards();
        Assert.IsType<WelcomeDialogView>(game.Window);
        Assert.NotEqual(greeting, game.Texts(nameof(WelcomeDialogView)));
        Assert.False(game.Sees($"{nameof(WelcomeDialogView)}/hire.back.window"));
        Assert.Equal((2 * factor, 120, 1),
            (game.Get<IIncomeMod>().IncomeModifier(GameLocation.Factory, -1), game.Shop.GetEventStartOfferOfflineMod, Dice));
        game.Settle();
        Assert.False(game.Sees(nameof(ActivateEventStartOffer)));

        game.Buy(VipClubOfferFamily.OfferId);
        game.Settle();
        // Runs to the next midnight, then a day and a minute more, so two midnights are crossed.
        game.Kill(away: DayChecker.GetSecondsUntilNextDay() + Day + Minute);
        // Checked before entering Asia: outside the city the manager adds nothing.
        Assert.Equal((1, 0), (game.Shop.GetEventStartOfferProductionMod, game.Shop.GetEventStartOfferOfflineMod));
        game.Enter(Asia);
        game.Settle();
        Return(game, Asia, away: Minute);
        game.Settle();
        // One dice came with the hire, and two for each of the two midnights make five. With the
        // club bought as well, the other values are 3 and 240.
        Assert.Equal((3, 240, 1 + 2 * 2), (game.Shop.GetEventStartOfferProductionMod, game.Shop.GetEventStartOfferOfflineMod, Dice));
    }

    /// <summary>
    /// One kind sells once and shows no counter, the other sells three times and counts from 0/3 to
    /// 2/3.
    /// </summary>
    [Theory]
    [InlineData(false, 3)]
    [InlineData(true, 1)]
    public void The_pouch_is_sold_as_often_as_its_kind_allows(bool isOld, int times)
    {
        using var game = new GameDriver(In(Space).Switch("0.8.8", row => row.A7 = isOld));
        game.Settle();
        int coins = game.Purse.ManagerCoins;
        game.OpenShop(ShopTabSwitcherType.FactoryOffers);
        for (int bought = 0; bought < times; bought++)
        {
            Assert.Equal(!isOld, game.Texts("ShopWindow/SpecialOfferSpace").Any(text => text.EndsWith($"{bought}/3", StringComparison.Ordinal)));
            game.Press("SpecialOfferSpace");
        }
        // One purchase beyond the limit, which must change nothing. Three sales leave 1,500 coins
        // and 60 dice, a single one 500 and 20.
        game.Buy("SpecialOfferSpace");
        Assert.Equal((false, times * 500, times * 20), (game.HasCard("SpecialOfferSpace"), game.Purse.ManagerCoins - coins, Dice));
    }

    [Fact]
    public void Growing_buildings_bring_the_manager_and_their_sets_each_once()
    {
        using var game = new GameDriver(In(Space));
        game.Settle();
        Assert.False(game.Sees(nameof(ActivateSetEventOfferButton)));
        GrowTank(game, 25);
        game.Until(() => game.Window is EventStartOfferWindow);
        // Level 49 is one short of the mark, so no set may be announced yet.
        GrowTank(game, 49);
        Assert.Empty(Announced(game));
        GrowTank(game, 50);
        foreach (var machine in (ManufacturingType[])[ManufacturingType.Oven, ManufacturingType.Slicing])
            game.Get<IGetManufacturer>().GetManufactureController(machine).PurchaseManufacturer(0, isFromEquipmentWindow: false);
        Assert.Equal(Ids(Space, "Set1", "Set2"), Announced(game));

        BuyTwiceAndCheck(game, "Set1.Space");
        // Further growth must not bring back a set that was bought or already announced.
        GrowTank(game, 51);
        Assert.Empty(Announced(game));
        Assert.Equal((false, true), (game.HasCard("Set1.Space"), game.HasCard("Set2.Space")));
        game.Kill(away: 25 * Hour);
        game.Enter(Space);
        // The set that was not bought is announced again after the absence, while the pouch is no
        // longer on sale.
        Assert.Equal(["Set2.Space"], Announced(game));
        Assert.False(game.HasCard("SpecialOfferSpace"));

        game.Click(nameof(ActivateSetEventOfferButton));
        game.Click($"{nameof(EventOfferPanel)}/buy");
        game.Until(static () => LootboxesController.IsLootboxWindowActive);
        game.Skip(1.5);
        // The kill comes while the reward is still being shown, so the cards found afterwards must
        // have been saved with the purchase.
        game.Kill();
        game.Enter(Space);
        Assert.Empty(Announced(game));
        Assert.InRange(game.CardsOf("Slicing1.Manager.Space"), 25, 40);
        Assert.False(game.Sees(nameof(ActivateSetEventOfferButton)));
    }

    [Fact]
    public void A_set_that_waits_is_announced_on_the_next_visit_though_the_window_of_events_has_just_been_seen()
    {
        var noTasks = new StandIn<ITaskBehaviour>().Answer(it => it.GetAllTasks(), []);
        using var game = new GameDriver(new GameSetup { City = Space }.Replace(_dice).Replace(noTasks));
        GrowTank(game, 50);
        game.Settle();
        game.Restart();
        game.CloseWindows();
        // Goes in through the events window in place of Enter, since having just seen that window
        // must not hold back the waiting set.
        game.Click(nameof(ActivateCityEventButton));
        game.Click($"{nameof(CityEventsWindow)}/action");
        game.AwaitScene();
        game.Skip(10 * OfferPlay.Minute);
        Assert.IsType<EventOfferPanel>(game.Window);
    }

    [Fact]
    public void The_next_event_of_a_city_begins_with_nothing_held_and_everything_on_offer()
    {
        using var game = new GameDriver(In(Space, offers: true));
        Announced(game);
        // Two stacks are compared across the reset: this one belongs to the city and must vanish,
        // while "SkipTime1" must stay.
        game.Held.TryStackOffer("SkipTime1Space", 2);
        foreach (string id in (string[])["StartOfferEventsSpace", "SuperSetMini.Space", "SetCubes.Space", "SpecialOfferSpace"]) game.Buy(id);
        game.Settle();
        game.Click(nameof(LeaveEventButton));
        game.AwaitScene();
        game.Held.TryStackOffer("SkipTime1", 1);
        // Starts the next event by hand, by telling each owner of event data to reset itself. An
        // event must be running, since its value is passed on.
        foreach (var owner in game.All<IResetEventData>()) owner.ResetEventData(game.Get<ICityEvents>().GetRunningEvent!);
        Assert.Equal(1, game.Held.GetStackCount("SkipTime1"));

        game.Enter(Space);
        game.Shop.StartEventSetCubesOfferTimer();
        // Equivalent ignores the order, and strict also refuses sets that were not expected.
        Assert.Equivalent(Ids(Space, "SetCubes", "SuperSetMini", "SuperSet", "StageSet1"), Announced(game), strict: true);
        Assert.Equal((0, 1, true),
            (game.Held.GetStackCount("SkipTime1Space"), game.Shop.GetEventStartOfferProductionMod, game.HasCard("StartOfferEventsSpace")));
    }

    /// <summary>
    /// Ids(Water, "SetCubes") gives "SetCubes.Water", the form of the ids in the shop's rows.
    /// </summary>
    private static string[] Ids(CityEventType city, params string[] kinds) => Array.ConvertAll(kinds, kind => $"{kind}.{city}");

    private static void Return(GameDriver game, CityEventType city, double away)
    {
        // A restart does not lead back into the city, so it is entered again afterwards.
        game.Restart(away);
        game.Enter(city);
    }

    private static void GrowTank(GameDriver game, int level)
    {
        var tanks = game.Get<IGetManufacturer>().GetManufactureController(ManufacturingType.Recycling);
        // Overwrites the balance so that each upgrade can be paid, which means a test cannot
        // compare money across this call.
        game.Purse.Money = 1e12;
        // Counts up from the present level, so a level that is already reached changes nothing.
        for (int now = tanks.Manufacturer(0)!.Level; now < level; now++) tanks.UpgradeManufacturer(0);
    }

    /// <summary>The sets whose windows open by themselves, until it is quiet.</summary>
    private static List<string> Announced(GameDriver game)
    {
        // A list and not a set, so that a second announcement of the same offer shows up in the
        // comparison.
        List<string> ids = [];
        game.Settle(window =>
        {
            if (window is CityOfferWindow offer) ids.Add(offer.OfferId);
        });
        return ids;
    }

    /// <summary>How much the player has of each reward that the sets of this city name.</summary>
    private Dictionary<string, int> Holdings(GameDriver game)
    {
        // The city comes from the running visit, so this has to be called inside it.
        string city = $"{game.Get<ICityEvents>().CurrentCityEvent}";
        var rows = game.Get<IShop>().Data.SpecialOffers.Where(row => row.ID.EndsWith(city, StringComparison.Ordinal));
        return rows.SelectMany(static row => row.StageContentData).Select(static item => item.RewardType)
            .Distinct().ToDictionary(static reward => reward, reward => reward switch
            {
                "hard" => game.Purse.Crystals,
                "managercoins" => game.Purse.ManagerCoins,
                "Cubes" => Dice,
                "CardManagersSales" => game.Get<ISalesManagers>().GetActiveSalesManagers.Sum(static manager => manager.CardsCollected),
                _ => reward.Contains(".Manager") ? game.CardsOf(reward) : game.Held.GetStackCount(reward),
            });
    }

    private void BuyTwiceAndCheck(GameDriver game, string id)
    {
        var expected = Holdings(game);
        // Adds item by item, so a reward that a row names twice is counted twice.
        foreach (var item in game.Get<IShop>().Data.SpecialOffers[id].StageContentData) expected[item.RewardType] += item.RewardCount;
        game.Buy(id);
        // The second purchase must add nothing, since the expected holdings contain the row only
        // once.
        game.Buy(id);
        Assert.Equal(expected, Holdings(game));
        Assert.False(game.HasCard(id));
        // Clears the reward windows so that the next purchase starts without them.
        game.SeeRewards();
    }

    private GameSetup In(CityEventType city, bool offers = false) => new GameSetup { City = city, Offers = offers }.Replace(_dice);
}
