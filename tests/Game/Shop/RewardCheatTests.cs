namespace Velmora.Game.Tests;

/// <summary>The debug tabs of the shop, its offers, and everything else that hands out rewards.</summary>
public sealed class RewardCheatTests
{
    private static readonly string[] InEveryCity = ["Office", "Shop", "VipClub", "Pig bank", "Boosters", "Lootboxes", "Battle Pass", "Tasks"];
    private static readonly string[] AtHome = ["Trees", "Park", "Cascade offers", "Special Delivery", "DailyTasks", "MiniGame"];

    /// <summary>What these items write for the tester, at the level of errors.</summary>
    private static readonly string[] Answers =
    [
        "Workshop campaign is not", "StartDate:", "VIP CLUB FORCED STATE",
        "Lootbox opened fast", "First:", "Task blocks in test", "Tasks remaining", "CHEAT: Task",
        "CascadeOffersDates", "You can now only cheat", "incorrect parameters",
    ];

    [Theory]
    [InlineData(CityEventType.None)]
    [InlineData(CityEventType.Sky)]
    public void Every_item_can_be_used_and_the_game_starts_again_afterwards(CityEventType city)
    {
        var cheats = new StandIn<IAddCheatTab>();
        var setup = new GameSetup { Tier = 6, City = city, Offers = true }.Saved("workshop.stage", 3).Replace(cheats);
        using var game = new GameDriver(Answers.Aggregate(setup, static (all, answer) => all.ExpectError(answer)));
        int ofEarlierScenes = cheats.Tabs().Length;
        game.Restart();
        game.Settle();
        var tabs = cheats.Tabs()[ofEarlierScenes..];

        foreach (string tab in city == CityEventType.None ? [.. InEveryCity, .. AtHome] : InEveryCity)
        {
            var items = tabs.ItemsOf(tab);
            Assert.True(items.Length > 0, $"No tab {tab}");
            foreach (var item in items)
            {
                Use(item);
                game.Skip(.3);
            }
            game.Skip(11);
            game.Get<IMiniGameController>().CloseMiniGame();
            game.Settle();
        }
        game.Restart();
        game.Settle();
    }

    private static void Use(CheatItem item)
    {
        switch (item)
        {
            case ButtonCheatItem button: button.OnClick(); break;
            case ToggleCheatItem toggle: toggle.OnValueChanged(!toggle.InitState); break;
            case SelectorCheatItem selector: selector.OnValueChanged(selector.Options[^1]); break;
            case InputFieldCheatItem field: Array.ForEach(["no number", "21"], field.OnEntered); break;
        }
    }
}
