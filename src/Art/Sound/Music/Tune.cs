namespace Velmora.Art;

/// <summary>A whole looping tune. Swing is where the second eighth falls within its beat: .5 is straight, .66 a full shuffle.</summary>
public sealed record Tune(string Name, double Tempo, int Beats, double Swing, Echo Room, params TuneSection[] Sections)
{
    public int Bars { get; } = Sections.Sum(section => section.Bars.Length);
    public double Seconds => Bars * Beats * 60 / Tempo;
}

/// <summary>A stretch of a tune: chords and melody, bars parted by "|", and who plays.</summary>
public sealed record TuneSection(string Name, string Chords, string Melody, params TunePart[] Parts)
{
    public string[] Bars { get; } = Chords.Split('|', StringSplitOptions.TrimEntries);
}

/// <summary>
/// One player of a section. The pattern is melody text for a lead, else one sign a step (see <see cref="Arranger"/>).
/// Strum is in seconds from string to string, Late in beats.
/// </summary>
public sealed record TunePart(
    TuneRole Role, Instrument With, double Gain, string Pattern = "", double Pan = 0, double Room = .2,
    int Shift = 0, double Strum = 0, double Late = 0);

/// <summary>What a part reads: the melody, a third or sixth below it, whole chords, single chord voices, the bass line, or only the rhythm.</summary>
public enum TuneRole { Lead, Under, Chords, Voices, Bass, Beat }

/// <summary>One note to play: time in beats from the start of the tune, length in seconds.</summary>
public readonly record struct TuneNote(double Beat, double Length, int Pitch, double Force, TunePart Part, int Bar);
