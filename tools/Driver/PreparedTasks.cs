using Velmora.Game;

namespace Velmora.Driver;

/// <summary>
/// The way to a later tier has been paid for: in a prepared game no reward waits, which would hold back what comes by itself.
/// </summary>
internal sealed class PreparedTasks(GameSetup setup) : IDatabaseUser, IGameDataConsumer
{
    /// <summary>None when the setup brings its own.</summary>
    private TasksSnapshot? _record;

    private int _workshopStage;

    public Type ContainerType => typeof(TaskDataContainer);

    /// <summary>The tasks themselves bind the same record after this, and read it when they have their rows.</summary>
    public void AcquireDatabase(IDataBase db)
    {
        _workshopStage = new ConstructionProgress(db).Step.Value;
        var saved = new DbValue<TasksSnapshot?>(db, "tasks.snapshot", null, SaveType.DefaultCity);
        if (setup.Tier > 1 && saved.Value is null) saved.Save(_record = new());
    }

    public void AcquireGameData(IPartialGameDataContainer container)
    {
        var rows = ((TaskDataContainer)container).TaskBlocks.SelectMany(static block => block.Tasks);
        var done = rows.Where(row => row.MainAction switch
        {
            "MoveOn" => row.Levels <= setup.Tier,
            "Build" => row.Object == "Workshop" && row.Levels < _workshopStage,
            _ => false,
        });
        _record?.TaskBlockClaimedRewardTasks = [.. done.Select(static row => row.TaskNumber)];
    }
}
