/*
 * Spends exactly two dice moves, one by auto-play and one by hand, and tries a third. The sheets
 * fix every result, so the banners and the super game come at known points. Between moves the tour
 * waits for rewards and buttons, since the table is busy while a move runs.
 */
using System.Numerics;
using Velmora.Driver;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>The dice are rolled by hand and by auto-play, through a super game, until none is left.</summary>
public sealed class DiceTour() : TourCase(typeof(AutoPlayResultsPanel), typeof(InsufficientGameMovesPopup))
{
    protected override Vector2 Shape => RealGame.Wide;

    private const string Table = nameof(DiceGameUILayout);

    /// <summary>
    /// The only combination is 3 and 4 with chance 1, so each roll makes 7 steps. Two rolls make
    /// 14, the number set to start the super game.
    /// </summary>
    protected override GameSetup Setup => new GameSetup { City = CityEventType.Space }
        .Sheet<DiceGameCombinationData>(static row =>
            row.Items = [new() { Variation = ObjectArray.Parse<int>("3/4"), VariationChance = 1, Steps = 7 }])
        .Sheet<EventGameDataCommon>(static row =>
            (row.DiceGameBasicData.DefaultGameMovesAmount, row.DiceGameBasicData.SuperGameStartCounter) = (2, 14));

    protected override void Play()
    {
        Game.Click(nameof(ActivateDiceGameButton));
        Game.Click($"{Table}/auto");
        Game.See($"{Table}/banner.seven");
        Game.Picture("seven");
        Game.SitOut(nameof(AutoPlayResultsPanel));
        LookAt<AutoPlayResultsPanel>();
        Close<AutoPlayResultsPanel>();

        Game.Click($"{Table}/roll");
        Game.See($"{Table}/banner.seven");
        Game.Picture("super game");
        Game.SitOut(nameof(RewardEffect));
        Game.Picture("prize of the start");
        Game.SitOut("the end of the move", () => Game.Ask(static () => Sight.Find($"{Table}/close")!.Get<Button>()!.Interactable));

        // Both moves are used up, so this roll opens the popup instead.
        Game.Click($"{Table}/roll");
        LookAt<InsufficientGameMovesPopup>();
        Close<InsufficientGameMovesPopup>();
        Game.Click($"{Table}/close");
        Game.See(nameof(ActivateDiceGameButton));
    }
}
