namespace Velmora.Game;

/// <summary>Runs the dice game.</summary>
[Pending]
public sealed class DiceGameController : IInit, ILateInit, ITick, IDatabaseUser, IGameDataConsumer, IDiceGame
{
    public Type ContainerType => typeof(DiceGameDataContainer);

    public void Init() { }

    public void LateInit() { }

    public void Tick() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }
}
