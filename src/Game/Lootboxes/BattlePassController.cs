/*
 * Meets its interfaces with empty methods; ContainerType alone gives an answer,
 * BattlePassContainer, and no call here reads or changes any state.
 */
namespace Velmora.Game;

/// <summary>Runs the season: its tasks, levels and rewards.</summary>
[Pending]
public sealed class BattlePassController : IInit, IDatabaseUser, IGameDataConsumer, ISavable, IBattlePassPurchase, ITutorialControlled
{
    public Type ContainerType => typeof(BattlePassContainer);

    public void Init() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void Save() { }

    public void Reset() { }
}
