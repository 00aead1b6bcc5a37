namespace Velmora.Engine;

/// <summary>A value on the way of a clip; without a time the values spread evenly.</summary>
public readonly record struct Stop(double Value, double? Time = null)
{
    public static implicit operator Stop(double value) => new(value);

    public static implicit operator Stop((double Time, double Value) stop) => new(stop.Value, stop.Time);
}

/// <summary>A method to call on the components of the animated object when a clip passes a moment.</summary>
public sealed record ClipEvent(double Time, string Method, object? Argument);

/// <summary>
/// Moves an object and its named parts for some seconds. Places, turns and sizes count from how the object stood before, scales, tints
/// and opacity are multiplied with what it had: 0 and 1 leave it as it was built. Fills and material values are taken as they are.
/// </summary>
/// <example><code>new Clip("open", .26).Scale(.82, 1.04, 1).Alpha(0, 1).On("ribbon").Y(-40, 0)</code></example>
public sealed class Clip(string name, double length)
{
    private readonly List<ClipEvent> events = [];
    private readonly List<ClipTrack> tracks = [];
    private Ease ease = Ease.OutQuad;
    private string part = "";

    public string Name { get; } = name;

    /// <summary>In seconds.</summary>
    public double Length { get; } = length;

    /// <summary>By rising time.</summary>
    public IReadOnlyList<ClipEvent> Events => events;

    internal IReadOnlyList<ClipTrack> Tracks => tracks;

    /// <summary>What follows moves a child, named or given as a path with "/"; an empty name is the object itself.</summary>
    public Clip On(string child)
    {
        part = child;
        return this;
    }

    /// <summary>What follows begins and ends like this.</summary>
    public Clip With(Ease given)
    {
        ease = given;
        return this;
    }

    public Clip X(params ReadOnlySpan<Stop> stops) => Move(Trait.Place, 0, stops);

    public Clip Y(params ReadOnlySpan<Stop> stops) => Move(Trait.Place, 1, stops);

    public Clip Z(params ReadOnlySpan<Stop> stops) => Move(Trait.Place, 2, stops);

    public Clip TurnX(params ReadOnlySpan<Stop> degrees) => Move(Trait.Turn, 0, degrees);

    public Clip TurnY(params ReadOnlySpan<Stop> degrees) => Move(Trait.Turn, 1, degrees);

    public Clip TurnZ(params ReadOnlySpan<Stop> degrees) => Move(Trait.Turn, 2, degrees);

    public Clip Scale(params ReadOnlySpan<Stop> stops) => ScaleX(stops).ScaleY(stops).ScaleZ(stops);

    public Clip ScaleX(params ReadOnlySpan<Stop> stops) => Move(Trait.Scale, 0, stops);

    public Clip ScaleY(params ReadOnlySpan<Stop> stops) => Move(Trait.Scale, 1, stops);

    public Clip ScaleZ(params ReadOnlySpan<Stop> stops) => Move(Trait.Scale, 2, stops);

    public Clip Width(params ReadOnlySpan<Stop> stops) => Move(Trait.Size, 0, stops);

    public Clip Height(params ReadOnlySpan<Stop> stops) => Move(Trait.Size, 1, stops);

    /// <summary>Opacity of a group with all in it, or of a single graphic.</summary>
    public Clip Alpha(params ReadOnlySpan<Stop> stops) => Move(Trait.Alpha, 0, stops);

    public Clip Tint(Colour from, Colour to) =>
        Move(Trait.Tint, 0, from.R / 255d, to.R / 255d).Move(Trait.Tint, 1, from.G / 255d, to.G / 255d).Move(Trait.Tint, 2, from.B / 255d, to.B / 255d);

    /// <summary>Shown share of an image.</summary>
    public Clip Fill(params ReadOnlySpan<Stop> stops) => Move(Trait.Fill, 0, stops);

    /// <summary>A number of the material, such as "_Full".</summary>
    public Clip Value(string parameter, params ReadOnlySpan<Stop> stops) => Move(Trait.Value(parameter), 0, stops);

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
        int after = events.FindLastIndex(other => other.Time <= time);
        events.Insert(after + 1, new ClipEvent(time, method, argument));
        return this;
    }

    private Clip Move(Trait trait, int number, params ReadOnlySpan<Stop> stops)
    {
        var track = tracks.Find(known => known.Part == part && known.Trait.Name == trait.Name);
        if (track is null) tracks.Add(track = new ClipTrack(part, trait));
        track.Curves[number] = Curve.Through(ease, Spread(stops));
        return this;
    }

    /// <summary>Gives a time to all stops: the first and the last lie at the ends, others evenly between those that have one.</summary>
    private (double Time, double Value)[] Spread(ReadOnlySpan<Stop> stops)
    {
        var points = new (double Time, double Value)[stops.Length];
        int last = stops.Length - 1;
        for (int i = 0, known = 0; i <= last; i++)
        {
            double? time = stops[i].Time ?? (i == 0 ? 0 : i == last ? Length : null);
            if (time is null) continue;
            points[i] = (time.Value, stops[i].Value);
            for (int between = known + 1; between < i; between++)
                points[between] = (double.Lerp(points[known].Time, time.Value, (between - known) / (double)(i - known)), stops[between].Value);
            known = i;
        }
        return points;
    }
}
