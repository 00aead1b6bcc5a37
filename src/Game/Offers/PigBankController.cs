/*
 * Names PigBankDataContainer as the game data it consumes and answers the calls of its interfaces.
 * It holds no state, so Add, Save and Reset leave nothing behind for one another.
 */
namespace Velmora.Game;

/// <summary>Fills the pig bank while the player spends.</summary>
[Pending]
public sealed class PigBankController : IInit, IDatabaseUser, IGameDataConsumer, ISavable, IPigBank, ITutorialControlled
{
    public Type ContainerType => typeof(PigBankDataContainer);

    public bool Is081ActiveInTest => false;

    public void Init() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void Save() { }

    public void Reset() { }

    public void CheckDelayedEffect() { }

    public void Add(int count, string actionGroup) { }
}
