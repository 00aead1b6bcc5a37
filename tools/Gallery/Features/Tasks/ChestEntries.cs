using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The game of chests, which can be played here for nothing, and its offers.</summary>
internal static class ChestEntries
{
    private static readonly BasicGameData.MiniGameData Steps = new() { QuantityX2LootboxesCount = 2, QuantityX4LootboxesCount = 4 };

    private static readonly ChestRoll Roll = new(1, 1,
        [ItemType.Key, ItemType.Rare, ItemType.Quantity, ItemType.Rare, ItemType.Quantity, ItemType.Rare, ItemType.Rare, ItemType.Key]);

    [Entry("chests", "tickets", "no tickets", "running")]
    private static void ShowGame(Stage stage)
    {
        var layout = stage.Area.Add<MiniGameUILayout>().Inset();
        var root = new SceneObject("game of chests", stage.Root).Add<MiniGameRoot>();
        root.Init(layout, _ => StartOver());
        root.Object.GetBelow<MiniGameCameraView>()!.Camera.Enabled = true;
        layout.Init(Start, Start, StartOver);
        layout.SetHardPrices(30, 130);
        layout.OnCrystalsChanged(640);
        layout.OnTicketsChanged(stage.View.State == "no tickets" ? 0 : 7);
        root.SetShown(true);
        if (stage.View.State == "running") ShowMidGame(root, layout);

        void Start(bool isSimpleGame) => root.StartGame(new ChestSession(Roll, Steps, isSimpleGame ? 1 : MiniGameController.MultiGames));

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
        window.CheckPurchasedOffers([.. offers.Skip(stage.View.State == "new" ? 0 : 1).Select(static offer => offer.ID)]);
        window.SetEndTime(GameTime.Now.AddHours(21.26f));
    }

    private static void ShowMidGame(MiniGameRoot root, MiniGameUILayout layout)
    {
        var session = new ChestSession(Roll, Steps, multiplier: 1);
        root.StartGame(session);
        foreach (int cube in (int[])[0, 2, 5]) layout.Btns[cube].Show(session.TakeItem());
        foreach (var item in (ItemType[])[ItemType.Quantity, ItemType.Rare]) layout.BarOf(item).SetValue(session.Found(item));
        root.Chest.StartKeyAnimation(1);
    }
}
