using System.Numerics;

namespace Velmora.Engine;

/// <summary>A channel that plays a clip, and any number of others once over it. What it plays ends when its object is hidden.</summary>
public sealed class AudioSource : Component
{
    [SceneData] private float _volume = 1;
    private PlayedSound? _played;

    [field: SceneData] public ISoundClip? Clip { get; set; }

    /// <summary>From 0 to 1; larger values count as 1.</summary>
    public float Volume { get => _volume; set => _volume = Math.Clamp(value, 0, 1); }

    [field: SceneData] public bool Loops { get; set; }

    /// <summary>Distance from the listener at which it falls silent; half of it is half as loud. 0 is heard everywhere alike.</summary>
    [field: SceneData] public float Radius { get; set; }

    public bool IsPlaying => _played is { IsOver: false, IsPaused: false };

    /// <summary>Seconds into the clip.</summary>
    public double Position => _played?.Position ?? 0;

    /// <summary>Plays the clip from its start, or goes on where it was paused.</summary>
    public void Play()
    {
        if (_played is { IsOver: false, IsPaused: true } paused && paused.Clip == Clip)
        {
            paused.IsPaused = false;
            return;
        }
        _played?.Stop();
        if (Running && Clip is { } clip) _played = Hearing.Play(this, clip, Loops, rate: 1);
    }

    public void Pause()
    {
        if (_played is not null) _played.IsPaused = true;
    }

    /// <summary>Ends the clip and everything that plays over it.</summary>
    public void Stop()
    {
        _played = null;
        Hearing.StopAll(this);
    }

    /// <summary>Plays a clip to its end over everything else.</summary>
    /// <param name="rate">Its speed and height; 1 is the clip's own.</param>
    public void PlayOnce(ISoundClip clip, float rate = 1)
    {
        if (Running) Hearing.Play(this, clip, loops: false, rate);
    }

    protected internal override void OnDisable() => Stop();

    /// <summary>What is left of its volume where the listener is.</summary>
    internal float Loudness
    {
        get
        {
            if (Radius <= 0 || AudioListener.Current is not { } listener) return _volume;
            return _volume * Math.Max(0, 1 - Vector3.Distance(Pose.Position, listener.Pose.Position) / Radius);
        }
    }
}
