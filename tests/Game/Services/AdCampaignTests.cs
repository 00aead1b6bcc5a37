namespace Velmora.Game.Tests;

public sealed class AdCampaignTests
{
    private readonly StandIn<ILootboxes> _lootboxes = new StandIn<ILootboxes>().Instead(boxes => boxes.Open("", LootboxActionBy.free, null, false));

    /// <summary>
    /// The arguments in the lambda only pick the method: calls with other values are found too, and
    /// the first argument of each is the name of the box.
    /// </summary>
    private IEnumerable<object?> Opened =>
        _lootboxes.Calls(boxes => boxes.Open("", LootboxActionBy.free, null, false)).Select(static call => call[0]);

    [Fact]
    public void Adverts_extend_the_boost_up_to_its_maximum_and_the_third_of_a_day_brings_a_box()
    {
        using var game = new GameDriver(Setup());
        double plain = Boost(game);
        foreach (int minutes in (int[])[30, 60, 90])
        {
            game.WatchAdvert();
            Assert.Equal(minutes, game.CampaignMinutes);
        }
        Assert.Equal(2 * plain, Boost(game));
        game.SpendTickets(3);
        // Three tickets on top of 90 minutes would make 180, but 120 is the limit. They are also
        // the fourth to sixth of the day and bring no second box.
        Assert.Equal(120, game.CampaignMinutes);
        Assert.Equal(["PremiumLootbox"], Opened);

        game.Restart(away: 24 * 3600);
        game.CloseWindows();
        game.Pass(1);
        Assert.Equal((false, plain), (game.Get<IAdCampaign>().Active, Boost(game)));
        game.SpendTickets(3);
        Assert.Equal(2, Opened.Count());
    }

    [Theory]
    [InlineData(60, 90)]
    [InlineData(61, 120)]
    public void Less_than_one_advert_short_of_the_maximum_counts_as_the_maximum(int left, int after)
    {
        using var game = new GameDriver(Setup());
        var campaign = (AdCampaignController)game.Get<IAdCampaign>();
        campaign.OnAdWatched();
        // With 60 minutes left an advert gives 90. With 61 it gives 91, which is 29 short of 120
        // and less than one advert, so it is rounded up to 120.
        campaign.EndIn(left * 60);
        campaign.OnAdWatched();
        Assert.Equal(after, game.CampaignMinutes);
    }

    [Fact]
    public void A_campaign_that_runs_out_keeps_its_marks_and_leaves_the_parks_alone()
    {
        using var game = new GameDriver(Setup());
        double plain = Boost(game);
        game.SpendTickets(2);
        Assert.False(game.Get<IAdCampaignsHolder>().AdCampaignAt(GameLocation.Park)!.Active);
        ((AdCampaignController)game.Get<IAdCampaign>()).EndIn(3);
        // One second past the end. The two marks stay, so a single ticket afterwards is the third
        // and brings the box.
        game.Skip(4);
        Assert.Equal((false, plain), (game.Get<IAdCampaign>().Active, Boost(game)));
        game.SpendTickets(1);
        Assert.Single(Opened);
    }

    [Fact]
    public void Adverts_before_the_lesson_on_managers_bring_one_box_in_the_first_quiet_moment_after_it()
    {
        bool learned = false;
        // Every lesson but the one on managers counts as completed; that one follows the variable,
        // so the test can finish it in the middle of the game.
        var tutorial = new StandIn<ITutorialBehaviour>()
            .Answer(lessons => lessons.IsTutorialStepCompleted(default), step => learned || step[0] is not TutorialStep.Managers);
        using var game = new GameDriver(Setup().Replace(tutorial));
        game.SpendTickets(4);
        // The open window keeps the moment from being quiet, so no box comes even though the
        // lesson is then completed.
        game.Click(nameof(ActivateSettingsWindow));
        learned = true;
        game.Pass(1);
        Assert.Empty(Opened);
        game.Restart();
        game.Pass(5);
        // Four tickets were spent before the lesson, yet one box is owed, and it outlasts the
        // restart.
        Assert.Single(Opened);
    }

    [Fact]
    public void A_city_has_a_campaign_of_its_own_with_its_own_box_and_reminder_which_its_next_event_begins_without()
    {
        using var game = new GameDriver(new GameSetup { City = CityEventType.Sky }.Replace(_lootboxes));
        double plain = Boost(game);
        game.SpendTickets(3);
        Assert.Equal(2 * plain, Boost(game));
        Assert.Equal(["PremiumLootboxSky"], Opened);
        game.Click(nameof(ActivateFactoryAdCampaignPanelButton));
        Assert.Contains(game.Texts(nameof(AdsCampaignWindow)), static text => text.Contains("Party box from the sky"));
        game.CloseWindows();
        Assert.Equal("sky", ((LocalAttribution)Platform.Attribution).SessionParameters["location"]);

        game.Host.Hide();
        // Checks only that these two reminders are among those scheduled while the game is hidden;
        // others may be there.
        Assert.Superset(
            new HashSet<string> { LocalizationController.Localize("Push.EndVip"), LocalizationController.Localize("Push.EndEventSky") },
            ((LocalNotifications)Platform.Notifications).Scheduled.Select(static reminder => reminder.Text).ToHashSet());
        game.Host.Show();

        game.Restart();
        Assert.False(game.Get<IAdCampaign>().Active);
        ((IResetEventData)game.Get<IAdCampaign>()).ResetEventData(game.EventOf(CityEventType.Sky));
        // The city is entered after its event data were reset, so time bought in the former event
        // must not carry over.
        game.Enter(CityEventType.Sky);
        Assert.False(game.Get<IAdCampaign>().Active);
    }

    private static double Boost(GameDriver game) => game.Get<IIncomeMod>().IncomeModifier(GameLocation.Factory, -1);

    private GameSetup Setup() => new GameSetup()
        .Sheet<BasicGameData>(static basic => (basic.AdsCampaignData.MinutesAddOnClick, basic.AdsCampaignData.MaxMinutesTime) = (30, 120))
        .Replace(_lootboxes);
}
