using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A place in the world that can be heard: one clip goes on and on there, others play once over it.</summary>
public class CityAudioSource : Component
{
    /// <summary>Seconds that are not worth a wait.</summary>
    private const float Unnoticed = .05f;

    private AudioSource _loop = null!, _oneshot = null!;

    /// <summary>Distance from which on it is silent; with 0 it is heard everywhere alike.</summary>
    [field: SceneData] public float Radius { get; init; } = 250;

    /// <param name="delay">Seconds.</param>
    public void PlaySound(ISoundClip clip, float delay, float rate)
    {
        if (delay < Unnoticed) _oneshot.PlayOnce(clip, rate);
        else if (Running) Run(PlayLater(clip, delay, rate));
    }

    public void PlayAmbient(ISoundClip clip)
    {
        _loop.Clip = clip;
        _loop.Play();
    }

    public void StopAmbient() => _loop.Stop();

    public void SetSoundVolume(float volume) => _loop.Volume = _oneshot.Volume = volume;

    protected override void OnCreate()
    {
        _loop = Object.Add(new AudioSource { Loops = true, Radius = Radius });
        _oneshot = Object.Add(new AudioSource { Radius = Radius });
        AudioController.CityAudio.AddSource(this);
    }

    protected override void OnDestroy() => AudioController.CityAudio.RemoveSource(this);

    private IEnumerator PlayLater(ISoundClip clip, float delay, float rate)
    {
        yield return Wait.Seconds(delay);
        _oneshot.PlayOnce(clip, rate);
    }
}
