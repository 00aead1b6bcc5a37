using Velmora.Engine;

namespace Velmora.Art;

/// <summary>Anything that can sound a note.</summary>
public abstract class Instrument
{
    /// <summary>Whether the sound depends on how long the note is held.</summary>
    public virtual bool Lasts => false;

    /// <summary>Force runs from 0 to 1 and changes the colour only: the tape sets the level. Takes differ slightly, as strokes do.</summary>
    public Strip Play(double note, double seconds = 1, double force = .7, int take = 0) =>
        Sound(Pitch.Hertz(note + (take % 3 - 1) * .02), seconds, force, new Chance((int)(note * 7) + take));

    protected abstract Strip Sound(double hertz, double seconds, double force, Chance chance);
}
