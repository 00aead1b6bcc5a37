namespace Velmora.Game;

/// <summary>Everything that can be heard, by its place, and how loud it is.</summary>
public sealed class CityAudioSources
{
    private readonly Dictionary<string, CityAudioSource> _namedSources = new(StringComparer.OrdinalIgnoreCase);
    private readonly List<CityAudioSource> _allSources = [];

    public float CurrentVolume { get; private set; }

    public float MusicVolume { get; private set; } = 1;

    private IEnumerable<CityAudioSource> Active => _allSources.Where(static source => source.Object.ActiveInScene);

    /// <summary>Of two with one name the later one is found.</summary>
    public void AddSource(CityAudioSource source)
    {
        if (source.ID.Length > 0) _namedSources[source.ID] = source;
        _allSources.Add(source);
        Tune(source);
    }

    public void RemoveSource(CityAudioSource source)
    {
        _allSources.Remove(source);
        if (_namedSources.GetValueOrDefault(source.ID) == source) _namedSources.Remove(source.ID);
    }

    public CityAudioSource? GetAudioSource(string id) => _namedSources.GetValueOrDefault(id);

    public void SetSoundVolume(float value)
    {
        CurrentVolume = value;
        foreach (var source in Active) source.SetSoundVolume(value);
    }

    /// <summary>Of all players, those of other games within the game included.</summary>
    public void SetMusicVolume(float value)
    {
        MusicVolume = value;
        foreach (var player in _allSources.OfType<AudioPlayerView>()) player.SetMusicVolume(value);
    }

    /// <summary>Makes it as loud as the others are.</summary>
    public void Tune(CityAudioSource source)
    {
        source.SetSoundVolume(CurrentVolume);
        (source as AudioPlayerView)?.SetMusicVolume(MusicVolume);
    }

    public void PauseAll()
    {
        foreach (var source in Active) source.PauseAmbient();
    }

    public void ResumeAll()
    {
        foreach (var source in Active) source.ResumeAmbient();
    }
}
