namespace Velmora.Game;

/// <summary>What multiplied the income of a machine when that income was last asked for.</summary>
public interface IManufacturerMods
{
    IManufacturerManager? ManufacturerManager { get; }

    /// <summary>In the order in which they are shown; null for those that this city does not have.</summary>
    IReadOnlyList<IVipManager?> VipManagers { get; }

    IReadOnlyList<ParkTradePost> ParkTradePosts { get; }

    /// <summary>The trees that work for this machine; null where there is none.</summary>
    IReadOnlyList<string?> TreeIds { get; }

    double OverallMod { get; }

    double ManagerMod { get; }

    float VipManagersMod { get; }

    float TradePostsMod { get; }

    float TreesMod { get; }

    float PlayerOfficeMod { get; }

    /// <summary>The things in the office that work for this machine, by their places.</summary>
    IReadOnlyDictionary<PlayerOfficeItemSlotType, (PlayerOfficeModuleItem? Module, float Effect)> GetModules();
}
