using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What the whole game calls to be heard. Before a scene has started its sounds, and for what is missing, nothing plays.</summary>
public sealed partial class AudioController
{
    private static AudioController? _instance;

    static AudioController() => Host.AddReset(nameof(AudioController), static () => (_instance, CityAudio) = (null, new CityAudioSources()));

    /// <summary>Sources come before there is a controller.</summary>
    internal static CityAudioSources CityAudio { get; private set; } = new();

    public static void CallTrigger(string trigger) => _instance?.Play(trigger);

    public static void CallTriggerAt(string trigger, CityAudioSource source) => _instance?.Play(trigger, source);

    /// <summary>Stretched to so many seconds.</summary>
    public static void CallTriggerWithDurationAt(string trigger, CityAudioSource source, float duration) =>
        _instance?.Play(trigger, source, duration);

    public static void CallMultipleTriggers(params string[] triggers) => Array.ForEach(triggers, CallTrigger);

    /// <summary>Ends what goes on there, or pauses the music; what plays once ends by itself.</summary>
    public static void StopTriggerAt(string trigger, CityAudioSource source) => _instance?.Stop(trigger, source);

    /// <summary>Lets the city be heard again, a moment after its scene has started.</summary>
    public static void RestoreSoundsOnGameStart() => _instance?.Restore();
}
