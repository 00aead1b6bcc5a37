namespace Velmora.Engine;

/// <summary>A value on the way of a clip; without a time the values spread evenly.</summary>
public readonly record struct ClipKey(double Value, double? Time = null)
{
    public static implicit operator ClipKey(double value) => new(value);

    public static implicit operator ClipKey((double Time, double Value) key) => new(key.Value, key.Time);
}

/// <summary>A method to call on the components of the animated object when a clip passes a moment.</summary>
public sealed record ClipEvent(double Time, string Method, object? Argument);

/// <summary>
/// Moves an object and its named parts for some seconds. Places, turns, widths and heights count from how it was built, so 0 leaves it
/// there; scales, tints and opacity are multiplied with what it had, so 1 does. Fills and material values are taken as they are.
/// </summary>
/// <example><code>new Clip("open", .26).Scale(.82, 1.04, 1).Alpha(0, 1).On("ribbon").Y(-40, 0)</code></example>
public sealed class Clip(string name, double length)
{
    private readonly List<ClipEvent> _events = [];
    private readonly List<ClipTrack> _tracks = [];
    private Ease _ease = Ease.OutQuad;
    private string _part = "";

    public string Name { get; } = name;

    /// <summary>In seconds.</summary>
    public double Length { get; } = length;

    /// <summary>By rising time.</summary>
    public IReadOnlyList<ClipEvent> Events => _events;

    internal IReadOnlyList<ClipTrack> Tracks => _tracks;

    /// <summary>What follows moves a child, named or given as a path with "/"; an empty name is the object itself.</summary>
    public Clip On(string child)
    {
        _part = child;
        return this;
    }

    /// <summary>Sets the easing of the tracks that are added after it.</summary>
    public Clip With(Ease given)
    {
        _ease = given;
        return this;
    }

    public Clip X(params ReadOnlySpan<ClipKey> keys) => Move(Trait.Place, 0, keys);

    public Clip Y(params ReadOnlySpan<ClipKey> keys) => Move(Trait.Place, 1, keys);

    public Clip Z(params ReadOnlySpan<ClipKey> keys) => Move(Trait.Place, 2, keys);

    public Clip TurnX(params ReadOnlySpan<ClipKey> degrees) => Move(Trait.Turn, 0, degrees);

    public Clip TurnY(params ReadOnlySpan<ClipKey> degrees) => Move(Trait.Turn, 1, degrees);

    public Clip TurnZ(params ReadOnlySpan<ClipKey> degrees) => Move(Trait.Turn, 2, degrees);

    public Clip Scale(params ReadOnlySpan<ClipKey> keys) => ScaleX(keys).ScaleY(keys).ScaleZ(keys);

    public Clip ScaleX(params ReadOnlySpan<ClipKey> keys) => Move(Trait.Scale, 0, keys);

    public Clip ScaleY(params ReadOnlySpan<ClipKey> keys) => Move(Trait.Scale, 1, keys);

    public Clip ScaleZ(params ReadOnlySpan<ClipKey> keys) => Move(Trait.Scale, 2, keys);

    public Clip Width(params ReadOnlySpan<ClipKey> keys) => Move(Trait.Size, 0, keys);

    /// <summary>Opacity of a group with all in it, or of a single graphic.</summary>
    public Clip Alpha(params ReadOnlySpan<ClipKey> keys) => Move(Trait.Alpha, 0, keys);

    /// <summary>Colours at even distances; white is the graphic's own.</summary>
    public Clip Tint(params Colour[] colours) => Move(Trait.Tint, 0, [.. colours.Select(colour => new ClipKey(colour.R / 255d))])
        .Move(Trait.Tint, 1, [.. colours.Select(colour => new ClipKey(colour.G / 255d))])
        .Move(Trait.Tint, 2, [.. colours.Select(colour => new ClipKey(colour.B / 255d))]);

    /// <summary>Shown share of an image.</summary>
    public Clip Fill(params ReadOnlySpan<ClipKey> keys) => Move(Trait.Fill, 0, keys);

    /// <summary>A number of the material, such as "_Full".</summary>
    public Clip Value(string parameter, params ReadOnlySpan<ClipKey> keys) => Move(Trait.Value(parameter), 0, keys);

    /// <summary>Active from one moment to another, inactive for the rest of the clip.</summary>
    public Clip Shown(double from = 0, double? to = null)
    {
        double end = to ?? Length + 1;
        return Move(Trait.Active, 0, (0, 0), (from, 0), (from, 1), (end, 1), (end, 0));
    }

    /// <summary>Calls a method without value or with one bool, int, float or text; at the end when no time is given.</summary>
    public Clip Call(string method, object? argument = null, double? at = null)
    {
        double time = at ?? Length;
        int after = _events.FindLastIndex(other => other.Time <= time);
        _events.Insert(after + 1, new ClipEvent(time, method, argument));
        return this;
    }

    private Clip Move(Trait trait, int number, params ReadOnlySpan<ClipKey> keys)
    {
        var track = _tracks.Find(known => known.Part == _part && known.Trait.Name == trait.Name);
        if (track is null) _tracks.Add(track = new ClipTrack(_part, trait));
        track.Curves[number] = Curve.Through(_ease, Spread(keys));
        return this;
    }

    /// <summary>Gives a time to all keys: the first and the last lie at the ends, others evenly between those that have one.</summary>
    private (double Time, double Value)[] Spread(ReadOnlySpan<ClipKey> keys)
    {
        var points = new (double Time, double Value)[keys.Length];
        int last = keys.Length - 1;
        for (int i = 0, known = 0; i <= last; i++)
        {
            double? time = keys[i].Time ?? (i == 0 ? 0 : i == last ? Length : null);
            if (time is null) continue;
            points[i] = (time.Value, keys[i].Value);
            for (int between = known + 1; between < i; between++)
                points[between] = (double.Lerp(points[known].Time, time.Value, (between - known) / (double)(i - known)), keys[between].Value);
            known = i;
        }
        return points;
    }
}
