/*
 * Adds a looping music source, with its own volume, to the two inherited sources.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Plays music, and the sounds that belong to no place.</summary>
public class AudioPlayerView : CityAudioSource
{
    private AudioSource _music = null!;

    public void SetMusicVolume(float volume) => _music.Volume = volume;

    public void PlayMusic(ISoundClip clip)
    {
        _music.Stop();
        _music.Clip = clip;
        _music.Play();
    }

    public void PauseMusic() => _music.Pause();

    protected override void OnCreate()
    {
        // Must precede the base call, which registers this view, whereupon its music volume is set
        // through this field.
        _music = Object.Add(new AudioSource { Loops = true });
        base.OnCreate();
        ViewHolder.AddView(this, 0);
    }
}
