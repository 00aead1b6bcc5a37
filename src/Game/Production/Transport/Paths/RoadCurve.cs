/*
 * Gives position and direction along one road piece, from 0 at the start place to 1 at the end
 * place, with times outside that range clamped.
 */
using System.Numerics;

namespace Velmora.Game;

/// <summary>The road between two neighbouring places: a cubic Bézier curve.</summary>
public readonly struct RoadCurve
{
    private readonly Vector3 _from, _first, _second, _to;

    public RoadCurve(Node start, Node end)
    {
        (_from, _to) = (start.Position, end.Position);
        // Only the higher-numbered place stores the handles, its own first. Driving from 3 to 7
        // therefore reads entry 3 of place 7 and swaps the pair.
        if (end.Index < start.Index) (_first, _second) = start.ControlPoints[end.Index];
        else (_second, _first) = end.ControlPoints[start.Index];
    }

    /// <summary>
    /// Deliberately rough: a straight piece of 10 with its handles in order between the ends gives
    /// 10 + 10 / 2 = 15.
    /// </summary>
    public float EstimatedLength => Vector3.Distance(_from, _to)
        + (Vector3.Distance(_from, _first) + Vector3.Distance(_first, _second) + Vector3.Distance(_second, _to)) / 2;

    public Vector3 PointAt(float time)
    {
        float t = Math.Clamp(time, 0, 1), rest = 1 - t;
        return rest * rest * rest * _from + 3 * rest * rest * t * _first + 3 * rest * t * t * _second + t * t * t * _to;
    }

    /// <summary>Of unit length, or zero where the curve stands still.</summary>
    public Vector3 TangentAt(float time)
    {
        const float StandsStill = .00001f;
        float t = Math.Clamp(time, 0, 1), rest = 1 - t;
        var along = 3 * rest * rest * (_first - _from) + 6 * rest * t * (_second - _first) + 3 * t * t * (_to - _second);
        return along.Length() > StandsStill ? Vector3.Normalize(along) : Vector3.Zero;
    }
}
