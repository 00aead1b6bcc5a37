namespace Velmora.Art;

/// <summary>How loud a sound is against the others, in LUFS: effects by their loudest 0.4 s, tunes by their average.</summary>
public enum SoundLevel { Felt = -40, Work = -36, Small = -30, Touch = -28, Event = -25, Music = -24, Joy = -21 }

/// <summary>How the game plays a sound: at the ear, in stereo; at a place in the world, with one channel; or there as a loop.</summary>
public enum SoundType { GlobalSound, LocalSound, LocalAmbient }

/// <summary>One row of the sound table: its name, how it is played, and how each of its takes is made.</summary>
public sealed record SoundEffect(string Name, SoundType Type, SoundLevel Level, double Seconds, int Takes, Action<Sketch, int> Make)
{
    /// <summary>Whether quick repeats climb through the takes; else they come in any order, never the same twice.</summary>
    public bool Climbs { get; init; }

    public Recording Record(int take)
    {
        var sketch = new Sketch(Seconds, take, Type);
        Make(sketch, take);
        return sketch.Finish().At((double)Level);
    }
}
