namespace Velmora.Game;

/// <summary>What is saved of the tasks of the battle pass.</summary>
public sealed class BattlePassTaskSnapshots : BaseSnapshots<BattlePassTaskSnapshot, string>;

/// <summary>One task, which may be done several times.</summary>
public sealed class BattlePassTaskSnapshot : BaseSnapshot<string>
{
    public TaskTypesBP Type;
    public double CurrentProgress;
    public int Progression;

    /// <summary>Points for each time.</summary>
    public int Reward;
    public int NumberRepeat, CurrentNumberRepeat;

    public bool IsFinished => CurrentNumberRepeat >= NumberRepeat;
}

/// <summary>What a task of the battle pass counts.</summary>
public enum TaskTypesBP
{
    Return,
    treesPick,
    treesWater,
    collectCoinsManagers,
    collectCredits,
    expendHard,
    makeOrdersWorkshop,
    makeOrders,
    openSalesLootbox,
    openRecipeLootbox,
    openFreeLootbox,
    openPremiumLootbox,
    openPMLootbox,
    openWorkshopLootbox,
    openSpecialDelivery,
    increaseManagers,
    increaseWorkshopPrints,
    increaseParkPrints,
    lookRewardADS,
    buyShop,
    openLeaderboard,
    openModuleLootbox,
}
