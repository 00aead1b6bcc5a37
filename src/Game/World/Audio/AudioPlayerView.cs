using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Plays music, and the sounds that belong to no place. It is wherever the listener is.</summary>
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

    public void StopMusic() => _music.Stop();

    public void PauseMusic() => _music.Pause();

    public void ResumeMusic()
    {
        if (!_music.IsPlaying) _music.Play();
    }

    public void SetPosition(Vector3 position) => Pose.Position = position;

    protected override void OnCreate()
    {
        _music = Object.Add(new AudioSource { Loops = true });
        base.OnCreate();
        ViewHolder.AddView(this, 0);
    }
}
