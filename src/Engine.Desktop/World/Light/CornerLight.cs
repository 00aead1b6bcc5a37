using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Gathers how much light reaches the corners of solid things.</summary>
internal sealed class CornerLight
{
    private const float Above = .2f, Scatter = .27f, Slack = .17f;

    /// <summary>Rays start scattered around a corner, so that one blocked point does not blacken it.</summary>
    private static readonly (float Sin, float Cos)[] Scattering = [.. Enumerable.Range(0, 32).Select(i => MathF.SinCos(i * 2.4f))];

    private readonly record struct Spot(Vector3 At, Vector3 Normal, Vector3 Side, Vector3 Other);

    private readonly Spot[] _spots;
    private readonly float _slack;

    public CornerLight(IReadOnlyList<Vertex> corners, float grain)
    {
        _slack = Slack * grain;
        _spots = new Spot[corners.Count];
        for (int i = 0; i < _spots.Length; i++)
        {
            var normal = corners[i].Normal;
            var side = Vector3.Normalize(Vector3.Cross(normal, MathF.Abs(normal.Y) > .9f ? Vector3.UnitX : Vector3.UnitY)) * (Scatter * grain);
            _spots[i] = new Spot(corners[i].Position + normal * (Above * grain), normal, side, Vector3.Cross(normal, side));
        }
    }

    /// <summary>Adds, where a ray reaches a corner, the slope of the surface towards it.</summary>
    public void Add(DepthMap map, int ray, float share, float[] sums)
    {
        var (sin, cos) = Scattering[ray & 31];
        var direction = map.Direction;
        for (int i = 0; i < _spots.Length; i++)
        {
            ref readonly var spot = ref _spots[i];
            float slope = Vector3.Dot(spot.Normal, direction);
            if (slope > 0 && map.Reaches(spot.At + spot.Side * sin + spot.Other * cos, _slack)) sums[i] += slope * share;
        }
    }
}
