/*
 * Fulfils its input interfaces with empty bodies: starting, ticking and receiving game data change
 * nothing, and only the container type is answered.
 */
namespace Velmora.Game;

/// <summary>Finds out what the player's fingers mean.</summary>
[Pending]
public sealed class InputController : IInit, ITick, IGameDataConsumer, IInputTutorialBehaviour, IInputListener, IInputBehaviour, ITutorialControlled
{
    public Type ContainerType => typeof(BasicGameDataContainer);

    public void Init() { }

    public void Tick() { }

    public void AcquireGameData(IPartialGameDataContainer container) { }
}
