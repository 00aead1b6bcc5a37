using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Finds position and facing at any distance along one way. Never changes, so any thread may ask.</summary>
public sealed class PathTraveler
{
    private readonly Vector3[] _positions, _tangents;

    /// <summary>The share of the whole way up to each point, from 0 to 1.</summary>
    private readonly float[] _times;
    private readonly float _totalLength;

    public PathTraveler(CalculatedWaypoints path)
    {
        _totalLength = path.CumulativeLength[^1];
        _positions = [.. path.Positions];
        _tangents = [.. path.Tangents];
        _times = [.. path.CumulativeLength.Select(length => length / _totalLength)];
    }

    /// <param name="onDestinationReached">Called each time that the distance lies beyond the end.</param>
    public (Vector3 Position, Quaternion Rotation) GetPointAndRotationOnPath(float dst, Action? onDestinationReached, bool goingBackWards)
    {
        float time = dst / _totalLength;
        if (time > 1) onDestinationReached?.Invoke();
        var (previous, next, percent) = CalculatePercentOnPathData(Math.Clamp(time, 0, 1));
        var direction = Vector3.Lerp(_tangents[previous], _tangents[next], percent);
        return (Vector3.Lerp(_positions[previous], _positions[next], percent), Turn.Along(goingBackWards ? -direction : direction));
    }

    /// <summary>The two points around a time. Looks first where it would be if they lay evenly.</summary>
    private (int Previous, int Next, float Percent) CalculatePercentOnPathData(float time)
    {
        int previous = 0, next = _times.Length - 1, i = (int)MathF.Round(time * next);
        do
        {
            if (time <= _times[i]) next = i;
            else previous = i;
            i = (previous + next) / 2;
        }
        while (next - previous > 1);
        float between = _times[next] - _times[previous];
        return (previous, next, between == 0 ? 0 : Math.Clamp((time - _times[previous]) / between, 0, 1));
    }
}
