namespace Velmora.Game;

/// <summary>A task about a level, which the game may have reached before the task came.</summary>
public abstract class LevelTask : TaskEntity
{
    private protected IBuilding Building => Services.Buildings.GetBuilding(Obj);

    internal override void Count(double amount) => UpdateValues();

    internal override void CheckCondition()
    {
        UpdateValues();
        CurrentValue = Math.Min(CurrentValue, EndValue);
        base.CheckCondition();
    }
}

/// <summary>Build something, or raise a building, a fleet, a manager or things in the office to a level.</summary>
public sealed class BuildingTask : LevelTask
{
    public override bool HasHint => IsAbout("manager")
        ? Services.Tutorial.IsTutorialStepCompleted(TutorialStep.Managers)
        : IsAbout("office") || Fleet is not null || AwaitsMachine || Building.IsBuilt == (TaskType == TaskType.Increase);

    internal override bool IsCountable => IsAbout("manager") || IsAbout("officeModule")
        || Progression is Progression.Building or Progression.Optimization or Progression.Macro or Progression.None;

    private protected override double? Measure()
    {
        if (IsAbout("manager")) return LevelOfManager();
        if (IsAbout("officeModule")) return Services.Office.ModulesOfLevel(Obj.ExtractInt());
        if (Fleet is { } fleet) return fleet.Level;
        if (!Building.IsBuilt) return 0;
        return Progression switch
        {
            Progression.Optimization => Building.OptimizationLevel,
            Progression.Macro => Building.Level,
            Progression.None when TaskType == TaskType.Increase => Building.Level,
            Progression.Building => EndValue,
            _ => 1,
        };
    }

    private int? LevelOfManager()
    {
        var manager = Services.Managers.GetManagerByID(Obj);
        if (manager is null) Log.EmptyTraceLog($"MANAGER WITH ID {Obj} NOT FOUND FOR TASK ID {TaskNumber}");
        return manager?.Level;
    }
}

/// <summary>Make a machine faster.</summary>
public sealed class OptimizeTask : LevelTask
{
    public override bool HasHint => AwaitsMachine || Building.IsBuilt;

    private protected override double? Measure() => Building.IsBuilt ? Building.OptimizationLevel : 0;
}

/// <summary>Have so many people in the fields, vehicles in a fleet, or managers of a level.</summary>
public sealed class HireWorkersTask : TaskEntity
{
    internal override bool IsCountable => Measure() is not null && Progression is Progression.Macro or Progression.Building or Progression.Client
        or Progression.Npc or Progression.Reward or Progression.Product or Progression.Prestige or Progression.Managers or Progression.None;

    private int Pickers => Services.Brigades.PickersBrigades.Count;

    private int Waterers => Services.Brigades.WateringManBrigades.Count;

    private protected override double? Measure()
    {
        if (Progression == Progression.Npc) return Services.CityEvents.InEventCity ? Pickers : Pickers + Waterers;
        if (Progression == Progression.Managers || IsAbout("managers")) return Services.ManagerCounts.ManagersOfLevel(Obj.ExtractInt());
        return IsAbout("pickers") ? Pickers : IsAbout("waterers") ? Waterers : Fleet?.Count;
    }
}

/// <summary>Complete orders. Some tasks of the workshop count all that it has ever completed.</summary>
public sealed class MakeOrdersTask : TaskEntity
{
    private bool CountsEarlierOrders => (Progression == Progression.Workshop && RewardType is "Print" or "PrestigeMedals")
        || (Data.TaskInitType == TaskInitType.Current && IsAbout("workshop"));

    private protected override double? Measure() => CountsEarlierOrders ? Services.Workshop.GetCompletedOrders : null;
}

/// <summary>Move on to a tier.</summary>
public sealed class UpgradePrestigeTask : TaskEntity
{
    internal override void Restore(TaskSavedValues saved) { }

    private protected override double? Measure() => Services.Prestige.CurrentTier;
}

/// <summary>Build the workshop to a level.</summary>
public sealed class BuildWorkshopTask : LevelTask
{
    private protected override double? Measure() => Services.Workshop.Level;
}

/// <summary>Have played so many games of chests.</summary>
public sealed class PlayMiniGameTask : TaskEntity
{
    private protected override double? Measure() => Services.MiniGame.SessionCount;
}
