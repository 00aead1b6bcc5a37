using System.Numerics;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop;

/// <summary>Places the pictures of moving models over the kept picture, hidden by whatever stands nearer.</summary>
internal sealed class CellPainter : IDisposable
{
    /// <summary>Wheels and feet may sink this many units, or pixels, into what they stand on.</summary>
    private const float Sink = .4f, PixelSink = 2;

    private readonly record struct Corner(Vector3 Place, Vector2 Atlas, Vector4 Light) : IFlatCorner<Corner>
    {
        public Vector2 OnWindow => Place.AsVector2();

        public static Corner Between(in Corner a, in Corner b, float share) =>
            a with { Place = new Vector3(Vector2.Lerp(a.OnWindow, b.OnWindow, share), a.Place.Z), Atlas = Vector2.Lerp(a.Atlas, b.Atlas, share) };
    }

    /// <param name="First">The first of its corners.</param>
    private readonly record struct Quad(int First, float Depth, bool IsSolid, ShaderProgram Program);

    private readonly GL _gl;
    private readonly ModelPages _pages;

    /// <summary>Lamps are rare, and a software renderer pays for their light wherever a shader mentions it.</summary>
    private readonly ShaderProgram _plain, _lit;

    private readonly QuadBuffer<Corner> _buffer;
    private readonly List<Quad> _quads = [];
    private readonly List<Corner> _corners = [];

    public CellPainter(Gpu gpu, ModelPages pages)
    {
        _gl = gpu.Gl;
        _pages = pages;
        _buffer = new QuadBuffer<Corner>(gpu);
        const string Vertex = """
            layout(location = 0) in vec3 place;
            layout(location = 1) in vec2 atlas;
            layout(location = 2) in vec4 lightIn;
            uniform vec2 window;
            out vec2 at;
            flat out float depth;
            flat out vec4 light;
            void main() { gl_Position = vec4(place.xy / window * 2 - 1, 0, 1); at = atlas; depth = place.z; light = lightIn; }
            """;
        string fragment = LampPainter.Glsl + $"const float steepness = {ModelPages.Steepness}.;\n" + """
            in vec2 at;
            flat in float depth;
            flat in vec4 light;
            uniform sampler2D pictures, depths, behind;
            out vec4 screen;
            void main()
            {
                vec4 c = texture(pictures, at / textureSize(pictures, 0));
                if (c.a < .004) discard;
                float d = (texelFetch(depths, ivec2(at), 0).r - .5) / steepness + depth;
                ivec2 p = ivec2(gl_FragCoord.xy);
                // Two neighbours soften the edge of what stands nearer.
                vec3 around = vec3(texelFetch(behind, p, 0).r, texelFetch(behind, p + ivec2(1, 0), 0).r, texelFetch(behind, p + ivec2(0, 1), 0).r);
                float seen = dot(step(vec3(d), around), vec3(.5, .25, .25));
                if (seen == 0) discard;
                c.rgb *= light.w;
                if (LAMPS && light.rgb != vec3(0)) c.rgb = shine(c.rgb / c.a, 1 + light.rgb) * c.a;
                screen = c * seen;
                gl_FragDepth = d;
            }
            """;
        _plain = new ShaderProgram(gpu, Vertex, "#define LAMPS false\n" + fragment);
        _lit = new ShaderProgram(gpu, Vertex, "#define LAMPS true\n" + fragment);
    }

    /// <summary>Adds a picture; <paramref name="light"/> is 1, less in the shade of buildings; <paramref name="lamps"/> is what lamps add.</summary>
    public void Add(StillPicture still, in PlacedCell placed, Vector3 position, float light, Vector3 lamps, RestingModels? resting)
    {
        var look = still.Scenery.Key.Look;
        var foot = look.Flat(position) * still.Scale - new Vector2(still.View.X, still.View.Y);
        var low = foot + placed.Cell.Low * placed.Stretch;
        var high = low + new Vector2(placed.Cell.Box.Width, placed.Cell.Box.Height) * placed.Stretch;
        if (high.X < 0 || high.Y < 0 || low.X > still.View.Width || low.Y > still.View.Height) return;
        // At its own size a picture stands on whole pixels and stays crisp.
        if (Vector2.DistanceSquared(placed.Stretch, Vector2.One) < 1e-6f) (low, high) = (Round(low), Round(low) + Round(high - low));
        float depth = look.Depth(position) - MathF.Max(Sink, PixelSink / still.Scale) / Look.DepthRange;
        _quads.Add(new Quad(_corners.Count, depth, placed.IsSolid, lamps != Vector3.Zero ? _lit : _plain));
        AddCorners(placed.Cell.Box, low, high, depth, new Vector4(lamps, light));
        resting?.Note(CornersOf(_quads[^1]), placed.Cell.Number);
    }

    /// <param name="where">Only these squares; else all of the target.</param>
    public void Draw(StillPicture still, DrawTarget target, SquareChoice? where)
    {
        if (_quads.Count == 0) return;
        _quads.Sort(static (a, b) => a.Depth != b.Depth ? b.Depth.CompareTo(a.Depth) : a.First - b.First);
        target.Bind();
        _gl.Enable(EnableCap.DepthTest);
        _gl.DepthFunc(DepthFunction.Less);
        _gl.Disable(EnableCap.CullFace);
        _gl.Enable(EnableCap.Blend);
        _gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        still.Picture.Depth!.Bind(2);
        _pages.Picture.Depth!.Bind(1);
        _pages.Picture.Colour!.Bind();
        DrawAll(target, where, solid: true);
        if (_quads.Exists(static quad => !quad.IsSolid))
        {
            // What can be looked through comes last and hides nothing.
            _gl.DepthMask(false);
            DrawAll(target, where, solid: false);
            _gl.DepthMask(true);
        }
    }

    public void Clear()
    {
        _quads.Clear();
        _corners.Clear();
    }

    public void Dispose()
    {
        _plain.Dispose();
        _lit.Dispose();
        _buffer.Dispose();
    }

    private void DrawAll(DrawTarget target, SquareChoice? where, bool solid)
    {
        DrawWith(_plain, target, where, solid);
        DrawWith(_lit, target, where, solid);
    }

    private void DrawWith(ShaderProgram program, DrawTarget target, SquareChoice? where, bool solid)
    {
        foreach (var quad in _quads)
            if (quad.IsSolid == solid && quad.Program == program) SquareChoice.Cut(CornersOf(quad), where, _buffer);
        if (_buffer.Count == 0) return;
        program.Use();
        program.Set("depths", 1);
        program.Set("behind", 2);
        program.Set("window", new Vector2(target.Width, target.Height));
        _buffer.Draw();
    }

    private ReadOnlySpan<Corner> CornersOf(in Quad quad) => CollectionsMarshal.AsSpan(_corners).Slice(quad.First, 4);

    private void AddCorners(PixelBox box, Vector2 low, Vector2 high, float depth, Vector4 light)
    {
        // The clear margin is left out; a stretched picture fades into the inner half of it.
        var size = new Vector2(box.Width, box.Height);
        float margin = high - low == size ? ModelCell.Margin : ModelCell.Margin / 2f;
        Vector2 onScreen = (high - low) / size * margin, from = box.Low + new Vector2(margin), to = box.High - new Vector2(margin);
        (low, high) = (low + onScreen, high - onScreen);
        _corners.AddRange(
            At(low.X, low.Y, from.X, from.Y), At(high.X, low.Y, to.X, from.Y), At(high.X, high.Y, to.X, to.Y), At(low.X, high.Y, from.X, to.Y));

        Corner At(float x, float y, float column, float row) => new(new Vector3(x, y, depth), new Vector2(column, row), light);
    }

    private static Vector2 Round(Vector2 at) => new(MathF.Round(at.X), MathF.Round(at.Y));
}
