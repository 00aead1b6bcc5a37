using System.Numerics;

namespace Velmora.Game;

/// <summary>A car's way through the park: in along one road, round the fountain, and out along another. It keeps to the right.</summary>
internal sealed class CarRoute
{
    /// <summary>Steps between the places that it is made of.</summary>
    public const float Every = .25f;

    /// <summary>From the middle of a road to that of a lane.</summary>
    private const float Lane = .9f;

    /// <summary>From the fountain: where a lane bends into the ring, and where a car waits for its turn.</summary>
    private const float Mouth = 7.2f, WaitingLine = 8.2f;

    /// <summary>Radians: the ring is joined so far after a road and left so far before one; and its corners lie so far apart.</summary>
    private const float Slip = .22f, Corner = .3f;

    /// <summary>A car stands so far before the middle of a crosswalk.</summary>
    private const float BeforeCrosswalk = 2.4f;

    private readonly Vector2[] _places;

    private CarRoute(Vector2[] from, Vector2[] to)
    {
        float joins = AngleOf(from) - Slip, leaves = AngleOf(to) + Slip;
        float sweep = (joins - leaves + 2 * MathF.Tau) % MathF.Tau;
        int corners = (int)MathF.Ceiling(sweep / Corner);
        WayIn = OnRing(joins);
        _places = Evenly(Rounded(
        [
            .. RightLane([.. Enumerable.Reverse(FromMouth(from))]),
            .. Enumerable.Range(0, corners + 1).Select(i => OnRing(joins - sweep * i / corners)),
            .. RightLane(FromMouth(to)),
        ]));
        GiveWayAt = Array.FindIndex(_places, static at => at.Length() < WaitingLine) * Every;
        LeavesRingAt = Array.FindLastIndex(_places, static at => at.Length() < Mouth) * Every;
        Crosswalks = [.. CrosswalksOnTheWay()];
    }

    /// <summary>Where it joins the ring.</summary>
    public Vector2 WayIn { get; }

    /// <summary>Steps from its beginning, as are all lines across it.</summary>
    public float GiveWayAt { get; }

    public float LeavesRingAt { get; }

    /// <summary>The number that each has in the plan, and where a car stands for it.</summary>
    public (int Crosswalk, float StopAt)[] Crosswalks { get; }

    public float Length => (_places.Length - 1) * Every;

    /// <summary>For each road, the routes that begin on it.</summary>
    public static CarRoute[][] FromEveryRoad() =>
        Array.ConvertAll(ParkPlan.Roads, static from => ParkPlan.Roads.Where(to => to != from).Select(to => new CarRoute(from, to)).ToArray());

    public static Vector2 MiddleOf(Vector2[] crosswalk) => (crosswalk[0] + crosswalk[1]) / 2;

    public Vector2 At(float driven)
    {
        float place = Math.Clamp(driven, 0, Length) / Every;
        int before = Math.Min((int)place, _places.Length - 2);
        return Vector2.Lerp(_places[before], _places[before + 1], place - before);
    }

    private static float AngleOf(Vector2[] road) => MathF.Atan2(road[0].Y, road[0].X);

    private static Vector2 OnRing(float angle) => new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * ParkPlan.Ring;

    /// <summary>The second place keeps the lane straight up to the waiting line.</summary>
    private static Vector2[] FromMouth(Vector2[] road) =>
        [Vector2.Normalize(road[0]) * Mouth, Vector2.Normalize(road[0]) * WaitingLine, .. road[1..]];

    private static IEnumerable<Vector2> RightLane(Vector2[] line) => line.Select((at, i) =>
    {
        var ahead = Vector2.Normalize(i > 0 ? at - line[i - 1] : line[1] - at);
        return at + new Vector2(-ahead.Y, ahead.X) * Lane;
    });

    /// <summary>Cuts a little off every corner.</summary>
    private static List<Vector2> Rounded(List<Vector2> line)
    {
        const float Cut = .6f;
        List<Vector2> rounded = [line[0]];
        foreach (var (from, to) in line.Zip(line[1..]))
        {
            float share = Math.Min(.25f, Cut / Vector2.Distance(from, to));
            rounded.Add(Vector2.Lerp(from, to, share));
            rounded.Add(Vector2.Lerp(from, to, 1 - share));
        }

        rounded.Add(line[^1]);
        return rounded;
    }

    private static Vector2[] Evenly(List<Vector2> line)
    {
        List<Vector2> places = [];
        float along = 0;
        foreach (var (from, to) in line.Zip(line[1..]))
        {
            float length = Vector2.Distance(from, to);
            for (; along < length; along += Every) places.Add(Vector2.Lerp(from, to, along / length));
            along -= length;
        }

        return [.. places];
    }

    private IEnumerable<(int, float)> CrosswalksOnTheWay()
    {
        const float Reach = Lane * 1.5f;
        foreach (var (number, ends) in ParkPlan.Crosswalks.Index())
        {
            int nearest = Enumerable.Range(0, _places.Length).MinBy(i => Vector2.Distance(_places[i], MiddleOf(ends)));
            if (Vector2.Distance(_places[nearest], MiddleOf(ends)) < Reach) yield return (number, nearest * Every - BeforeCrosswalk);
        }
    }
}
