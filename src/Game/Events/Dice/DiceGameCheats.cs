using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The testers' tab of the dice game.</summary>
internal static class DiceGameCheats
{
    private const int MostSteps = 49;

    /// <param name="change">Applies a change to what is saved, and shows it.</param>
    public static CheatTab Tab(IDiceGame game, Action throwForNothing, Action reset, Action<Action<DiceGameSnapshot>> change) => new("Dice Game",
        new ButtonCheatItem("Make move", throwForNothing, Colour.Hex("00FF00")),
        new ButtonCheatItem("Flush weights", () => change(static saved => saved.DynamicWeights = []), Colour.Hex("FF0000")),
        new ButtonCheatItem("Reset", reset, Colour.Hex("FF0000")),
        Number("Add\ngame moves", game.CollectGameMoves),
        Number("Super game\ncounter", steps => change(saved => saved.SuperGameCounter = Math.Clamp(steps, 1, MostSteps))),
        Number("Set sector", sector => change(saved => saved.Park(Math.Clamp(sector, 0, DiceMove.SectorCount - 1)))));

    private static InputFieldCheatItem Number(string name, Action<int> use) => new(name, text =>
    {
        if (int.TryParse(text, out int number)) use(number);
    });
}
