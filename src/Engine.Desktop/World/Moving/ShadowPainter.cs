using System.Numerics;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop;

/// <summary>
/// Lays the soft shadows of moving models over whatever stands below them: each pixel finds its place in the world and, from there
/// towards the sun, how much light the model leaves over.
/// </summary>
internal sealed class ShadowPainter : IDisposable
{
    /// <summary>Room for more shadows than are ever seen at once.</summary>
    private const int PerRow = 32, Rows = 16, Most = PerRow * Rows;

    /// <summary>One corner of the ground that a shadow darkens, as the screen shows it; all but the place are equal in all four.</summary>
    /// <param name="Foot">Where the model stands, and up to which height above it shadows fall.</param>
    /// <param name="Ground">What the map covers, from the foot: lowest x and z, then the size.</param>
    /// <param name="Map">Where the map lies in the texture of all, and how strong the shadow is.</param>
    private readonly record struct Corner(Vector2 Place, Vector4 Foot, Vector4 Ground, Vector3 Map) : IFlatCorner<Corner>
    {
        public Vector2 OnWindow => Place;

        public static Corner Between(in Corner a, in Corner b, float share) => a with { Place = Vector2.Lerp(a.Place, b.Place, share) };
    }

    private readonly GL _gl;
    private readonly ShaderProgram _program;
    private readonly QuadBuffer<Corner> _quads;
    private readonly List<Corner> _corners = [];
    private readonly Texture _maps;
    private readonly byte[] _texels = new byte[LitModel.ShadowSize * LitModel.ShadowSize * 4];

    /// <summary>Shadows are numbered, and the last ones are there.</summary>
    private long _newest = Most;

    public ShadowPainter(Gpu gpu)
    {
        _gl = gpu.Gl;
        _quads = new QuadBuffer<Corner>(gpu);
        _maps = new Texture(gpu, PerRow * LitModel.ShadowSize, Rows * LitModel.ShadowSize, smooth: false);
        _program = new ShaderProgram(gpu, """
            layout(location = 0) in vec2 place;
            layout(location = 1) in vec4 footIn;
            layout(location = 2) in vec4 groundIn;
            layout(location = 3) in vec3 mapIn;
            uniform vec2 window;
            flat out vec4 foot, ground;
            flat out vec3 map;
            void main() { gl_Position = vec4(place / window * 2 - 1, 0, 1); foot = footIn; ground = groundIn; map = mapIn; }
            """, LightMap.Glsl + PixelPlaces.Glsl + FormattableString.Invariant($$"""
            flat in vec4 foot, ground;
            flat in vec3 map;
            uniform sampler2D maps;
            uniform vec3 toSun;
            uniform float darkest;
            out vec4 screen;
            void main()
            {
                vec3 p = placeAt(ivec2(gl_FragCoord.xy));
                float rise = p.y - foot.y, drop = min(rise, 0);
                // Beyond a kerb the shadow goes on as if the ground were level, or it would leave its rectangle.
                p -= back * (drop / back.y);
                rise -= drop;
                vec2 at = ((p - toSun * (rise / toSun.y)).xz - foot.xz - ground.xy) / ground.zw;
                if (at != clamp(at, 0, 1) || rise > foot.w || drop < -{{Standing.OnGround}}) discard;
                at *= {{LitModel.ShadowSize - 1}};
                vec4 four = texelFetch(maps, ivec2(map.xy) + ivec2(at), 0);
                vec2 two = mix(four.xz, four.yw, fract(at.x));
                float shadow = max({{ShadowOutline.Lit}} / 255. - mix(two.x, two.y, fract(at.y)), 0);
                // Where no sun falls anyway there is nothing to take away.
                screen = vec4(0, 0, 0, shadow * roughLightOn(p.xz) * map.z * darkest * (1 - rise / foot.w));
            }
            """));
    }

    /// <summary>Adds the shadow of a model that stands, or flies, at a place.</summary>
    public void Add(StillPicture still, in PlacedCell placed, Vector3 foot, float size, float modelHeight, RestingModels? resting)
    {
        var (light, strength) = (placed.Light, placed.Shadow);
        if (light.Dark.Length == 0) return;
        float top = foot.Y + MathF.Max(modelHeight * size, 1);
        var cover = new Vector4(light.Ground.Low.X, light.Ground.Low.Z, light.Ground.Size.X, light.Ground.Size.Z) * size;
        // Below a flying model the ground lies deeper, and the shadow farther from the sun.
        var toSun = still.Scenery.Lighting.ToSun;
        float fall = foot.Y - Standing.HeightOf(still.Scenery.Key.Level);
        if (fall > Standing.OnGround) foot -= toSun * (fall / toSun.Y);

        var place = new Vector4(foot, top - foot.Y);
        var map = new Vector3(Map(light), strength);
        ReadOnlySpan<Corner> quad = [At(light.Dark[0]), At(light.Dark[1]), At(light.Dark[2]), At(light.Dark[3])];
        _corners.AddRange(quad);
        resting?.Note(quad);

        Corner At(Vector2 corner) =>
            new(still.Scenery.Key.Look.Flat(foot + new Vector3(corner.X, 0, corner.Y) * size) * still.Scale - still.View.Low, place, cover, map);
    }

    /// <param name="where">Only these squares; else all of the target.</param>
    public void Draw(StillPicture still, DrawTarget target, SquareChoice? where)
    {
        for (int first = 0; first < _corners.Count; first += 4) SquareChoice.Cut(CollectionsMarshal.AsSpan(_corners).Slice(first, 4), where, _quads);
        if (_quads.Count == 0) return;
        target.Bind();
        _gl.DrawOver();
        var lighting = still.Scenery.Lighting;
        _program.Use();
        _program.Set("window", new Vector2(target.Width, target.Height));
        _program.Set("toSun", lighting.ToSun);
        _program.Set("darkest", 1 - lighting.ShadeOverLit);
        still.Scenery.UseGroundLight(_program, 2);
        PixelPlaces.Use(_program, still, 1);
        _maps.Bind();
        _quads.Draw();
    }

    public void Clear() => _corners.Clear();

    public void Dispose()
    {
        _program.Dispose();
        _quads.Dispose();
        _maps.Dispose();
    }

    /// <summary>Where a model's shadow lies in the texture of all; a new one takes the place of the oldest.</summary>
    private Vector2 Map(LitModel light)
    {
        const int Size = LitModel.ShadowSize;
        bool isNew = light.ShadowNumber <= _newest - Most;
        if (isNew) light.ShadowNumber = ++_newest;
        int cell = (int)(light.ShadowNumber % Most), x = cell % PerRow * Size, y = cell / PerRow * Size;
        if (isNew) _maps.Write(x, y, Size, Size, WithNeighbours(light.Shadow));
        return new Vector2(x, y);
    }

    /// <summary>Each texel also holds those to its right and above: a software renderer blends them faster than it would fetch four.</summary>
    private byte[] WithNeighbours(byte[] shadow)
    {
        const int Size = LitModel.ShadowSize;
        for (int i = 0; i < shadow.Length; i++)
        {
            int right = i % Size < Size - 1 ? 1 : 0, up = i / Size < Size - 1 ? Size : 0;
            (_texels[i * 4], _texels[i * 4 + 1]) = (shadow[i], shadow[i + right]);
            (_texels[i * 4 + 2], _texels[i * 4 + 3]) = (shadow[i + up], shadow[i + up + right]);
        }
        return _texels;
    }
}
