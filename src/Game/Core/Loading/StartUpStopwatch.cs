using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Measures how long the player waits from the loader to the first scene.</summary>
public static class StartUpStopwatch
{
    private static DateTime? _startTime;

    static StartUpStopwatch() => Host.AddReset(nameof(StartUpStopwatch), static () => (_startTime, IsFirstTimeBoot) = (null, 0));

    /// <summary>0 when the game had never been started before.</summary>
    public static int IsFirstTimeBoot { get; private set; }

    /// <summary>Whole seconds since the start. Reading stops the watch; a stopped one shows 0.</summary>
    public static int LoadTime
    {
        get
        {
            int seconds = _startTime is { } start ? (int)(Clock.DeviceTime - start).TotalSeconds : 0;
            _startTime = null;
            return seconds;
        }
    }

    public static void Start(int isFirstTimeBoot) => (_startTime, IsFirstTimeBoot) = (Clock.DeviceTime, isFirstTimeBoot);
}
