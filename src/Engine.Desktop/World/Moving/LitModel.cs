using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>How a model shades itself and the ground below it, turned to one heading.</summary>
/// <param name="Sun">For each corner the share of the sun that the model's other parts leave over.</param>
/// <param name="Sky">For each corner how much of the sky it sees.</param>
/// <param name="Finished">For each corner the colour that the screen shows.</param>
/// <param name="Shadow">Light of the ground, row by row along x: 0 is the darkest shade, 255 full light.</param>
/// <param name="Ground">Where that lies, seen from the model's foot and for its own size.</param>
internal sealed record LitModel(byte[] Sun, byte[] Sky, uint[] Finished, byte[] Shadow, Box Ground)
{
    /// <summary>Texels of the shadow along one side.</summary>
    public const int ShadowSize = 64;

    private const int SunRays = 24, SkyRays = 32;

    /// <summary>Texels across the whole model.</summary>
    private const int MapSize = 200;

    /// <summary>Models larger than this are lit as coarsely as a town; smaller ones finer.</summary>
    private const float CoarseFrom = 8;

    /// <summary>The corners of the ground that does not lie in full light.</summary>
    public Vector2[] Dark { get; } = ShadowOutline.Of(Shadow, Ground);

    /// <summary>Only stands in until the real light is made.</summary>
    public bool IsDraft { get; private init; }

    /// <summary>Which of the shadows drawn so far was this one's.</summary>
    public long ShadowNumber { get; set; }

    public static LitModel Read(Stream from)
    {
        var boxes = KeptFiles.ReadArray<Box>(from);
        return new LitModel(KeptFiles.ReadArray<byte>(from), KeptFiles.ReadArray<byte>(from), KeptFiles.ReadArray<uint>(from),
            KeptFiles.ReadArray<byte>(from), boxes[0]);
    }

    public void Write(Stream to)
    {
        KeptFiles.WriteArray(to, [Ground]);
        KeptFiles.WriteArray<byte>(to, Sun);
        KeptFiles.WriteArray<byte>(to, Sky);
        KeptFiles.WriteArray<uint>(to, Finished);
        KeptFiles.WriteArray<byte>(to, Shadow);
    }

    /// <summary>Nothing shades the model, and it throws no shadow: that is made at once.</summary>
    public static LitModel Draft(Shape shape, float heading, Lighting lighting)
    {
        var turn = Matrix4x4.CreateRotationY(heading);
        var open = new byte[shape.Corners.Length];
        var finished = new uint[open.Length];
        for (int i = 0; i < open.Length; i++)
        {
            var corner = shape.Corners[i];
            corner.Normal = Vector3.TransformNormal(corner.Normal, turn);
            (open[i], finished[i]) = (byte.MaxValue, lighting.OpenScreen(corner));
        }
        var ground = new byte[ShadowSize * ShadowSize];
        Array.Fill(ground, byte.MaxValue);
        return new LitModel(open, open, finished, ground, shape.Box) { IsDraft = true };
    }

    public static LitModel Bake(Shape shape, float heading, Lighting lighting)
    {
        var turn = Matrix4x4.CreateRotationY(heading);
        var corners = new Vertex[shape.Corners.Length];
        var points = new Vector3[corners.Length];
        for (int i = 0; i < corners.Length; i++)
        {
            corners[i] = shape.Corners[i];
            corners[i].Position = points[i] = Vector3.Transform(corners[i].Position, turn);
            corners[i].Normal = Vector3.TransformNormal(corners[i].Normal, turn);
        }

        var box = shape.Box.Placed(turn);
        var shadowBox = ShadowUnder(box, lighting.ToSun);
        float size = box.Size.Length(), grain = MathF.Min(1, size / CoarseFrom);
        var (onCorners, onGround, map) = (new CornerLight(corners, grain), new GroundLight(shadowBox, ShadowSize, grain), new DepthMap());
        var (cornerSun, groundSun) = Gather(lighting.SunRays(SunRays));
        var (cornerSky, groundSky) = Gather(Lighting.SkyRays(SkyRays));

        var (sun, sky, finished) = (new byte[corners.Length], new byte[corners.Length], new uint[corners.Length]);
        for (int i = 0; i < corners.Length; i++)
        {
            float full = Vector3.Dot(corners[i].Normal, lighting.ToSun);
            sun[i] = full > .01f ? Byte(cornerSun[i] / full) : byte.MaxValue;
            sky[i] = Byte(cornerSky[i]);
            finished[i] = lighting.Screen(corners[i], cornerSun[i], cornerSky[i]);
        }
        var shadow = new byte[ShadowSize * ShadowSize];
        for (int i = 0; i < shadow.Length; i++) shadow[i] = lighting.GroundMix(groundSun[i], groundSky[i]);
        return new LitModel(sun, sky, finished, shadow, shadowBox);

        (float[] Corners, float[] Ground) Gather(Vector3[] rays)
        {
            var sums = (Corners: new float[corners.Length], Ground: new float[ShadowSize * ShadowSize]);
            for (int i = 0; i < rays.Length; i++)
            {
                map.Draw(rays[i], points, shape.Triangles, box.With(shadowBox), size / MapSize);
                onCorners.Add(map, i, 1f / rays.Length, sums.Corners);
                onGround.Add(map, 1f / rays.Length, sums.Ground);
            }
            return sums;
        }
    }

    /// <summary>The model's own ground and where its shadow falls.</summary>
    private static Box ShadowUnder(in Box box, Vector3 toSun)
    {
        const float Margin = .25f;
        float height = MathF.Max(box.High.Y, 0);
        var fall = toSun * (-height / toSun.Y);
        var ground = new Box(box.Low with { Y = 0 }, box.High with { Y = 0 });
        ground = ground.With(ground.Low + fall with { Y = 0 }).With(ground.High + fall with { Y = 0 });
        var margin = new Vector3(1, 0, 1) * (height * Margin);
        return new Box(ground.Low - margin, ground.High + margin);
    }

    private static byte Byte(float share) => (byte)(Math.Clamp(share, 0, 1) * 255 + .5f);
}
