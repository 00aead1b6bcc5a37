/*
 * Answers that the investor is never there for a tap, and names the type of its game data. Its
 * methods do nothing when called.
 */
namespace Velmora.Game;

/// <summary>Brings a visitor with money.</summary>
[Pending]
public sealed class InvestorController : IInit, ITick, IGameDataConsumer, IInvestor, ITutorialControlled
{
    public Type ContainerType => typeof(BasicGameDataContainer);

    public bool IsInteractable => false;

    public void Init() { }

    public void Tick() { }

    public void AcquireGameData(IPartialGameDataContainer container) { }
}
