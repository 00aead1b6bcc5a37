namespace Velmora.Engine;

/// <summary>A point of a curve, and how steeply the curve comes in and goes out, in value per second.</summary>
public readonly record struct CurveKey(double Time, double Value, double In = 0, double Out = 0);

/// <summary>A value over time: smooth between its keys, constant outside.</summary>
public sealed class Curve(params CurveKey[] keys)
{
    public IReadOnlyList<CurveKey> Keys => keys;

    /// <summary>
    /// The curve through some points that begins and ends as the ease says. It never runs beyond a peak and rests on it; a linear one
    /// goes straight from point to point.
    /// </summary>
    public static Curve Through(Ease ease, params ReadOnlySpan<(double Time, double Value)> points)
    {
        var keys = new CurveKey[points.Length];
        for (int i = 0; i < keys.Length; i++)
        {
            double before = i > 0 ? Slope(points[i - 1], points[i]) : 0, after = i < keys.Length - 1 ? Slope(points[i], points[i + 1]) : 0;
            if (i == 0) after *= ease.Start;
            else if (i == keys.Length - 1) before *= ease.End;
            else if (ease != Ease.Linear) before = after = before * after > 0 ? 2 * before * after / (before + after) : 0;
            keys[i] = new CurveKey(points[i].Time, points[i].Value, before, after);
        }
        return new Curve(keys);
    }

    public float At(double time)
    {
        if (keys.Length == 0) return 0;
        int next = 0;
        while (next < keys.Length && keys[next].Time <= time) next++;
        if (next == 0) return (float)keys[0].Value;
        if (next == keys.Length) return (float)keys[^1].Value;

        CurveKey from = keys[next - 1], to = keys[next];
        double length = to.Time - from.Time;
        return (float)Bend((time - from.Time) / length, from.Value, from.Out * length, to.Value, to.In * length);
    }

    /// <summary>The cubic from one value to another that has the given slopes at its ends; the share of the way runs from 0 to 1.</summary>
    internal static double Bend(double share, double from, double slopeFrom, double to, double slopeTo)
    {
        double rest = 1 - share;
        return rest * rest * (from * (1 + 2 * share) + slopeFrom * share) + share * share * (to * (3 - 2 * share) - slopeTo * rest);
    }

    private static double Slope((double Time, double Value) from, (double Time, double Value) to) => (to.Value - from.Value) / (to.Time - from.Time);
}
