using System.Numerics;
using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop;

/// <summary>Places the pictures of moving models over the kept picture, hidden by whatever stands nearer.</summary>
internal sealed class CellPainter : IDisposable
{
    /// <summary>Wheels and feet may sink this many units, or pixels, into what they stand on.</summary>
    private const float Sink = .4f, PixelSink = 2;

    private readonly record struct Corner(Vector3 Place, Vector2 Atlas, Vector4 Light);

    private readonly record struct Quad(ModelCell Cell, Vector2 Low, Vector2 High, float Depth, Vector4 Light, bool IsSolid)
    {
        public bool IsLit => Light.AsVector3() != Vector3.Zero;
    }

    private readonly GL gl;
    private readonly ModelPages pages;
    
    /// <summary>Lamps are rare, and a software renderer pays for their light wherever a shader mentions it.</summary>
    private readonly ShaderProgram plain, lit;

    private readonly QuadBuffer<Corner> buffer;
    private readonly List<Quad> quads = [];

    public CellPainter(Gpu gpu, ModelPages pages)
    {
        gl = gpu.Gl;
        this.pages = pages;
        buffer = new QuadBuffer<Corner>(gpu);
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
        const string Fragment = LampPainter.Glsl + """
            in vec2 at;
            flat in float depth;
            flat in vec4 light;
            uniform sampler2D pictures, depths, behind;
            out vec4 screen;
            void main()
            {
                vec4 c = texture(pictures, at);
                if (c.a < .004) discard;
                float d = texture(depths, at).r + depth;
                ivec2 p = ivec2(gl_FragCoord.xy);
                vec4 around = vec4(texelFetch(behind, p + ivec2(1, 0), 0).r, texelFetch(behind, p - ivec2(1, 0), 0).r,
                    texelFetch(behind, p + ivec2(0, 1), 0).r, texelFetch(behind, p - ivec2(0, 1), 0).r);
                float seen = step(d, texelFetch(behind, p, 0).r) * .5 + dot(step(vec4(d), around), vec4(.125));
                if (seen == 0) discard;
                c.rgb *= light.w;
                if (LAMPS && light.rgb != vec3(0)) c.rgb = shine(c.rgb / c.a, 1 + light.rgb) * c.a;
                screen = c * seen;
                gl_FragDepth = d;
            }
            """;
        plain = new ShaderProgram(gpu, Vertex, "#define LAMPS false\n" + Fragment);
        lit = new ShaderProgram(gpu, Vertex, "#define LAMPS true\n" + Fragment);
    }

    /// <summary>Adds a picture; <paramref name="light"/> is 1, and less in the shade of buildings, and <paramref name="lamps"/> is what lamps add.</summary>
    public void Add(StillPicture still, in PlacedCell placed, Vector3 position, float light, Vector3 lamps)
    {
        var look = still.Scenery.Key.Look;
        var foot = look.Flat(position) * still.Scale - new Vector2(still.View.X, still.View.Y);
        var low = foot + placed.Cell.Low * placed.Stretch;
        var high = low + new Vector2(placed.Cell.Box.Width, placed.Cell.Box.Height) * placed.Stretch;
        if (high.X < 0 || high.Y < 0 || low.X > still.View.Width || low.Y > still.View.Height) return;
        // At its own size a picture stands on whole pixels and stays crisp.
        if (Vector2.DistanceSquared(placed.Stretch, Vector2.One) < 1e-6f) (low, high) = (Round(low), Round(low) + Round(high - low));
        quads.Add(new Quad(placed.Cell, low, high, look.Depth(position) - .5f - MathF.Max(Sink, PixelSink / still.Scale) / Look.DepthRange,
            new Vector4(lamps, light), placed.IsSolid));
    }

    public void Draw(StillPicture still, DrawTarget target)
    {
        if (quads.Count == 0) return;
        quads.Sort(static (a, b) => b.Depth.CompareTo(a.Depth));
        target.Bind();
        gl.Enable(EnableCap.DepthTest);
        gl.DepthFunc(DepthFunction.Less);
        gl.Disable(EnableCap.CullFace);
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        still.Picture.Depth!.Bind(2);
        DrawAll(target, solid: true);
        if (quads.Exists(static quad => !quad.IsSolid))
        {
            // What can be looked through comes last and hides nothing.
            gl.DepthMask(false);
            DrawAll(target, solid: false);
            gl.DepthMask(true);
        }
        quads.Clear();
    }

    public void Dispose()
    {
        plain.Dispose();
        lit.Dispose();
        buffer.Dispose();
    }

    private void DrawAll(DrawTarget target, bool solid)
    {
        for (int page = 0; page < pages.Count; page++)
        {
            DrawPage(target, page, solid, plain);
            DrawPage(target, page, solid, lit);
        }
    }

    private void DrawPage(DrawTarget target, int page, bool solid, ShaderProgram program)
    {
        foreach (var quad in quads)
            if (quad.Cell.Page == page && quad.IsSolid == solid && quad.IsLit == (program == lit)) Add(quad);
        if (buffer.Count == 0) return;
        program.Use();
        program.Set("depths", 1);
        program.Set("behind", 2);
        program.Set("window", new Vector2(target.Width, target.Height));
        pages[page].Depth!.Bind(1);
        pages[page].Colour!.Bind();
        buffer.Draw();
    }

    private void Add(in Quad quad)
    {
        var (box, low, high, depth, light) = (quad.Cell.Box, quad.Low, quad.High, quad.Depth, quad.Light);
        Vector2 from = new Vector2(box.X, box.Y) / ModelPages.Size, to = new Vector2(box.X + box.Width, box.Y + box.Height) / ModelPages.Size;

        // The clear margin is left out; a stretched picture fades into the inner half of it.
        var size = new Vector2(box.Width, box.Height);
        float margin = high - low == size ? ModelCell.Margin : ModelCell.Margin / 2f;
        Vector2 onScreen = (high - low) / size * margin, inAtlas = new(margin / ModelPages.Size);
        (low, high) = (low + onScreen, high - onScreen);
        (from, to) = (from + inAtlas, to - inAtlas);
        buffer.Add(
            At(low.X, low.Y, from.X, from.Y), At(high.X, low.Y, to.X, from.Y), At(high.X, high.Y, to.X, to.Y), At(low.X, high.Y, from.X, to.Y));

        Corner At(float x, float y, float column, float row) => new(new Vector3(x, y, depth), new Vector2(column, row), light);
    }

    private static Vector2 Round(Vector2 at) => new(MathF.Round(at.X), MathF.Round(at.Y));
}
