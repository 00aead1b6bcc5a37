namespace Velmora.Game;

/// <summary>Everything that can be heard, and how loud it is.</summary>
internal sealed class CityAudioSources
{
    private readonly HashSet<CityAudioSource> _allSources = [];
    private float _currentVolume, _musicVolume = 1;

    public void AddSource(CityAudioSource source)
    {
        _allSources.Add(source);
        Tune(source);
    }

    public void RemoveSource(CityAudioSource source) => _allSources.Remove(source);

    public void SetSoundVolume(float value)
    {
        _currentVolume = value;
        foreach (var source in _allSources) Tune(source);
    }

    /// <summary>Of all players, those of other games within the game included.</summary>
    public void SetMusicVolume(float value)
    {
        _musicVolume = value;
        foreach (var source in _allSources) Tune(source);
    }

    private void Tune(CityAudioSource source)
    {
        source.SetSoundVolume(_currentVolume);
        (source as AudioPlayerView)?.SetMusicVolume(_musicVolume);
    }
}
