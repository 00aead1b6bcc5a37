using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Hands the game's tables to the controllers that read them, and reaches every controller that saves.</summary>
[Pending]
public sealed class GameDataController : IGameSaver, IDatabaseUser, ILateInit
{
    [Inject] private IGameDataConsumer[] _consumers = [];
    [Inject] private ISavable[] _saveableControllers = [];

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
            try
            {
                consumer.AcquireGameData(container);
            }
            catch (Exception error)
            {
                Journal.Unhandled(error);
            }
        }
    }

    public void SaveAll()
    {
        Log.EmptyTraceLog("GAME SAVER: SAVE ALL", JournalLevel.Error);
        foreach (var controller in _saveableControllers) controller.Save();
    }

    public void ResetAll()
    {
        Log.EmptyTraceLog("GAME SAVER: RESET ALL", JournalLevel.Error);
        foreach (var controller in _saveableControllers) controller.Reset();
    }
}
