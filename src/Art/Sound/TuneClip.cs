using Velmora.Engine;

namespace Velmora.Art;

/// <summary>A tune as the engine plays it: made when it is first asked for.</summary>
public sealed class TuneClip(Tune tune, Jukebox jukebox) : ISoundClip
{
    public double Length => tune.Seconds;

    public SoundTake? Next(double now) => jukebox.Play(tune);
}

/// <summary>
/// Holds one tune, the last that was asked for: nobody hears two places at once, and a tune takes up to 18 MB. Making one takes many
/// times as much, so whoever goes to and fro waits until the last is done.
/// </summary>
public sealed class Jukebox
{
    private Tune? chosen;
    private Task<SoundTake>? take;

    /// <summary>The tune, or none while it is being made.</summary>
    public SoundTake? Play(Tune tune)
    {
        if (take is { IsCompleted: false }) return null;
        if (ReferenceEquals(chosen, tune)) return take is { IsCompletedSuccessfully: true } ? take.Result : null;
        chosen = tune;
        take = Background.Run(() => Band.Play(tune).ToTake());
        return null;
    }
}
