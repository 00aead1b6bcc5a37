using Velmora.Driver;

namespace Velmora.Game.Tests;

/// <summary>What the tests of events do and ask over and over.</summary>
internal static class EventPlay
{
    public const double Hour = 3600, Day = 24 * Hour;

    /// <summary>Four goals, at 1000 and then each at ten times more, pay ten crystals and a hundred manager coins in turn. No rank pays.</summary>
    public static GameSetup WithPlainRewards(this GameSetup setup) => setup.WithGoals(
        [.. Enumerable.Range(1, 4).Select(static index => Goal(index, index % 2 == 1 ? "hard" : "managercoins", index % 2 == 1 ? 10 : 100))]);

    public static GameSetup WithGoals(this GameSetup setup, params EventRewards[] goals) => setup
        .Sheet<EventsRewardData>(city => city.Rewards = goals)
        .Replace(new StandIn<ILeaderboard>().Answer(it => it.GetActualRewards(null), (LeaderboardReward[]?)null));

    public static EventRewards Goal(int index, string reward, int amount, string second = "none", int secondAmount = 0) => new()
    {
        RewardIndex = index, SoftGoal = 100 * Math.Pow(10, index), TypeReward1 = reward,
        ValueReward1 = amount, TypeReward2 = second, ValueReward2 = secondAmount,
    };

    public static ICityEvent EventOf(this GameDriver game, CityEventType city) => game.Get<ICityEvents>().GetEventByType(city)!;

    public static CityEventType Place(this GameDriver game) => game.Get<ICityEvents>().CurrentCityEvent;

    public static void ClickAction(this GameDriver game) => game.Click($"{nameof(CityEventsWindow)}/action");

    /// <summary>The clock is moved under a game that is neither closed nor minimised, and a second passes.</summary>
    public static void MoveClock(this GameDriver game, double seconds)
    {
        DayChecker.Cheat = true;
        game.Host.DeviceTime = game.Host.DeviceTime.AddSeconds(seconds);
        game.Skip(3.3);
    }

    /// <summary>Closes whatever comes up, until the screen stays free.</summary>
    public static void ClearScreen(this GameDriver game)
    {
        do
        {
            game.CloseWindows();
            game.Skip(4.5);
        }
        while (game.Window is not null || QuietMoment.IsRewardShowing);
    }
}
