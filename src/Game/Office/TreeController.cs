/*
 * Answers every question about trees with a fixed, neutral reply: effects are 1, no tree is found
 * for an effect, nothing can be upgraded or dropped, and each bush is Hidden. It holds no state,
 * so acquiring, saving and collecting do nothing and calls may come in any order.
 */
namespace Velmora.Game;

/// <summary>Keeps the player's trees.</summary>
[Pending]
public sealed class TreeController : IInit, ILateInit, IDatabaseUser, IGameDataConsumer, ISavable, ITrees
{
    public Type ContainerType => typeof(TreesDataContainer);

    public void Init() { }

    public void LateInit() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void Save() { }

    public void Reset() { }

    /// <summary>
    /// The empty accessors drop each handler, so subscribing is allowed but holds no reference and
    /// brings no call.
    /// </summary>
    public event Action? OnUpgrade { add { } remove { } }

    public float GetTreeEffect(string entity, TreeEffectType effect) => 1;

    public float GetTreeEffectById(string id) => 1;

    public (string Icon, Rarity Rarity, int Level) GetTreeLook(string id) => ("reward/tree", Rarity.Rare, 0);

    public string? GetTreeIdByEffect(string entity, TreeEffectType effect) => null;

    public BushUIViewState GetBushUIViewState(string treeId) => BushUIViewState.Hidden;

    public bool IsAnyTreeUpgradable => false;

    public string? RandomTreeCollectCards(TreeRarity rarity, int amount) => null;

    public bool CanDropTreeCards(string treeId) => false;

    public void CollectCards(string treeId, int amount) { }
}
