using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A place in the world that can be heard: one clip goes on and on there, others play once over it.</summary>
public class CityAudioSource : Component
{
    /// <summary>Seconds that are not worth a wait.</summary>
    private const float Unnoticed = .05f;

    private AudioSource _loop = null!, _oneshot = null!;

    /// <summary>The name of the place, whatever its case; empty for one that nobody looks up.</summary>
    [field: SceneData] public string ID { get; init; } = "";

    /// <summary>Distance from which on it is silent.</summary>
    [field: SceneData] public float Radius { get; init; } = 250;

    /// <param name="delay">Seconds.</param>
    /// <param name="rate">How fast it plays, together with all others that play once here.</param>
    public void PlaySound(ISoundClip clip, float delay, float rate)
    {
        _oneshot.Pitch = rate;
        if (delay < Unnoticed) _oneshot.PlayOnce(clip);
        else if (Running) Run(PlayLater(clip, delay));
    }

    public CityAudioSource PlayAmbient(ISoundClip clip)
    {
        _loop.Clip = clip;
        _loop.Play();
        return this;
    }

    public void StopAmbient()
    {
        _loop.Stop();
        _loop.Clip = null;
    }

    public void PauseAmbient()
    {
        _loop.Pause();
        _oneshot.Stop();
    }

    public void ResumeAmbient()
    {
        if (!_loop.IsPlaying) _loop.Play();
    }

    public void SetSoundVolume(float volume) => _loop.Volume = _oneshot.Volume = volume;

    protected override void OnCreate()
    {
        _loop = Object.Add(new AudioSource { Loops = true, Radius = Radius });
        _oneshot = Object.Add(new AudioSource { Radius = Radius });
        AudioController.AddCityAudioSource(this);
    }

    /// <summary>What is hidden hears of no change, so it catches up.</summary>
    protected override void OnEnable() => AudioController.TuneCityAudioSource(this);

    protected override void OnDestroy() => AudioController.RemoveCityAudioSource(this);

    private IEnumerator PlayLater(ISoundClip clip, float delay)
    {
        yield return Wait.Seconds(delay);
        _oneshot.PlayOnce(clip);
    }
}
