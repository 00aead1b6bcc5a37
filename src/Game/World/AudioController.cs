namespace Velmora.Game;

/// <summary>Plays music and sounds.</summary>
[Pending]
public sealed class AudioController : IInit, ITick, IDatabaseUser, IGameDataConsumer, IAudioController
{
    public Type ContainerType => typeof(SoundDataContainer);

    public void Init() { }

    public void Tick() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }
}
