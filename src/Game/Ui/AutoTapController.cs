namespace Velmora.Game;

/// <summary>Presses a button again and again while a finger rests on it.</summary>
[Pending]
public sealed class AutoTapController : IInit, IGameDataConsumer, IAutoTap
{
    public Type ContainerType => typeof(BasicGameDataContainer);

    public void Init() { }

    public void AcquireGameData(IPartialGameDataContainer container) { }
}
