namespace Velmora.Game;

/// <summary>Fills and opens boxes of rewards.</summary>
[Pending]
public sealed class LootboxesController : IInit, ITick, IDatabaseUser, IGameDataConsumer, ISavable, IResetEventData, ILootboxes
{
    /// <summary>A lootbox is being opened.</summary>
    public static bool IsLootboxWindowActive => false;

    public Type ContainerType => typeof(LootboxesDataContainer);

    public void Init() { }

    public void Tick() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void Save() { }

    public void Reset() { }

    public void ResetEventData(ICityEvent startedEvent) { }

    public LootboxInstance Generate(string id, LootboxActionBy actionBy) => new() { ID = id };

    public void Open(LootboxInstance loot, Action onCompleted, bool noAnim, bool closingMuted) => onCompleted();

    public void Open(string id, LootboxActionBy actionBy, Action? onCompleted, bool noAnim) => onCompleted?.Invoke();
}
