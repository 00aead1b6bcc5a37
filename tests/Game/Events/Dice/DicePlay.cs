namespace Velmora.Game.Tests;

/// <summary>Sets up the dice game for a test.</summary>
internal static class DicePlay
{
    public const string Table = nameof(DiceGameUILayout);

    extension(GameDriver game)
    {
        public DiceGameController Dice => (DiceGameController)game.Get<IDiceGame>();

        public DiceGameRoot DiceBoard => game.Get<LocationView>().GetDiceGameRoot()!;

        public void OpenDice() => game.Click(nameof(ActivateDiceGameButton));

        /// <summary>Waits for the car, and then for the cards of what it brought.</summary>
        public void AwaitDiceMove() => game.SkipUntil(() => !game.Dice.IsMoveInProgress && !QuietMoment.IsRewardShowing, 60);
    }

    public static DiceGameVariationData Pair(string faces)
    {
        var pair = ObjectArray.Parse<int>(faces);
        return new DiceGameVariationData { Variation = pair, VariationChance = 10, Steps = pair.Objects.Sum() };
    }

    /// <summary>Every throw is a one and a two. Sector n pays n + 1 crystals, and a hundred more in the super game.</summary>
    public static GameSetup DiceSetup(int moves, int stepsToSuperGame = 50, params (int Sector, string Reward, float Value)[] others) =>
        new GameSetup { City = CityEventType.Space, Crystals = 0 }
            .Sheet<DiceGameCombinationData>(static row => row.Items = [Pair("1/2")])
            .Sheet<EventGameDataCommon>(row =>
                (row.DiceGameBasicData.DefaultGameMovesAmount, row.DiceGameBasicData.SuperGameStartCounter) = (moves, stepsToSuperGame))
            .Sheet<DiceGameRewardsData>(board => board.Items = [.. Enumerable.Range(0, DiceMove.SectorCount).Select(index =>
            {
                var (_, reward, value) = others.FirstOrDefault(other => other.Sector == index, (index, "hard", index + 1));
                return new DiceGameRewardDataItem { CommonReward = reward, CommonValue = value, SuperReward = "hard", SuperValue = index + 101 };
            })]);
}
