using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class ReminderTests
{
    private static List<Reminder> Scheduled => ((LocalNotifications)Platform.Notifications).Scheduled;

    [Fact]
    public void Minimising_plans_the_reminders_and_returning_takes_them_back()
    {
        using var game = new GameDriver(new GameSetup().Sheet<BasicGameData>(HalfAnHourForAnAdvert));
        game.Host.Hide();
        Assert.Equal([24 * 60, 72 * 60, 168 * 60, 10], ((string[])["24hours", "72hours", "168hours", "StartVip"]).Select(MinutesUntil));
        Assert.Equal(game.Get<IWelcomeReward>().TimeLimitMinutes, MinutesUntil("full"));
        game.Host.Show();
        game.Pass(1);
        Assert.Empty(Scheduled);

        // One ticket buys thirty minutes of advert campaign, so its end is announced at 30 and the
        // invitation to start one disappears.
        game.SpendTickets(1);
        game.Host.Hide();
        Assert.Equal((30, null), (MinutesUntil("EndVip"), MinutesUntil("StartVip")));
    }

    /// <summary>
    /// An advert doubles the income for its thirty minutes. A cost of 50 plain minutes is then
    /// earned in 25, and one of 100 takes 30 doubled minutes worth 60 plus 40 plain ones, which
    /// makes 70. 3.2 is raised to ten minutes, and 100,000 is too far off for a reminder.
    /// </summary>
    [Theory]
    [InlineData(3.2, 0, 10d)]
    [InlineData(50, 0, 50d)]
    [InlineData(50, 1, 25d)]
    [InlineData(100, 1, 70d)]
    [InlineData(100_000, 0, null)]
    public void The_next_tier_is_announced_for_when_the_absence_has_paid_for_it(double plainMinutes, int adverts, double? expected)
    {
        double income = 0;
        using var game = new GameDriver(new GameSetup { Money = 0, Medals = 1000 }.Sheet<BasicGameData>(HalfAnHourForAnAdvert)
            .Replace(new StandIn<IGetProductionIncome>().Answer(factory => factory.ProductionIncome, _ => income)));
        game.SpendTickets(adverts);
        // Solves for the income that pays the tier's cost in plainMinutes once PassiveIncomeMod1
        // has divided it. The money starts at 0, so the whole cost has to be earned.
        income = game.Get<IPrestige>().NextTierSoftCurrencyCost * game.Get<IWelcomeReward>().PassiveIncomeMod1 / plainMinutes;
        game.Host.Hide();
        Assert.Equal(expected, MinutesUntil("Move"));
    }

    [Fact]
    public void The_workshop_the_shop_and_the_club_have_reminders_of_their_own()
    {
        using var game = new GameDriver(new GameSetup()
            .Replace(new StandIn<IWorkshop>().Answer(workshop => workshop.TimeUntilComplete, ("EndOrderWorkshop", 1200)))
            .Replace(new StandIn<IShopController>().Answer(shop => shop.TimeUntilLootboxAppear, 5))
            .Replace(new StandIn<IVipClub>().Answer(club => club.Purchased, true).Answer(club => club.Type, VipClubType.Tickets)));
        game.Host.Hide();
        // 1200 seconds become 20 minutes, while the lootbox answer of 5 is expected at 10.
        Assert.Equal((20, 10), (MinutesUntil("EndOrderWorkshop"), MinutesUntil("Lootbox1")));
        Assert.Equal(DayChecker.GetSecondsUntilNextDay() / 60, MinutesUntil("RefreshTickets1"));
    }

    private static double? MinutesUntil(string name) =>
        Scheduled.Find(reminder => reminder.Title == LocalizationController.Localize($"Push.{name}.Title")) is { } found
            ? Math.Round((found.FireTime - Clock.DeviceTime).TotalMinutes)
            : null;

    private static void HalfAnHourForAnAdvert(BasicGameData basic) => basic.AdsCampaignData.MinutesAddOnClick = 30;
}
