/*
 * Takes a scene from its first step to a playable state. OnStart awaits StartGame, which makes the
 * controllers, injects them, hands out saved values and game data, and then awaits their start.
 * GameLoaded turns true only after all of that, and ChangePause ignores the window until then. If
 * anything is thrown on the way, GiveUp clears the flag and shows an error panel.
 */
using System.Diagnostics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The start of a scene.</summary>
public sealed partial class EntryPoint
{
    /// <summary>Seconds that the time servers get, and seconds between two questions.</summary>
    private const float TimeLimit = 10, TimePeriod = 60;

    /// <summary>
    /// Being async void, it gives no caller a task to watch, so what StartGame throws must be
    /// caught here.
    /// </summary>
    protected override async void OnStart()
    {
        try
        {
            await StartGame();
        }
        catch (Exception error)
        {
            Journal.Unhandled(error);
            GiveUp();
        }
    }

    private async Task StartGame()
    {
        int loadTime = StartUpStopwatch.LoadTime;
        if (loadTime > 0) ReportLoading("start scene upload", loadTime);
        var watch = Stopwatch.StartNew();
        Host.TargetRate = 30;
        Log.EmptyTraceLog("Start scene");

        _initController = DirectCreate<InitController>(this);
        _tickController = DirectCreate<TickController>();
        _dbController = DirectCreate<DataBaseController>(CityEventType);
        var gameData = DirectCreate<GameDataController>();
        _controllers.CreateControllers(ControllersQueue.CurrentQueue);
        _controllers.InjectControllers();
        _controllers.InjectImpl(this);
        // Objects queued by DirectInject while controllers were being made get their turn now,
        // when the controllers exist.
        _directInjections.ForEach(_controllers.InjectImpl);

        Log.EmptyTraceLog("Spreading database");
        _dbController.SpreadDataBase();
        Log.EmptyTraceLog("Spreading game data");
        gameData.SpreadGameData();
        Log.EmptyTraceLog("Spreading coroutines");
        _tickController.Init();

        Log.EmptyTraceLog("Initializing controllers");
        // Behind the loading screen this spans many frames and includes the late part, so LateInit
        // below then returns at once.
        await _initController.Init();
        TextMoneyEffect.SetCurrentEvent(CityEventType);
        gameData.NotStarted = _initController.Failed;
        Log.EmptyTraceLog("Initialization completed");
        _initController.LateInit();
        Log.EmptyTraceLog("Late init completed");
        _initController.SessionInit();
        Log.EmptyTraceLog("Session init completed");
        GameLoaded = true;

        // The injection of this object above fills the field; it is null before that.
        _cloudSave!.SaveOnCloud();
        _notificationManager!.RegisterNotifications(false);
        GameTime.TrySyncTime(TimeLimit);
        _tickController.Every(TimePeriod, static () => GameTime.TrySyncTime(TimeLimit));

        string line = new('*', 53);
        foreach (string text in (string[])[line, $"EntryPoint start execution time: {watch.ElapsedMilliseconds} ms", line])
            Log.EmptyTraceLog(text, JournalLevel.Error);
        // The cast drops the fraction: a loadTime of 4 and 2.9 seconds here report 6.
        if (loadTime > 0) ReportLoading("full scene uploaded", loadTime + (int)watch.Elapsed.TotalSeconds);
    }

    /// <summary>Only a start that came from the loader knows how long the player has been waiting.</summary>
    private static void ReportLoading(string stage, int seconds) => AnalyticsController.ReportLoading(StartUpStopwatch.IsFirstTimeBoot == 0, stage, seconds);

    /// <summary>Nothing of this scene can be played: says so, and ends the program when the player has read it.</summary>
    private static void GiveUp()
    {
        GameLoaded = false;
        LoadCanvas.OnSceneInited();
        // Without a panel there is nothing to close, so Quit is not hooked up.
        if (ViewHolder.GetView<ErrorPanel>() is not { } panel) return;
        panel.AddSingleOnClose(Host.Quit);
        panel.ActivateWithType(ErrorPanel.ErrorType.ErrorOnLoading);
    }
}
