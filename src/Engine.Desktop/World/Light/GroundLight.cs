using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Gathers how much light reaches a piece of ground, texel by texel: row by row along x, from the lowest x and z.</summary>
internal sealed class GroundLight
{
    private const float Above = .1f, Slack = .17f;

    private readonly Vector3[] _spots;
    private readonly float _slack;

    /// <summary>The flat ground at the foot of a box.</summary>
    public GroundLight(in Box box, int size, float grain)
    {
        _slack = Slack * grain;
        _spots = new Vector3[size * size];
        var texel = box.Size / size;
        for (int i = 0; i < _spots.Length; i++)
            _spots[i] = box.Low + new Vector3(texel.X * (i % size + .5f), Above * grain, texel.Z * (i / size + .5f));
    }

    /// <summary>The ground of a block, as high as it lies.</summary>
    public GroundLight(BlockScene scene, int size, float grain) : this(scene.Square, size, grain)
    {
        var heights = new DepthMap();
        heights.Draw(Vector3.UnitY, scene.Points, scene.FlatTriangles, scene.Square, scene.Square.Size.X / size);
        foreach (ref var spot in _spots.AsSpan()) spot.Y += MathF.Max(heights.HeightAt(spot), scene.Region.Low.Y);
    }

    /// <summary>Adds, where a ray reaches the ground, its slope.</summary>
    public void Add(DepthMap map, float share, float[] sums)
    {
        float light = map.Direction.Y * share;
        for (int i = 0; i < _spots.Length; i++)
            if (map.Reaches(_spots[i], _slack)) sums[i] += light;
    }
}
