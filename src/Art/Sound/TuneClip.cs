using Velmora.Engine;

namespace Velmora.Art;

/// <summary>A tune as the engine plays it: made when it is first asked for.</summary>
public sealed class TuneClip(Tune tune, Jukebox jukebox) : ISoundClip
{
    public double Length => tune.Seconds;

    public SoundTake? Next(double now) => jukebox.Play(tune);
}

/// <summary>
/// Holds one tune, the last that was asked for: only one place is heard at a time, and a tune takes up to 18 MB. Making one takes many
/// times as much, so the next waits until the last is done.
/// </summary>
public sealed class Jukebox
{
    private Tune? _chosen;
    private Task<SoundTake>? _take;

    /// <summary>The tune, or none while it is being made.</summary>
    public SoundTake? Play(Tune tune)
    {
        if (_take is { IsCompleted: false }) return null;
        if (ReferenceEquals(_chosen, tune)) return _take is { IsCompletedSuccessfully: true } ? _take.Result : null;
        _chosen = tune;
        _take = Background.Run(() => Band.Play(tune).ToTake());
        return null;
    }
}
