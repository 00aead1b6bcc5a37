namespace Velmora.Game;

/// <summary>A piece of office equipment and its effects, each with its value at level 1 and what every further level adds.</summary>
public sealed class PlayerOfficeModuleData : IGDDDataTypeString
{
    public string ItemID = "";
    public PlayerOfficeItemSlotType ItemSlot;
    public string SetID = "";
    public PlayerOfficeItemRarity Rarity;

    /// <summary>What it gives at level 1 when another one is upgraded with it.</summary>
    public int BaseUpgradePoints;
    public int MaximumLevel;
    public PlayerOfficeItemEffectType Effect1Type;
    public int Effect1BaseValue, Effect1UpgradeValue;
    public PlayerOfficeItemEffectType Effect2Type;
    public int Effect2BaseValue, Effect2UpgradeValue;
    public PlayerOfficeItemEffectType Effect3Type;
    public int Effect3BaseValue, Effect3UpgradeValue;
    public PlayerOfficeItemEffectType Effect4Type;
    public int Effect4BaseValue, Effect4UpgradeValue;
    public PlayerOfficeItemEffectType Effect5Type;
    public int Effect5BaseValue, Effect5UpgradeValue;
    private PlayerOfficeItemEffectType[]? _effectTypes;

    public string ID => ItemID;

    /// <summary>In the order of the columns, without empty ones.</summary>
    public PlayerOfficeItemEffectType[] EffectTypes => _effectTypes ??=
        [.. new[] { Effect1Type, Effect2Type, Effect3Type, Effect4Type, Effect5Type }.Where(static type => type != PlayerOfficeItemEffectType.None)];

    /// <summary>Of the first column with this effect; 0 without one.</summary>
    public int GetEffectBaseValue(PlayerOfficeItemEffectType type) => ValuesOf(type).Base;

    /// <summary>Of the first column with this effect; 0 without one.</summary>
    public int GetEffectUpgradeValue(PlayerOfficeItemEffectType type) => ValuesOf(type).Upgrade;

    private (int Base, int Upgrade) ValuesOf(PlayerOfficeItemEffectType type) =>
        type == Effect1Type ? (Effect1BaseValue, Effect1UpgradeValue)
        : type == Effect2Type ? (Effect2BaseValue, Effect2UpgradeValue)
        : type == Effect3Type ? (Effect3BaseValue, Effect3UpgradeValue)
        : type == Effect4Type ? (Effect4BaseValue, Effect4UpgradeValue)
        : type == Effect5Type ? (Effect5BaseValue, Effect5UpgradeValue)
        : default;
}

/// <summary>Where a piece of equipment stands.</summary>
public enum PlayerOfficeItemSlotType
{
    None,
    Garden,
    Furniture,
    Wall,
    Car,
    Logo,
    Character,
}

public enum PlayerOfficeItemRarity
{
    Common,
    Rare,
    Epic,
    Legendary,
    Excellent,
    Disabled,
}

/// <summary>What equipment does: times add minutes or seconds, all others percent.</summary>
public enum PlayerOfficeItemEffectType
{
    None,
    IncomePickers,
    IncomeLine1,
    IncomeLine2,
    IncomeLine3,
    SpeedLoaders,
    IncomeOrders,
    SpeedPickers,
    TimeOfflineFactory,
    TimeSuddenSale,
    IncomeExpress,
    IncomeADS,
    TimeADS,
    IncomePark,
    IncomeFactory,
    TimeOfflinePark,
    MedalWorkshop,
    ExpWorkshop,
}
