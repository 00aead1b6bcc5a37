using Velmora.Engine;

namespace Velmora.Art;

/// <summary>Everything that can be heard in the game, made by a small synthesiser at every start: nothing is recorded.</summary>
/// <remarks>
/// Key: whatever has a pitch is F major pentatonic (f g a c d), and every tune keeps to chords that bear it, so any two sounds fit at any moment.
/// The theme begins f g a c; rewards quote it.
/// An effect is one row in a file of <c>Effects</c>: name, how it is played, level, seconds, takes, and a <see cref="Sketch"/> of notes, beats,
/// glides and air. Levels are set by measuring, so they hold by themselves. Loops are rings without a seam.
/// A tune is chords, melody text and parts, as in <see cref="FactoryTune"/>.
/// Cost: all effects take 0.7 s of one core and 7 MB, a tune up to 1 s and 9 to 18 MB.
/// <c>dotnet run --project tools/Bench -c Release -- sound FOLDER</c> writes every sound as a file, measures it and draws the tunes;
/// <c>mix FOLDER</c> records a full factory and a full city, and holds them against music and clicks.
/// </remarks>
public static class GameSounds
{
    /// <summary>In the order in which they are made: what is under the finger first.</summary>
    public static readonly SoundEffect[] Effects =
    [
        .. TouchSounds.All, .. PlaceSounds.All, .. EventSounds.All, .. VehicleSounds.All, .. MiniGameSounds.All, .. LootboxSounds.All,
        .. MomentSounds.All, .. FilmSounds.All,
    ];

    /// <summary>The tune of each place.</summary>
    public static readonly (string Name, Tune Tune)[] Tunes =
    [
        ("Music", FactoryTune.Tune), ("Music@park", ParkTune.Tune), ("Music@space", SpaceTune.Tune),
        ("Music@sky", SkyTune.Tune), ("Music@asia", AsiaTune.Tune), ("Music@water", WaterTune.Tune),
    ];

    private static readonly EffectClip[] Clips = [.. Effects.Select(effect => new EffectClip(effect))];

    /// <summary>Names every sound to the engine; none is made yet.</summary>
    public static void Register()
    {
        for (int i = 0; i < Effects.Length; i++) Sounds.Add(Effects[i].Name, Clips[i]);
        var jukebox = new Jukebox();
        foreach (var (name, tune) in Tunes) Sounds.Add(name, new TuneClip(tune, jukebox));
    }

    /// <summary>Makes all effects in the background; a program that can be heard calls it early.</summary>
    public static Task Render() => Background.Run(() => Array.ForEach(Clips, clip => clip.Render()));
}
