namespace Velmora.Desktop.Tests;

/// <summary>Goes through the whole game as a player does, and leaves pictures of the way beside the test's results.</summary>
public sealed class TourTests : IDisposable
{
    private const string Hud = "BottomPanelHolder", Loading = "LoadCanvas";

    private static readonly string Pictures = Path.Combine(AppContext.BaseDirectory, "../../../TestResults/tour");

    private const string Production = "ActivateProductionWindowButton";

    /// <summary>The buttons that lead from the HUD to each window.</summary>
    private static readonly (string[] Way, string Window)[] Windows =
    [
        (["ActivateShopWindowButton"], "ShopWindow"),
        (["ActivateManagersWindowButton"], "ManagersWindow"),
        ([Production], "EquipmentWindow"),
        ([Production, "ActivateTransportTabButton"], "TransportingWindow"),
        ([Production, "ActivateStatisticsWindowButton"], "StatisticsView"),
        (["ActivateWarehousePanelButton"], "WarehouseUiView"),
        (["ActivatePrestigeWindowButton"], "PrestigeWindow"),
    ];

    private readonly string data = Directory.CreateTempSubdirectory("velmora-tour-").FullName;

    public TourTests()
    {
        if (Directory.Exists(Pictures)) Directory.Delete(Pictures, true);
        Directory.CreateDirectory(Pictures);
    }

    public void Dispose() => Directory.Delete(data, true);

    [TourFact]
    public void A_player_finds_his_way_through_the_game()
    {
        using var desktop = new SpareDesktop(560, 1000);
        using (var game = new PlayedGame(desktop, data, Pictures))
        {
            AnswerFirstQuestions(game);
            Enter(game, "factory");
            LookRound(game);
            LookAtMoney(game);
            foreach (var (way, window) in Windows) Visit(game, way, window);
            Leave(game, desktop);
            game.Quit();
        }
        using (var game = new PlayedGame(desktop, data, Pictures))
        {
            Enter(game, "second start");
            game.Quit();
        }
    }

    private static void AnswerFirstQuestions(PlayedGame game)
    {
        const string Languages = "ChooseLanguageWindow", Privacy = "PrivacyWindowView";
        game.Click($"{Languages}/日本語");
        game.See($"{Languages}/言語");
        game.Picture("language");
        game.Click($"{Languages}/English");
        game.Click($"{Languages}/OK");
        game.See(Privacy);
        game.Picture("privacy");
        game.Click($"{Privacy}/ButtonLook");
    }

    private static void Enter(PlayedGame game, string step)
    {
        game.See(Hud);
        game.SeeNo(Loading);
        game.Picture(step);
    }

    private static void LookRound(PlayedGame game)
    {
        const string Ground = "ModelView";
        var before = game.See(Ground);
        game.Drag(new(270, 480), new(150, 100));
        var there = game.See(Ground);
        Assert.NotEqual(before, there);
        game.Picture("elsewhere");

        for (int notch = 0; notch < 5; notch++) game.Do("click 4");
        Assert.NotEqual(there, game.See(Ground));
        game.Picture("near");
    }

    private static void LookAtMoney(PlayedGame game)
    {
        const string Arrow = "CurrenciesDropdown/Button", Menu = "CurrenciesDropdown/column";
        game.Click(Arrow);
        game.See(Menu);
        game.Picture("money");
        game.Click(Arrow);
        game.SeeNo(Menu);
    }

    private static void Visit(PlayedGame game, string[] way, string window)
    {
        foreach (string button in way) game.Click(button);
        game.See(window);
        game.Picture(window);
        Scroll(game, window);
        game.Click($"{window}/WindowCloser");
        game.SeeNo(window);

        foreach (string button in way) game.Click(button);
        game.See(window);
        game.Do("key Escape");
        game.SeeNo(window);
    }

    /// <summary>Looks at the end of a list that is longer than its window.</summary>
    private static void Scroll(PlayedGame game, string window)
    {
        string list = $"{window}/ScrollView", rows = $"{list}/column";
        if (game.Find(list) is not { } view || game.See(rows) is var before && before.High.Y <= view.High.Y) return;
        game.Point(view.Middle);
        game.Do("click 5");
        Assert.True(game.See(rows).Low.Y < before.Low.Y, $"The wheel does not move the list of {window}.");
        game.Picture($"{window} below");
    }

    private static void Leave(PlayedGame game, SpareDesktop desktop)
    {
        desktop.Do("search --onlyvisible --name ^Velmora$ windowminimize");
        game.Wait("an empty desktop", () => game.SavePicture("minimised") > .9);
        desktop.Do("search --name ^Velmora$ windowactivate");
        game.See(Hud);
        game.Picture("back");
    }
}
