/*
 * Sets up a playable game of chests and the window of its offers. ShowGame joins a layout, which
 * holds the buttons, to a scene root, which runs the rounds; a button calls Start, Play wraps the
 * fixed roll in a new session, and StartOver resets the root. The roll and step counts are shared
 * by all rounds, so each game has the same outcome.
 */
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The game of chests, which can be played here for nothing, and its offers.</summary>
internal static class ChestEntries
{
    private static readonly BasicGameData.MiniGameData Steps = new() { QuantityX2LootboxesCount = 2, QuantityX4LootboxesCount = 4 };

    /// <summary>
    /// Eight items, as many as the cubes listed for the "open" state, which thus uses up the roll;
    /// "running" lists three and leaves five.
    /// </summary>
    private static readonly ChestRoll Roll = new(1, 1,
        [ItemType.Key, ItemType.Rare, ItemType.Quantity, ItemType.Rare, ItemType.Quantity, ItemType.Rare, ItemType.Rare, ItemType.Key]);

    [Entry("chests", "tickets", "no tickets", "running", "open")]
    private static void ShowGame(Stage stage)
    {
        string state = stage.View.State;
        var layout = stage.Area.Add<MiniGameUILayout>().Inset();
        var root = new SceneObject("game of chests", stage.Root).Add<MiniGameRoot>();
        // The last handler starts the game over, except in "open", where it does nothing so that
        // the finished round stays in view.
        root.Init(layout, static () => { }, state == "open" ? static _ => { } : _ => StartOver());
        root.Object.GetBelow<MiniGameCameraView>()!.Camera.Enabled = true;
        layout.Init(Start, Start, StartOver);
        layout.SetHardPrices(30, 130);
        layout.OnCrystalsChanged(640);
        layout.OnTicketsChanged(state == "no tickets" ? 0 : 7);
        root.SetShown(true);
        // Play comes after both Init calls and SetShown, since it starts the round on the root
        // they prepare. The braces add to the round's own Cubes, which marks these as opened from
        // the start.
        if (state == "running") Play(new ChestRound(Roll, 1, ByHard: false) { Cubes = { 0, 2, 5 } });
        if (state == "open") Play(new ChestRound(Roll, 1, ByHard: false) { Cubes = { 0, 2, 5, 11, 4, 7, 9, 6 } });

        // The layout's flag decides the number of games: 1 when simple, otherwise MultiGames.
        void Start(bool isSimpleGame) => Play(new ChestRound(Roll, isSimpleGame ? 1 : MiniGameController.MultiGames, ByHard: false));

        void Play(ChestRound round) => root.StartGame(new ChestSession(round, Steps));

        // Hiding and showing again is the whole reset; no session is started until a button asks
        // for one.
        void StartOver()
        {
            root.SetShown(false);
            root.SetShown(true);
        }
    }

    [Entry("chest-offers", "new", "one bought")]
    private static void ShowOffers(Stage stage)
    {
        var offers = MiniGameOfferFamily.OffersOf(new TimedOfferEntries.Sheets().Data);
        var window = stage.Open<MiniGameOfferWindow>();
        window.InitOffers(offers);
        // Despite the method's name, the list holds the offers still for sale: "new" passes every
        // id, "one bought" leaves out the first.
        window.CheckPurchasedOffers([.. offers.Skip(stage.View.State == "new" ? 0 : 1).Select(static offer => offer.ID)]);
        window.SetEndTime(GameTime.Now.AddHours(21.26f));
    }
}
