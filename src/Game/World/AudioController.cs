namespace Velmora.Game;

/// <summary>Plays music and sounds.</summary>
[Pending]
public sealed class AudioController : IInit, ITick, IDatabaseUser, IGameDataConsumer, IAudioController
{
    public Type ContainerType => typeof(SoundDataContainer);

    public static void CallTrigger(string trigger) { }

    /// <summary>Lets the city be heard again when a scene has started.</summary>
    public static void RestoreSoundsOnGameStart() { }

    public void Init() { }

    public void Tick() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }
}
