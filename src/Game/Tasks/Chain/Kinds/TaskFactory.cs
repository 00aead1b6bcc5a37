/*
 * Turns a row of game data into the kind of task that can count it. TaskServices carries the
 * injected parts of the game, and TaskFactory hands that one object to each task it makes.
 * GetTaskEntity reads two enum names, lets OfKind choose the class, sets the task up, and then
 * asks it whether it can count its progression. The result is a new task without saved progress,
 * which the caller has to restore.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The parts of the game that tasks look at.</summary>
internal sealed class TaskServices
{
    [Inject] public IGetBuilding Buildings = null!;
    [Inject] public IBrigadesController Brigades = null!;
    [Inject] public IWorkshop Workshop = null!;
    [Inject] public IManagersStatistics ManagerCounts = null!;
    [Inject] public IGetManager Managers = null!;
    [Inject] public ICityEvents CityEvents = null!;
    [Inject] public IGetProductionIncome Income = null!;
    [Inject] public IPrestige Prestige = null!;
    [Inject] public IBerryTruckController Trucks = null!;
    [Inject] public IGetTransportByType Fleets = null!;
    [Inject] public ITutorialBehaviour Tutorial = null!;
    [Inject] public IPlayerOfficeStatistics Office = null!;
    [Inject] public IMiniGameController MiniGame = null!;
    [Inject] public ShopWindow Shop = null!;
    [Inject] public EquipmentWindow Equipment = null!;
}

/// <summary>Makes tasks from rows of game data.</summary>
internal sealed class TaskFactory(TaskServices services)
{
    /// <summary>None for a row that asks for something that cannot be counted.</summary>
    public TaskEntity? GetTaskEntity(TaskData row)
    {
        // A name that fits no enum member, here or in the next line, ends with null and no entry
        // in the journal.
        if (!Enum.TryParse(row.MainAction, ignoreCase: true, out TaskType type)) return null;
        if (!Enum.TryParse(row.Progression, ignoreCase: true, out Progression progression)) return null;
        var task = OfKind(type);
        // SetUp has to come before IsCountable, which reads the progression and may already
        // measure the game, as HireWorkersTask does.
        task?.SetUp(row, type, progression, services);
        if (task is { IsCountable: true }) return task;
        Journal.Error($"Task {row.TaskNumber} is left out: the taskType {type} cannot count {progression} of {row.Object}.");
        return null;
    }

    /// <summary>
    /// Increase and Buy share a class, but SetUp gives Buy a goal of 1 and Increase the Levels of
    /// its row.
    /// </summary>
    private static TaskEntity? OfKind(TaskType type) => type switch
    {
        TaskType.Increase or TaskType.Buy => new BuildingTask(),
        TaskType.Optimize => new OptimizeTask(),
        TaskType.Hire => new HireWorkersTask(),
        TaskType.Make => new MakeOrdersTask(),
        TaskType.Open => new OpenLootBoxTask(),
        TaskType.Produce or TaskType.TreesPick or TaskType.TreesWater => new RoutineWorkTask(),
        TaskType.MoveOn => new UpgradePrestigeTask(),
        TaskType.Build => new BuildWorkshopTask(),
        TaskType.Collect => new CollectBuildMaterialsTask(),
        TaskType.Sell => new SellProductTask(),
        TaskType.Time or TaskType.Transport => new TruckTask(),
        TaskType.Play => new PlayMiniGameTask(),
        _ => null,
    };
}
