/*
 * Supplies the object graphs that the format tests write and read. Sample gathers plain values,
 * nullables, structs, collections and generic classes in one record, while OldSample and NewSample
 * stand in turn under one stored name. Members are described by name in the tests, so renaming one
 * here means changing its description there.
 */
namespace Velmora.Records.Tests;

/// <summary>A small game's records, with everything that records may hold.</summary>
public sealed class Sample : Numbered<int>
{
    public int Level;
    public long Ticks;
    public float Speed;
    public double Money;
    public bool Open;
    public string? Name;
    public DateTime Day;
    public bool? Decided, Undecided;
    public Colour Colour;
    public Version Version;
    public Stamp? Stamp, SameStamp;
    public KeyValuePair<Stamp?, string?> Seen;
    public int[]? Numbers;
    public string?[]? Texts;
    public Stamp?[]? Stamps;
    public Moment? Start, End;
    public List<int>? Stages;
    public List<string>? Offers;
    public Dictionary<Colour, int>? Counts;
    public OrderedMap<string, int>? Cards;
    [NonSerialized] public Action? Changed;

    /// <summary>
    /// Builds new objects at each call, so two results are equal but share nothing that can change.
    /// Undecided, Stamp, SameStamp, End and Changed stay null; a test that needs a shared stamp
    /// sets it.
    /// </summary>
    public static Sample Full() => new()
    {
        ID = 7,
        Level = 3,
        Ticks = -1,
        Speed = 1.5f,
        Money = 1e300,
        Open = true,
        Name = "Zoë 工場",
        Day = new DateTime(2026, 2, 28, 23, 59, 59, DateTimeKind.Utc),
        Decided = false,
        Colour = Colour.Green,
        Version = new Version { Numbers = [1, 27] },
        Seen = new(new Stamp { Time = 5 }, "0.9"),
        Numbers = [1, 2, 3],
        Texts = ["a", null, ""],
        Stamps = [null, new Stamp { Time = 6 }],
        Start = new Moment { Time = 10 },
        Stages = [4, 5],
        Offers = ["offer"],
        Counts = new() { [Colour.Green] = 2 },
        Cards = new() { Items = [new() { Key = "manager", Value = 9 }] },
    };
}

public abstract class Numbered<T>
{
    public T ID = default!;
}

public sealed class Stamp
{
    public long Time;
}

/// <summary>
/// Holds its value in an init property instead of a field, yet is described by the plain name Time.
/// </summary>
public readonly struct Moment
{
    public long Time { get; init; }
}

/// <summary>
/// Inside this namespace the name hides System.Version.
/// </summary>
public struct Version
{
    public short[] Numbers;
}

public enum Colour
{
    Red,
    Green,
}

public sealed class OrderedMap<TKey, TValue>
{
    public List<Entry<TKey, TValue>> Items = [];
}

public sealed class Entry<TKey, TValue>
{
    public TKey Key = default!;
    public TValue Value = default!;
}

/// <summary>A record as it was, and as it is now.</summary>
public sealed class OldSample
{
    public int Level;
    public string? Gone;
    public Stamp? GoneStamp, Kept;
}

public sealed class NewSample
{
    /// <summary>
    /// The initial 9 and the empty list differ from 0 and null, so a test can tell whether
    /// initializers had a say.
    /// </summary>
    public int Level, Added = 9;
    public List<string>? AddedNames = [];
    public Stamp? Kept;
}
