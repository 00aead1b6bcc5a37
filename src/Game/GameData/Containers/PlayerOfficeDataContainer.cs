/*
 * Gathers the office's modules with their upgrades and recipes, its pets and its boxes in tables
 * with string keys.
 */
namespace Velmora.Game;

/// <summary>The data of the office.</summary>
public sealed class PlayerOfficeDataContainer : IPartialGameDataContainer
{
    public readonly PlayerOfficeBasicGameData[] PlayerOfficeBasicGameData = [];
    public readonly StringKeyArray<PlayerOfficeModuleData> ModuleData = new([]);
    public readonly StringKeyArray<PlayerOfficeModuleUpgradeData> ModuleUpgradeData = new([]);
    public readonly StringKeyArray<PlayerOfficeModuleRecipeData> ModuleRecipeData = new([]);
    public readonly StringKeyArray<PlayerOfficePetData> PetData = new([]);
    public readonly StringKeyArray<PlayerOfficeLootboxData> LootboxData = new([]);
    public readonly StringKeyArray<ABTestData> ABData = new([]);

    /// <summary>
    /// Needs a first row. ShopDataContainer.OfficeBasic does the same with an array of its own.
    /// </summary>
    public PlayerOfficeBasicGameData Basic => PlayerOfficeBasicGameData[0];
}
