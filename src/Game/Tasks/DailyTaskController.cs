namespace Velmora.Game;

/// <summary>Sets the tasks of the day, and rewards those of the week.</summary>
[Pending]
public sealed class DailyTaskController : IInit, ITick, IDatabaseUser, IGameDataConsumer, IFullReset
{
    public Type ContainerType => typeof(MiniGameDataContainer);

    public void Init() { }

    public void Tick() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void FullReset() { }
}
