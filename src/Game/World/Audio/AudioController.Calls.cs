using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What the whole game calls to be heard. Before a scene has started its sounds, and for what is missing, nothing plays.</summary>
public sealed partial class AudioController
{
    private static AudioController? _instance;

    /// <summary>Places can be heard before anything plays there.</summary>
    private static CityAudioSources _cityAudio = new();

    static AudioController() => Host.AddReset(nameof(AudioController), static () => (_instance, _cityAudio) = (null, new CityAudioSources()));

    public static void CallTrigger(string trigger) => _instance?.Play(trigger);

    public static void CallTriggerAt(string trigger, string place) => _instance?.Play(trigger, place);

    public static void CallTriggerAt(string trigger, CityAudioSource source) => _instance?.Play(trigger, source: source);

    /// <summary>Stretched to so many seconds.</summary>
    public static void CallTriggerWithDurationAt(string trigger, CityAudioSource source, float duration) =>
        _instance?.Play(trigger, source: source, duration: duration);

    public static void CallMultipleTriggers(params string[] triggers) => Array.ForEach(triggers, CallTrigger);

    /// <summary>Ends the music, or everything that goes on in places of the world; what plays once ends by itself.</summary>
    public static void StopTrigger(string trigger) => _instance?.Stop(trigger);

    public static void StopTriggerAt(string trigger, string place) => _instance?.StopAt(trigger, _cityAudio.GetAudioSource(place));

    /// <summary>Music is only paused there.</summary>
    public static void StopTriggerAt(string trigger, CityAudioSource source) => _instance?.StopAt(trigger, source);

    public static void TurnCitySoundsOff()
    {
        _cityAudio.PauseAll();
        _instance?._view?.PauseMusic();
    }

    public static void TurnCitySoundsOn()
    {
        _cityAudio.ResumeAll();
        _instance?._view?.ResumeMusic();
    }

    /// <summary>Lets the city be heard again, a moment after its scene has started.</summary>
    public static void RestoreSoundsOnGameStart() => _instance?.Restore();

    internal static void AddCityAudioSource(CityAudioSource source) => _cityAudio.AddSource(source);

    internal static void TuneCityAudioSource(CityAudioSource source) => _cityAudio.Tune(source);

    internal static void RemoveCityAudioSource(CityAudioSource source)
    {
        _cityAudio.RemoveSource(source);
        _instance?._ambientSources.Remove(source);
    }
}
