using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class DebugMenuTests
{
    /// <summary>
    /// Both are path prefixes: Texts on the bare path reads what lies beneath it, and a slash with
    /// a name picks a single control.
    /// </summary>
    private const string Tabs = $"{nameof(CheatsWindow)}/tabs", Items = $"{nameof(CheatsWindow)}/items";

    [Fact]
    public void Without_the_sandbox_no_click_and_no_key_reaches_it()
    {
        using var game = new GameDriver();
        // T is the key that sets the clock to 5 once the menu is enabled, so a scale of 1
        // afterwards shows that the press was ignored.
        foreach (var key in (Key[])[Key.T, Key.F5, Key.F8]) game.Host.Press(key);
        Assert.Equal((false, 1, null), (game.Sees(nameof(ActivateCheatsWindowButton)), Clock.Scale, game.Window));
    }

    [Fact]
    public void Every_tab_opens_and_tabs_of_one_name_are_one()
    {
        using var game = Open();
        string[] names = game.Texts(Tabs);
        // One comparison checks two rules: a repeated name would make the distinct copy shorter,
        // and a wrong order would differ from the sorted one. Case is ignored, so "CLOUD SAVE"
        // belongs between "City level" and "DailyTasks".
        Assert.Equal(names.Distinct().Order(StringComparer.InvariantCultureIgnoreCase), names);
        foreach (string name in names)
        {
            game.Click($"{Tabs}/{name}");
            Assert.NotEmpty(game.Texts(Items));
        }
        game.Click($"{Tabs}/General");
        Assert.Equal("TimeScale", game.Texts(Items)[0]);
        Assert.Contains("DUMP", game.Texts(Items));
    }

    [Fact]
    public void Every_feature_has_its_tab_in_the_factory_or_in_a_city()
    {
        string[] owners =
        [
            "AdCampain for current Location", "Analytics", "Battle Pass", "Blueprints", "Boosters", "Cascade offers", "City level", "CLOUD SAVE",
            "DailyTasks", "Dice Game", "Events", "Extras", "General", "Investor", "Leaderboard", "Lootboxes", "Managers", "Manufacturers",
            "MiniGame", "Money", "Notifications", "Park", "Pig bank", "Shop", "Special Delivery", "Tasks", "Transport", "Trees", "Tutorial",
            "VipClub", "Warehouse", "Workshop",
        ];
        var menu = new StandIn<IAddCheatTab>();
        using var game = new GameDriver(new GameSetup { Tier = 7, Offers = true, City = CityEventType.Asia }
            .Saved("workshop.stage", 3).Replace(menu));
        // Except leaves only owners without a tab, so additional tabs or several of one name do
        // not fail here.
        Assert.Empty(owners.Except(menu.Tabs().Select(static tab => tab.TabName)));
    }

    [Fact]
    public void Every_kind_of_item_does_what_its_owner_asks()
    {
        using var game = Open();
        var menu = game.Get<IAddCheatTab>();
        // All callbacks write into this one list, so the final comparison checks their order and
        // number as well as their values.
        List<string> heard = [];
        // The label item hands its setter over through its callback, which must have happened
        // before write("3") runs.
        Action<string> write = null!;
        menu.AddOnCertainTabOpenCallback("A trial", () => heard.Add("opened"));
        menu.RegisterTab(new CheatTab("A trial",
            new ButtonCheatItem("once", () => heard.Add("once"), DeleteOnClick: true),
            new ToggleCheatItem("lamp", on => heard.Add($"{on}"), InitState: true),
            new LabelCheatItem("count", given => write = given),
            new SelectorCheatItem("fruit", ["pear", "plum"], heard.Add, "fig", ResetOptionsOnCallback: true),
            new InputFieldCheatItem("word", heard.Add)));
        game.Click($"{Tabs}/A trial");
        // The tab is clicked a second time, yet the list expects a single "opened".
        game.Click($"{Tabs}/A trial");
        write("3");
        game.Click($"{Items}/once");
        // The lamp starts on, so one click reports "False" and leaves the text "OFF".
        game.Click($"{Items}/lamp");
        Choose("plum");
        // The same option is picked twice in a row, and both picks must be reported.
        Choose("plum");
        // The amended item replaces the one with the same name, and an option far down a list of
        // sixty must still be clickable.
        menu.AmendSelectorCheat("A trial", "fruit",
            new SelectorCheatItem("fruit", [.. Enumerable.Range(1, 60).Select(static n => $"nut {n}")], heard.Add, ""));
        Choose("nut 55");
        game.Click($"{Items}/word");
        // While the field has the input, T must not act as the speed key. The scale is still 1
        // after Enter, and only the later press outside the field raises it to 5.
        game.Host.Press(Key.T);
        game.Host.Type("42");
        game.Host.Press(Key.Enter);

        Assert.Equal(["opened", "once", "False", "plum", "plum", "nut 55", "42"], heard);
        Assert.Equal(["lamp", "OFF", "count:\n3", "fruit", "nut 55", "", "word"], game.Texts(Items));
        Assert.Equal(1, Clock.Scale);
        game.Host.Press(Key.T);
        Assert.Equal(5, Clock.Scale);

        void Choose(string option)
        {
            // The options appear under "open list" and not under the item, so each choice takes
            // two clicks on different paths.
            game.Click($"{Items}/fruit/options");
            game.Click($"open list/{option}");
        }
    }

    [Fact]
    public void A_loaded_dump_stays_out_of_the_cloud_and_the_testers_own_save_comes_back()
    {
        using var game = Open(new GameSetup { Crystals = 111 });
        game.Click($"{Tabs}/General");
        game.Click($"{Items}/DUMP");
        // The balance changes after the dump was written, so 111 identifies the dump and 222 the
        // tester's own save.
        game.Purse.Crystals = 222;
        // The error has to be announced before the load that raises it.
        game.ExpectError("SAVE LOADER IS ACTIVATED");
        UseLoader("Load the newest dump");
        Assert.Equal((111, true), (game.Purse.Crystals, CheatsController.IsSaveLoaderActive));

        game.Click(nameof(ActivateCheatsWindowButton));
        UseLoader("Back to my own save");
        Assert.Equal((222, false), (game.Purse.Crystals, CheatsController.IsSaveLoaderActive));

        // With the dump unreadable, loading must report a failure, and the 222 after the kill
        // shows that the own save was left alone.
        File.WriteAllText(Directory.GetFiles(Path.Combine(game.Host.DataFolder, "Marlowind"))[0], "garbage");
        game.Click(nameof(ActivateCheatsWindowButton));
        UseLoader("Load the newest dump");
        Assert.Contains(game.Texts(nameof(SaveLoaderWindow)), static text => text.Contains("Failed"));
        game.Kill();
        Assert.Equal(222, game.Purse.Crystals);

        // Needs the cheats window open. The scene change closes it, so callers click the cheats
        // button again before the next use.
        void UseLoader(string button)
        {
            game.Click($"{Tabs}/General");
            game.Click($"{Items}/Open save loader");
            game.Click($"{nameof(SaveLoaderWindow)}/{button}");
            game.AwaitScene();
        }
    }

    private static GameDriver Open(GameSetup? setup = null)
    {
        var game = new GameDriver((setup ?? new()).AtStart(static () => CheatsController.IsCheatsButtonActive = true));
        game.Click(nameof(ActivateCheatsWindowButton));
        return game;
    }
}
