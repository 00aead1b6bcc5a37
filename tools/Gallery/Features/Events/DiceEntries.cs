/*
 * Runs a playable dice game and shows its results and no-moves windows with sample data. ShowGame
 * builds layout and root, joins them with Init, and passes the local Roll as the layout's
 * callback. Roll, the super-game switch and the setup share the captured sector and isSuper, so
 * the game keeps its place between rolls.
 */
using System.Collections;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The dice game, which can be played here for nothing, and its two windows.</summary>
internal static class DiceEntries
{
    private const int Needed = 50;

    [Entry("dice", "space", "sky", "asia", "water", "double", "seven", "super", "no moves")]
    private static void ShowGame(Stage stage)
    {
        string state = stage.View.State;
        // States that name no city, such as "double" or "super", fall back to Space.
        var city = Enum.TryParse(state, ignoreCase: true, out CityEventType named) ? named : CityEventType.Space;
        var data = GameDataBase.Load<GameData>(GameDataBase.GameDataID);
        var sectors = data.Get<DiceGameRewardsData>($"Event{city}").Items;
        var cup = new DiceCup(data.GetAll<DiceGameCombinationData>(), new(), new DiceGameSnapshot());
        var (sector, isSuper) = (2, state == "super");

        Variant.Current = Theme.Of(city).Name;
        var layout = stage.Area.In(Theme.Of(city)).Add<DiceGameUILayout>().Inset();
        DiceGameRoot.Build(stage.Root, city);
        var root = stage.Root.GetBelow<DiceGameRoot>(inactiveToo: true)!;
        root.Init(layout, sectors, static () => 50_000);
        root.Object.GetBelow<DiceGameCamera>()!.Camera.Enabled = true;
        root.Show(sector, isSuper);
        // The switch flips isSuper before passing it on, so later rolls use the new mode too.
        layout.Init(Roll, () => root.SwitchToSuperGame(isSuper = !isSuper), static _ => { }, static () => { });
        layout.ShowBalances(12.6e6, 1240, 385);
        layout.UpdateEventEndTime(38 * 3600 + 840);
        layout.ShowSuperGameCounter(isSuper ? Needed : 32, Needed);
        // "no moves" has zero moves and both counts of FreeRolls at 2, with an end time 5.4 hours
        // ahead; other states have 14 moves.
        layout.RefreshButtons(state == "no moves"
            ? new DiceButtons(0, false, false) { FreeRolls = (2, 2), FreeRollEndTime = GameTime.Now.AddHours(5.4f) }
            : new DiceButtons(14, isSuper, false) { FreeRolls = (0, 2) });
        if (state is "double" or "seven") root.Run(KeepBanner(layout, $"banner.{state}"));
        // The city's enum value picks the dice, and the gap of 2 keeps them from being a double.
        if (state != "no moves") root.Cubes.ThrowDices(state == "double" ? (5, 5) : ((int)city, (int)city + 2), fastAnimations: true);

        void Roll()
        {
            // The first throw is passed as a value and cup.Roll as a function, so the prediction
            // can ask for more throws.
            var move = DiceMove.Prediction(cup.Roll(), cup.Roll, sector, sectors, isSuper);
            root.Show(sector, isSuper);
            root.Play(move, autoPlayMove: 0, static _ => { }, root.Car.RewardAnimation);
            // The next roll starts where this one ended.
            sector = move.EndSector;
        }
    }

    private static IEnumerator KeepBanner(DiceGameUILayout layout, string banner)
    {
        // Has no end of its own: it shows the banner again every 2.3 seconds to keep it in view.
        while (true)
        {
            layout.ShowBanner(banner, fastAnimations: false);
            yield return Wait.Seconds(2.3);
        }
    }

    [Entry("dice-results", "many", "few", "pages")]
    private static void ShowResults(Stage stage)
    {
        (double, string)[] rewards =
        [
            (1.25e6, "softSpace"), (3, "cubes"), (2, "managerCard#Storage.Manager.Space"), (25, "managercoinsSpace"), (3, "hard"),
            (1, "FreeLootboxSpace"),
            .. SampleManagers.Roster().All.Take(9).Select(static manager => (2d, LootKeys.Of(LootKeys.ManagerCard, manager.ID))),
        ];
        // "many" takes the six fixed rewards and four manager cards, so the roster needs at least
        // four managers or the range throws.
        int kinds = stage.View.State switch { "few" => 2, "many" => 10, _ => rewards.Length };
        stage.Open<AutoPlayResultsPanel>().ShowAutoPlayResults(new DiceWinnings(
            Array.ConvertAll(rewards[..kinds], static won => (won.Item1, Reward.Parse(won.Item2))), Moves: 7, Laps: 3));
    }

    [Entry("dice-no-moves")]
    private static void ShowNoMoves(Stage stage) => stage.Open<InsufficientGameMovesPopup>().Activate();
}
