using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Hands the game's tables to the controllers that read them, and reaches every controller that saves.</summary>
[Pending]
public sealed class GameDataController : IGameSaver, IDatabaseUser, ILateInit
{
    [Inject] private IGameDataConsumer[] _consumers = [];
    [Inject] private ISavable[] _saveableControllers = [];

    /// <summary>Controllers whose start failed. Saving them would write nothing over what the player had.</summary>
    public IReadOnlyCollection<object> NotStarted { get; set; } = [];

    public void AcquireDatabase(IDataBase db) { }

    public void LateInit() { }

    /// <summary>Each container is made once. A controller that fails keeps no other from its data.</summary>
    public void SpreadGameData()
    {
        var containers = new Dictionary<Type, IPartialGameDataContainer>();
        foreach (var consumer in _consumers)
        {
            if (!containers.TryGetValue(consumer.ContainerType, out var container))
                containers[consumer.ContainerType] = container = (IPartialGameDataContainer)Activator.CreateInstance(consumer.ContainerType)!;
            Isolated.Run(() => consumer.AcquireGameData(container));
        }
    }

    /// <summary>One that fails keeps no other from being saved.</summary>
    public void SaveAll()
    {
        Log.EmptyTraceLog("GAME SAVER: SAVE ALL", JournalLevel.Error);
        foreach (var controller in _saveableControllers)
            if (!NotStarted.Contains(controller)) Isolated.Run(controller.Save);
    }

    public void ResetAll()
    {
        Log.EmptyTraceLog("GAME SAVER: RESET ALL", JournalLevel.Error);
        foreach (var controller in _saveableControllers) controller.Reset();
    }
}
