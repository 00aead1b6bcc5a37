/*
 * Loads the regular game data and, during an experiment, a variant, and keeps the one that passes
 * the version check. It then builds containers from that object and passes them to the consumers.
 * The database has to be acquired first, because the forced group is read from it. Saving and
 * resetting go through a separate list of controllers, each run in isolation.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Chooses the game data of a scene, hands each controller its tables, and reaches every controller that saves.</summary>
public sealed class GameDataController : IGameSaver, IDatabaseUser, ILateInit
{
    private GameData _gdInstance = new();
    [Inject] private IGameDataConsumer[] _consumers = [];
    [Inject] private ISavable[] _saveableControllers = [];
    [Inject] private IAddCheatTab _cheats = null!;
    private DbValue<ForceGDType> _currentForcedGdType = null!;

    /// <summary>
    /// The event is static and would otherwise keep its subscribers, and what they refer to, after
    /// a reset.
    /// </summary>
    static GameDataController() => Host.AddReset(nameof(GameDataController), static () => Loaded = null);

    /// <summary>The tables of a scene, before any controller has them: tools try other values here.</summary>
    public static event Action<GameData>? Loaded;

    /// <summary>Controllers whose start failed. Saving them would write nothing over what the player had.</summary>
    public IReadOnlyCollection<object> NotStarted { get; set; } = [];

    /// <summary>
    /// CityIndependent keeps one choice for all cities.
    /// </summary>
    public void AcquireDatabase(IDataBase db) =>
        _currentForcedGdType = new DbValue<ForceGDType>(db, "gameDataController.forcedGd", ForceGDType.None, SaveType.CityIndependent);

    public void SpreadGameData()
    {
        // Comes before LoadData, which asks whether an experiment is in process and which file it
        // uses.
        RemoteConfigInstance.TakeExperiment();
        _gdInstance = LoadData();
        // Has to precede the spreading: containers get copies of the tables, so a table replaced
        // later would not reach them.
        Loaded?.Invoke(_gdInstance);
        Journal.Log($"EXPERIMENT: {RemoteConfigInstance.ExperimentName}, GROUP: {RemoteConfigInstance.ExperimentGroup}");
        SpreadGameDataInstance();
    }

    public void LateInit() => _cheats.RegisterTab(new CheatTab("General",
        new SelectorCheatItem(
            "Forced GD", Enum.GetNames<ForceGDType>(), ForceData, _currentForcedGdType.Value.ToString(), ResetOptionsOnCallback: false),
        new ButtonCheatItem("CLOSE APP", Host.Quit, Colour.Black)));

    /// <summary>One that fails keeps no other from being saved.</summary>
    public void SaveAll()
    {
        Journal.Milestone("GAME SAVER: SAVE ALL");
        foreach (var controller in _saveableControllers)
            if (!NotStarted.Contains(controller)) Isolated.Run(controller.Save);
    }

    public void ResetAll()
    {
        Journal.Milestone("GAME SAVER: RESET ALL");
        // Unlike SaveAll, this includes controllers that did not start.
        foreach (var controller in _saveableControllers) Isolated.Run(controller.Reset);
    }

    /// <summary>The data of an experiment count while they are no older than the usual ones.</summary>
    private GameData LoadData()
    {
        string name = RemoteConfigInstance.ExperimentInProcess ? VariantName() : "";
        // Null only when no variant was asked for: Load returns an object with empty tables for an
        // unreadable file.
        var variant = name.Length > 0 ? GameDataBase.Load<GameData>(name) : null;
        var regular = GameDataBase.Load<GameData>(GameDataBase.GameDataID);
        if (variant is null) return regular;

        // A tie goes to the variant: versions 7 and 7 choose it, 6 against 7 chooses the regular
        // data.
        bool isUsable = variant.ContainSupportedAppVersion()
            && variant.SupportedAppVersionData?.GameDataVersion >= regular.SupportedAppVersionData?.GameDataVersion;
        if (isUsable) Journal.Milestone("LOAD REMOTE GD");
        else Journal.Log("Load RESOURCES GD");
        return isUsable ? variant : regular;
    }

    private string VariantName()
    {
        string name = RemoteConfigInstance.GetGdFileName(_currentForcedGdType.Value);
        // Without a forced group the name is used with no banner in the log.
        if (_currentForcedGdType.Value == ForceGDType.None) return name;
        foreach (string line in $"\n\n\n{Warning}\n\nLOADING FORCED GD {name}\n\n\n".Split('\n')) Log.EmptyTraceLog(line, JournalLevel.Warning);
        return name;
    }

    /// <summary>Each container is made once. A controller that fails keeps no other from its data.</summary>
    private void SpreadGameDataInstance()
    {
        var containers = new Dictionary<Type, IPartialGameDataContainer>();
        foreach (var consumer in _consumers)
        {
            // Consumers that name the same type share one instance, so a change that one makes to
            // its tables is seen by the others.
            if (!containers.TryGetValue(consumer.ContainerType, out var container))
                containers[consumer.ContainerType] = container = _gdInstance.PrepareContainer(consumer.ContainerType);
            Isolated.Run(() => consumer.AcquireGameData(container));
        }
    }

    private void ForceData(string option)
    {
        // Parsing succeeds because the options are the enum's own names. Data already handed out
        // stay as they are.
        _currentForcedGdType.Save(Enum.Parse<ForceGDType>(option));
        Journal.Milestone($"FORCED GD SAVED AS {option}. RESTART TO APPLY");
    }

    /// <summary>
    /// The closing quotes set how much indentation is cut from each row.
    /// </summary>
    private const string Warning = """
        #     #     #     ######   #     #  ###  #     #   #####   #
        #     #    # #    #     #  ##    #   #   ##    #  #     #  #
        #     #   #   #   #     #  # #   #   #   # #   #  #        #
        #  #  #  #     #  ######   #  #  #   #   #  #  #  #        #
        #  #  #  #######  #   #    #   # #   #   #   # #  #  ####  #
        # # # #  #     #  #    #   #    ##   #   #    ##  #     #  #
        ##   ##  #     #  #     #  #     #   #   #     #  #     #
        #     #  #     #  #     #  #     #  ###  #     #   #####   #
        """;
}
