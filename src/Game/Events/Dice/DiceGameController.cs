using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Runs the dice game.</summary>
[Pending]
public sealed class DiceGameController : IInit, ILateInit, ITick, IDatabaseUser, IGameDataConsumer, IDiceGame
{
    public Type ContainerType => typeof(DiceGameDataContainer);

    /// <summary>The player is in it.</summary>
    public static bool IsGameActive => false;

    public void Init() { }

    public void LateInit() { }

    public void Tick() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void HideGame() { }

    public void CollectGameMoves(int moves) { }

    public void ShowGame() { }

    public void MakeMove() { }

    public void AddGameMovesCounterText(TextLabel text, bool withSprite) { }
}
