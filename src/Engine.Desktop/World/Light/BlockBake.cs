using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>
/// Lights a block: many points of the sun and of the sky "photograph" it, and the mean of what they reach gives soft shadows and
/// darkened corners at once. All lengths are those of a town and shrink with the content's grain.
/// </summary>
internal static class BlockBake
{
    /// <summary>Side of a block.</summary>
    public const float Side = 60;

    private const int SunRays = 24, SkyRays = 32, Tolerance = 8;

    /// <summary>A rough light has so many times fewer rays, and texels and pieces of faces so many times as wide.</summary>
    private const int Rough = 4;

    private const float RoughTexel = 1.5f, RoughPiece = 3;

    private const float EyeTexel = .2f, SunTexel = .28f, SkyTexel = .4f, Hidden = 1;

    /// <summary>Edges of wide faces are split finely, since shadows show there.</summary>
    private const float WideFace = 8.3f, WideLimit = .6f, OtherLimit = 1.2f;

    public static BakedBlock Run(BlockContent content, Finish finish) =>
        (finish == Finish.Plain ? RunPlain(content) : RunWithShadows(content, finish == Finish.Rough)) with { Finish = finish };

    private static BakedBlock RunWithShadows(BlockContent content, bool rough)
    {
        var (grain, fewer) = (content.Grain, rough ? Rough : 1);
        var (scene, map) = (new BlockScene(content, Side * grain), new DepthMap());
        var split = SplitWhatIsSeen(scene, map, content.Look, grain, rough ? RoughPiece : 1);
        var (corners, ground) = (new CornerLight(split.Corners, grain), new GroundLight(scene, BakedBlock.GroundSize, grain));
        var (cornerSun, groundSun) = Gather(content.Lighting.SunRays(SunRays / fewer), SunTexel);
        var (cornerSky, groundSky) = Gather(Lighting.SkyRays(SkyRays / fewer), SkyTexel);

        var colours = new uint[split.Corners.Count];
        for (int i = 0; i < colours.Length; i++) colours[i] = content.Lighting.Screen(split.Corners[i], cornerSun[i], cornerSky[i]);
        var mixes = new byte[groundSun.Length];
        for (int i = 0; i < mixes.Length; i++) mixes[i] = content.Lighting.GroundMix(groundSun[i], groundSky[i]);
        return BakedBlock.Pack(split.Corners, colours, split.Merge(colours, Tolerance), mixes, Side * grain / 3);

        (float[] Corners, float[] Ground) Gather(Vector3[] rays, float texel)
        {
            var (onCorners, onGround) = (new float[split.Corners.Count], new float[BakedBlock.GroundSize * BakedBlock.GroundSize]);
            for (int i = 0; i < rays.Length; i++)
            {
                map.Draw(rays[i], scene.Points, scene.Triangles, scene.Region, texel * grain * (rough ? RoughTexel : 1));
                corners.Add(map, i, 1f / rays.Length, onCorners);
                ground.Add(map, 1f / rays.Length, onGround);
            }
            return (onCorners, onGround);
        }
    }

    /// <summary>As if nothing stood in the way of any light, which takes no time worth speaking of.</summary>
    private static BakedBlock RunPlain(BlockContent content)
    {
        var scene = new BlockScene(content with { Around = [] }, Side * content.Grain);
        var colours = new uint[scene.OwnCorners.Count];
        for (int i = 0; i < colours.Length; i++) colours[i] = content.Lighting.OpenScreen(scene.OwnCorners[i]);
        var seen = new List<int>();
        for (int i = 0; i < scene.OwnTriangles.Length; i += 3)
            if (Vector3.Dot(scene.Across(i), content.Look.Forward) < 0) seen.AddRange(scene.OwnTriangles.AsSpan(i, 3));
        return BakedBlock.Pack(scene.OwnCorners, colours, seen, BakedBlock.OpenGround, Side * content.Grain / 3);
    }

    /// <summary>The direction of view never changes, so whatever it cannot see is dropped for good.</summary>
    private static SplitMesh SplitWhatIsSeen(BlockScene scene, DepthMap eye, Look look, float grain, float coarseness)
    {
        eye.Draw(-look.Forward, scene.Points, scene.Triangles, scene.Region, EyeTexel * grain);
        var split = new SplitMesh();
        var moved = new int[scene.OwnCorners.Count];
        var own = scene.OwnTriangles;
        for (int i = 0; i < own.Length; i += 3)
        {
            var (a, b, c) = (own[i], own[i + 1], own[i + 2]);
            var across = scene.Across(i);
            if (Vector3.Dot(across, look.Forward) >= 0 || !eye.Sees(a, b, c, Hidden * grain)) continue;
            split.Add(Move(a), Move(b), Move(c), (across.Length() / 2 > WideFace * grain * grain ? WideLimit : OtherLimit) * grain * coarseness);
        }
        split.Split();
        return split;

        int Move(int corner)
        {
            if (moved[corner] == 0)
            {
                split.Corners.Add(scene.OwnCorners[corner]);
                moved[corner] = split.Corners.Count;
            }
            return moved[corner] - 1;
        }
    }
}
