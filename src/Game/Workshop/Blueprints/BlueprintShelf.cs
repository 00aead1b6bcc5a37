using Velmora.Engine;

namespace Velmora.Game;

/// <summary>All blueprints: gives them fragments and experience, opens them and raises their levels.</summary>
internal sealed class BlueprintShelf(WorkshopGameDataContainer data, BlueprintsHolder holder)
{
    [Inject] private IMedalCurrency _medals = null!;
    [Inject] private IManagerPointCurrency _managerPoints = null!;
    [Inject] private ITaskInfo _taskInfo = null!;
    [Inject] private IAnalyticsController _analytics = null!;

    private readonly Blueprint[] _all =
        [.. holder.Snapshots.Select(snapshot => new Blueprint(data.Blueprints[snapshot.ID], data.BlueprintUpgradeData[snapshot.ID], snapshot))];

    public event Action? Changed;

    /// <summary>One was opened, or has a new level.</summary>
    public event Action<Blueprint>? Upgraded;

    public IReadOnlyList<Blueprint> All => _all;

    /// <summary>As the player sees them: the third comes after the one that follows it in the sheet.</summary>
    public IReadOnlyList<Blueprint> InShownOrder
    {
        get
        {
            Blueprint[] shown = [.. _all];
            int third = Array.FindIndex(shown, static blueprint => Is(blueprint, "print3"));
            if (third >= 0 && third + 1 < shown.Length) shown.AsSpan(third, 2).Reverse();
            return shown;
        }
    }

    public bool IsAnyUpgradable
    {
        get
        {
            foreach (var blueprint in _all)
                if (CanUpgrade(blueprint)) return true;
            return false;
        }
    }

    public Blueprint? Find(string? id)
    {
        foreach (var blueprint in _all)
            if (blueprint.ID == id) return blueprint;
        return null;
    }

    /// <summary>An unknown one is an error.</summary>
    public Blueprint? Get(string id)
    {
        var blueprint = Find(id);
        if (blueprint is null) Journal.Error($"Snapshot with id {id} does not exist");
        return blueprint;
    }

    public bool CanUpgrade(Blueprint blueprint) => blueprint.CanUpgrade(_medals.MedalBalance, _managerPoints.MangerPointBalance);

    /// <summary>Changes what is saved of one, and saves it.</summary>
    public void Change(string id, Action<WorkshopBlueprintSnapshot> change)
    {
        if (Get(id) is not { } blueprint) return;
        change(blueprint.Snapshot);
        holder.Save();
        Changed?.Invoke();
    }

    // ---------- fragments ----------

    public void AddBlueprintFragment(string id, string fragmentID) => Change(id, snapshot => snapshot.AddFragment(fragmentID));

    public void AddAllBlueprintFragments(string id) => Change(id, snapshot =>
    {
        foreach (string fragmentID in Get(id)!.FragmentIDs) snapshot.AddFragment(fragmentID);
    });

    public void ClearAllBlueprintFragments(string id) => Change(id, static snapshot => snapshot.Fragments = []);

    public string GetRandomBlueprintFragment(string id) => Get(id)?.FragmentIDs.RandomElement() ?? "";

    /// <inheritdoc cref="IWorkshop.GetBlueprintFragmentRatio"/>
    public float GetFragmentRatio(string fragmentID) =>
        Find(BlueprintFragment.BlueprintOf(fragmentID))?.Snapshot.FindFragment(fragmentID) is { Count: <= 0 } ? 1 : 0;

    /// <summary>The number of orders for which a task promises a blueprint; null when none does.</summary>
    public int? OrdersToEarn(Blueprint blueprint) => (int?)TaskOf(blueprint)?.EndValue;

    /// <summary>A blueprint that a task promises for just so many orders gets all its fragments.</summary>
    public void GrantEarnedFragments(int completedOrders)
    {
        foreach (var blueprint in _all)
        {
            bool isDue = blueprint.Snapshot.State == BlueprintState.PartiallyOpened && OrdersToEarn(blueprint) == completedOrders;
            if (!isDue || blueprint.IsFragmentsEnoughToUpgrade) continue;
            ClearAllBlueprintFragments(blueprint.ID);
            AddAllBlueprintFragments(blueprint.ID);
        }
    }

    // ---------- levels and experience ----------

    /// <summary>Opens it, or raises its level, for one of each fragment. Nothing happens when the player lacks anything.</summary>
    public void UpgradeBlueprint(string id)
    {
        if (Get(id) is not { } blueprint) return;
        if (blueprint.IsMaxLevel) Journal.Error($"Blueprint {id} already at max level");
        if (!CanUpgrade(blueprint)) return;
        bool opens = !blueprint.IsOpened;
        if (!opens) PayFor(id, blueprint.NextLevel!);
        Change(id, snapshot =>
        {
            if (!opens) snapshot.Level++;
            snapshot.Opened = true;
            foreach (var fragment in snapshot.Fragments!) fragment.Count = Math.Max(0, fragment.Count - 1);
        });
        if (opens && TaskOf(blueprint) is { TaskStatus: TaskStatus.Generated } task) _taskInfo.ForceCompleteTask(task);
        _analytics.OnRecipeAction(id, blueprint.Snapshot.Level);
        Upgraded?.Invoke(blueprint);
    }

    public int GetBlueprintExperience(string id) => Get(id)?.Snapshot.CurrentExp ?? 0;

    public bool BlueprintHasExperience(string id, int exp) => Get(id)?.Snapshot.CurrentExp >= exp;

    public bool BlueprintExperiencePurchase(string id, int exp)
    {
        if (!BlueprintHasExperience(id, exp)) return false;
        Change(id, snapshot => snapshot.CurrentExp -= exp);
        return true;
    }

    private static bool Is(Blueprint blueprint, string name) => blueprint.ID.Contains(name, StringComparison.OrdinalIgnoreCase);

    /// <summary>The last task that pays a blueprint belongs to "Print4", and the first of several to "Print2".</summary>
    private TaskEntity? TaskOf(Blueprint blueprint)
    {
        var tasks = _taskInfo.GetTaskEntitiesByRewardType("Print");
        if (Is(blueprint, "print2")) return tasks is [var first, _, ..] ? first : null;
        return Is(blueprint, "print4") && tasks is [.., var last] ? last : null;
    }

    private void PayFor(string id, BlueprintLevelUpgradeData level)
    {
        _managerPoints.ManagerPointCurrencyPurchase("recipe", id, $"{level.Level}", level.ManagerCoinsCost, true);
        _medals.MedalCurrencyPurchase("recipe", "levelup", id, level.MedalCost);
    }
}
