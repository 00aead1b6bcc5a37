namespace Velmora.Game;

/// <summary>What is saved of one of the office's collections: modules, recipes or pets. Several things may have one ID.</summary>
public sealed class PlayerOfficeModuleItemSnapshots : BaseSnapshots<PlayerOfficeModuleItemSnapshot, string>;

/// <summary>One module, recipe or pet; each uses what it needs of this.</summary>
public sealed class PlayerOfficeModuleItemSnapshot : BaseSnapshot<string>
{
    public int Level, UpgradePoints;
    public bool IsEquipped, IsUnlocked, IsNew;
}
