namespace Velmora.Art;

/// <summary>A smooth line over the ground through a few places (forward, right).</summary>
public sealed class Curve
{
    private const int StepsBetween = 16;

    private readonly List<(double X, double Z, double Along)> _steps = [];

    public Curve(IReadOnlyList<(double X, double Z)> places, bool closed = false)
    {
        int count = places.Count, parts = closed ? count : count - 1;
        (double X, double Z) P(int i)
        {
            if (closed) return places[(i + count) % count];
            return i < 0 ? Beyond(places[0], places[1]) : i >= count ? Beyond(places[^1], places[^2]) : places[i];
        }
        for (int i = 0; i < parts; i++)
            for (int s = i > 0 ? 1 : 0; s <= StepsBetween; s++)
            {
                double t = (double)s / StepsBetween;
                double x = Spline(P(i - 1).X, P(i).X, P(i + 1).X, P(i + 2).X, t), z = Spline(P(i - 1).Z, P(i).Z, P(i + 1).Z, P(i + 2).Z, t);
                _steps.Add((x, z, _steps.Count == 0 ? 0 : _steps[^1].Along + Math.Sqrt(Square(x - _steps[^1].X) + Square(z - _steps[^1].Z))));
            }
    }

    public double Length => _steps[^1].Along;

    /// <summary>The place and the direction at a share of the length.</summary>
    public (double X, double Z, double ForwardX, double ForwardZ) At(double share)
    {
        double along = Math.Clamp(share, 0, 1) * Length;
        int i = Math.Clamp(_steps.FindIndex(step => step.Along >= along), 1, _steps.Count - 1);
        var (a, b) = (_steps[i - 1], _steps[i]);
        double part = b.Along - a.Along, t = part > 0 ? (along - a.Along) / part : 0;
        return (a.X + (b.X - a.X) * t, a.Z + (b.Z - a.Z) * t, (b.X - a.X) / part, (b.Z - a.Z) / part);
    }

    /// <summary>Evenly spaced middles of so many equal parts, with the heading in degrees.</summary>
    public IEnumerable<(double X, double Z, double Yaw)> Middles(double every)
    {
        int count = (int)(Length / every);
        for (int i = 0; i < count; i++)
        {
            var (x, z, dx, dz) = At((i + .5) / count);
            yield return (x, z, -Math.Atan2(dz, dx) * 180 / Math.PI);
        }
    }

    /// <summary>A round outline, its radius wandering by a share of itself.</summary>
    public static (double X, double Z)[] Round(double x, double z, double radius, int points = 36, double wander = 0, double kind = 0,
        double turn = 0) =>
        [.. Enumerable.Range(0, points).Select(i =>
        {
            double a = i * Math.Tau / points + turn * Math.PI / 180;
            double r = radius * (1 + wander * (.5 * Math.Sin(2 * a + kind) + .35 * Math.Sin(3 * a + kind * 2) + .25 * Math.Sin(5 * a + kind * 3)));
            return (x + Math.Cos(a) * r, z + Math.Sin(a) * r);
        })];

    /// <summary>The outline of something long that is round in front, such as a windscreen: from back to front, half as wide as told.</summary>
    public static (double X, double Z)[] Rounded(double back, double front, double halfWidth, double radius)
    {
        var corner = Enumerable.Range(0, 5).Select(i => Math.SinCos(i * Math.PI / 8))
            .Select(a => (X: front - radius + radius * a.Cos, Z: halfWidth - radius + radius * a.Sin));
        return [.. corner, (back, halfWidth), (back, -halfWidth), .. corner.Reverse().Select(p => (p.X, -p.Z))];
    }

    private static (double, double) Beyond((double X, double Z) end, (double X, double Z) before) => (2 * end.X - before.X, 2 * end.Z - before.Z);

    private static double Spline(double a, double b, double c, double d, double t) =>
        .5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);

    private static double Square(double x) => x * x;
}
