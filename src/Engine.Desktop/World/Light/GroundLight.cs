using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Gathers how much light reaches the ground of a block, texel by texel.</summary>
internal sealed class GroundLight
{
    private const int Size = BakedBlock.GroundSize;
    private const float Above = .1f, Slack = .17f;

    private readonly Vector3[] spots = new Vector3[Size * Size];
    private readonly float slack;

    public GroundLight(BlockScene scene, float grain)
    {
        slack = Slack * grain;
        var square = scene.Square;
        float texel = square.Size.X / Size;
        var heights = new DepthMap();
        heights.Draw(Vector3.UnitY, scene.Points, scene.FlatTriangles, square, texel);
        for (int i = 0; i < spots.Length; i++)
        {
            var at = square.Low + new Vector3(i % Size + .5f, 0, i / Size + .5f) * texel;
            spots[i] = at with { Y = Math.Max(heights.HeightAt(at), scene.Region.Low.Y) + Above * grain };
        }
    }

    /// <summary>Adds, where a ray reaches the ground, its slope.</summary>
    public void Add(DepthMap map, float share, float[] sums)
    {
        float light = map.Direction.Y * share;
        for (int i = 0; i < spots.Length; i++)
            if (map.Reaches(spots[i], slack)) sums[i] += light;
    }
}
