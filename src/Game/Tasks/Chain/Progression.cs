namespace Velmora.Game;

/// <summary>What a task counts. Rows of game data use these names.</summary>
public enum Progression
{
    Macro,
    Building,
    Client,
    Npc,
    Reward,
    Product,
    Prestige,
    Lootbox,
    Managers,
    Workshop,
    WorkProduct,
    CardManagers,
    SpaceSoft,
    SkySoft,
    AsiaSoft,
    WaterSoft,
    ManagerCoinsSpace,
    ManagerCoinsSky,
    ManagerCoinsAsia,
    ManagerCoinsWater,
    Optimization,
    Time,

    /// <summary>A task with it counts whatever fits otherwise.</summary>
    None,
}
