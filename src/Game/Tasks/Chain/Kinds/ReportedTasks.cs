namespace Velmora.Game;

/// <summary>Open boxes.</summary>
public sealed class OpenLootBoxTask : TaskEntity
{
    public override bool HasHint => Services.Shop.LootboxesContent.Object.Parent!.ActiveSelf;
}

/// <summary>Sell products in orders.</summary>
public sealed class SellProductTask : TaskEntity;

/// <summary>What a running factory does by itself: making products, picking and watering. There is no place to lead the player to.</summary>
public sealed class RoutineWorkTask : TaskEntity
{
    public override bool HasHint => false;
}

/// <summary>Have trucks bring berries, or keep them all awake for so many seconds. The player is led to one that sleeps.</summary>
public sealed class TruckTask : TaskEntity
{
    public override bool HasHint => !IsAbout("berryTruck") || Services.Trucks.HasIdleAndInactiveEntities;
}

/// <summary>Collect money, cards or materials. A goal of coins is written as minutes of income, and fixed when the task is first seen.</summary>
public sealed class CollectBuildMaterialsTask : TaskEntity
{
    /// <summary>The least that it asks for, of the price of the next tier: a new factory earns next to nothing.</summary>
    private const double LeastShareOfTier = .002;

    private bool _hasGoal;

    public override bool HasHint => false;

    private bool CountsCoins => IsAbout("soft") && (Progression == Progression.None || $"{Progression}".Contains("Soft", StringComparison.Ordinal));

    internal override void Init()
    {
        if (_hasGoal || !CountsCoins) return;
        _hasGoal = true;
        double least = Services.CityEvents.InEventCity ? 0 : Services.Prestige.NextTierSoftCurrencyCost * LeastShareOfTier;
        EndValue = Math.Max(Services.Income.ProductionIncome * Data.Levels, least);
    }

    internal override void Restore(TaskSavedValues saved)
    {
        base.Restore(saved);
        _hasGoal = saved.TaskEndValue > 0;
    }
}
