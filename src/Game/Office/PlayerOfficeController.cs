using System.Collections.ObjectModel;

namespace Velmora.Game;

/// <summary>Furnishes the player's office.</summary>
[Pending]
public sealed class PlayerOfficeController :
    IInit, IDatabaseUser, IGameDataConsumer, ISavable, IPlayerOfficeModifiers, IPlayerOfficeInventory, IPlayerOfficeState, IPlayerOfficeStatistics
{
    public Type ContainerType => typeof(PlayerOfficeDataContainer);

    public void Init() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) => RewardEffect.SetOfficeModules(((PlayerOfficeDataContainer)container).ModuleData);

    public void Save() { }

    public void Reset() { }

    public float GetOfficeEffectByType(PlayerOfficeItemEffectType effectType) => effectType switch
    {
        PlayerOfficeItemEffectType.TimeOfflineFactory or PlayerOfficeItemEffectType.TimeOfflinePark => 0,
        PlayerOfficeItemEffectType.TimeSuddenSale or PlayerOfficeItemEffectType.TimeADS => 0,
        _ => 1,
    };

    public void ActivateInventoryWindow(bool force) { }

    public int PrestigeDeltaToOpen => 0;

    public IReadOnlyDictionary<PlayerOfficeItemSlotType, (PlayerOfficeModuleItem? Module, float Effect)> GetEquippedModulesByType(
        params ReadOnlySpan<PlayerOfficeItemEffectType> effectTypes) => ReadOnlyDictionary<PlayerOfficeItemSlotType, (PlayerOfficeModuleItem?, float)>.Empty;

    public bool IsInit => false;

    public string? CollectRandomModuleItem(PlayerOfficeItemRarity rarity, int amount) => null;

    public int ModulesOfLevel(int level) => 0;

    public void CollectPlayerOfficeModuleItem(string source, string moduleId, int amount) { }

    public void ClaimPlayerOfficeReward(string rewardType, int amount, List<(double Amount, string Type)> rewards) { }
}
