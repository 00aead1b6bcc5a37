using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Plays music and sounds as the sound table says, as loud as the player likes and as near as the camera is.</summary>
public sealed partial class AudioController : IInit, IDatabaseUser, IGameDataConsumer, IAudioController
{
    /// <summary>With a lower sound volume, sounds stay off when a scene starts.</summary>
    private const float LeastVolume = .1f;

    /// <summary>Seconds from the start of a scene to its first sound.</summary>
    private const float StartMute = 1;

    /// <summary>How loud the world is from nearest; from farthest it is one less.</summary>
    private const float NearestLoudness = 1.5f;

    /// <summary>What is heard everywhere. The triggers of a feature stand in its folder.</summary>
    public const string
        MusicTrigger = "Music",
        AnyButtonClickTrigger = "AnyButtonClick",
        BuyButtonClickTrigger = "BuyButtonClick",
        UpgradeButtonClickTrigger = "UpgradeButtonClick",
        RewardTrigger = "Reward",
        HelicopterTrigger = "HelicopterArrive",
        WindowOpenTrigger = "WindowOpen",
        WindowCloseTrigger = "WindowClose";

    private static AudioController? _instance;

    [Inject] private IGetCameraInstance _getCamera = null!;
    [Inject] private IGetCameraZoomInterval _getZoomInterval = null!;
    [Inject] private IGetAudioBundle _audioBundle = null!;
    [Inject] private ICameraZoomListener _cameraZoomListener = null!;
    [Inject] private AudioPlayerView? _view = null;

    private readonly Dictionary<string, ISoundClip?> _audioClips = [];
    private SoundDataContainer _gd = null!;
    private DbValue<float> _soundVolume = null!, _musicVolume = null!;

    static AudioController() => Host.AddReset(nameof(AudioController), static () => (_instance, CityAudio) = (null, new CityAudioSources()));

    public Type ContainerType => typeof(SoundDataContainer);

    public float MusicVolume
    {
        get => _musicVolume.Value;
        set
        {
            _musicVolume.Save(value);
            CityAudio.SetMusicVolume(value);
        }
    }

    public float SoundVolume
    {
        get => _soundVolume.Value;
        set
        {
            _soundVolume.Save(value);
            CityAudio.SetSoundVolume(value);
        }
    }

    /// <summary>Without a player, or while it is hidden, what belongs to no place is not heard.</summary>
    private AudioPlayerView? Player => _view is { Running: true } ? _view : null;

    public void AcquireDatabase(IDataBase db)
    {
        _soundVolume = new DbValue<float>(db, "soundVolume", 1, SaveType.CityIndependent);
        _musicVolume = new DbValue<float>(db, "musicVolume", 1, SaveType.CityIndependent);
    }

    public void AcquireGameData(IPartialGameDataContainer container) => _gd = (SoundDataContainer)container;

    /// <summary>The music begins, and the city stays silent until the game is launched.</summary>
    public void Init()
    {
        _instance = this;
        foreach (var row in _gd.Audio.Where(static row => row.AudioID.Length > 0))
            _audioClips[row.AudioID] = _audioBundle.GetAudioClipByName(row.AudioID);
        CityAudio.SetSoundVolume(0);
        CityAudio.SetMusicVolume(MusicVolume);
        Play(MusicTrigger);
        _cameraZoomListener.SetZoomListener(FollowZoom);
    }

    // ---------- playing ----------

    private void Play(string trigger, CityAudioSource? source = null, float duration = 0)
    {
        if (Find(trigger) is not { } row) return;
        if (_audioClips.GetValueOrDefault(row.AudioID) is not { } clip)
        {
            Log.EmptyTraceLog($"Sound clip for {row.AudioID} not found", JournalLevel.Error);
            return;
        }
        float rate = duration > 0 ? (float)clip.Length / duration : 1;
        switch (row.AudioType)
        {
            case "GlobalSound": (source ?? Player)?.PlaySound(clip, row.Delay, rate); break;
            case "LocalSound": Needed(source, trigger)?.PlaySound(clip, row.Delay, rate); break;
            case "GlobalAmbient": (source ?? Player)?.PlayAmbient(clip); break;
            case "LocalAmbient": Needed(source, trigger)?.PlayAmbient(clip); break;
            case "Music": ((source ?? Player) as AudioPlayerView)?.PlayMusic(clip); break;
            default: Log.EmptyTraceLog($"Unknown audio type: {row.AudioType} for {row.AudioID}"); break;
        }
    }

    private void Stop(string trigger, CityAudioSource source)
    {
        switch (Find(trigger)?.AudioType)
        {
            case "LocalAmbient": source.StopAmbient(); break;
            case "Music": (source as AudioPlayerView)?.PauseMusic(); break;
        }
    }

    private SoundData? Find(string trigger)
    {
        var row = _gd.Audio.TryGetValue(trigger);
        if (row is null) Log.EmptyTraceLog($"Sound data for {trigger} not found", JournalLevel.Error);
        return row;
    }

    private static CityAudioSource? Needed(CityAudioSource? source, string trigger)
    {
        if (source is null) Log.EmptyTraceLog($"Place should not be empty for {trigger}", JournalLevel.Error);
        return source;
    }

    // ---------- volume ----------

    private void Restore()
    {
        if (SoundVolume >= LeastVolume) Player?.Run(Unmute());
    }

    private IEnumerator Unmute()
    {
        yield return Wait.Seconds(StartMute);
        CityAudio.SetSoundVolume(SoundVolume);
    }

    private void FollowZoom()
    {
        var (farthest, nearest) = _getZoomInterval.GetZoomInterval();
        float size = _getCamera.MainCamera!.Camera.Size;
        CityAudio.SetSoundVolume((NearestLoudness - (size - nearest) / (farthest - nearest)) * SoundVolume);
    }

    // ---------- what the whole game calls ----------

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
