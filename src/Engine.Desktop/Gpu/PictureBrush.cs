/*
 * Draws a single rectangle without a vertex buffer, filled either with another target's colour and
 * depth or with a gradient of three colours. Lay and FillBehind choose blending, depth test and
 * inputs, then pass their program to Draw, which binds the target and sends the box. The GL state
 * they set stays in force afterwards.
 */
using System.Numerics;
using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop;

/// <summary>Lays pictures with their depth over what is there: stretched smoothly, and clear where they are clear.</summary>
public sealed class PictureBrush : IDisposable
{
    /// <summary>
    /// The corner comes from the vertex number: 0 to 3 give (0,0), (1,0), (0,1), (1,1), the order a
    /// triangle strip needs.
    /// </summary>
    private const string Vertex = """
        uniform vec4 box;
        out vec2 place;
        void main()
        {
            place = vec2(gl_VertexID & 1, gl_VertexID >> 1);
            gl_Position = vec4(mix(box.xy, box.zw, place), 0, 1);
        }
        """;

    private readonly GL _gl;
    private readonly ShaderProgram _picture, _gradient;
    private readonly uint _corners;

    public PictureBrush(Gpu gpu)
    {
        _gl = gpu.Gl;
        // Holds no attributes, but a core profile draws nothing without a bound vertex array.
        _corners = _gl.GenVertexArray();
        _picture = new ShaderProgram(gpu, Vertex, """
            in vec2 place;
            uniform sampler2D colour, depth;
            out vec4 screen;
            void main() { screen = texture(colour, place); gl_FragDepth = texture(depth, place).r; }
            """);
        _picture.Use();
        _picture.Set("depth", 1);
        _gradient = new ShaderProgram(gpu, Vertex, """
            in vec2 place;
            uniform vec4 foot, middle, top;
            out vec4 screen;
            void main() { screen = place.y < .5 ? mix(foot, middle, place.y * 2) : mix(middle, top, place.y * 2 - 1); }
            """);
    }

    /// <summary>Lays a picture over a rectangle, in pixels of what is drawn into.</summary>
    public void Lay(DrawTarget from, DrawTarget into, Vector2 low, Vector2 high)
    {
        // The source needs both textures, so neither the window nor a multisampled target will do.
        from.Depth!.Bind(1);
        from.Colour!.Bind();
        _gl.Enable(EnableCap.DepthTest);
        // OpenGL writes depth only while the test is enabled, so it is on but lets everything
        // pass.
        _gl.DepthFunc(DepthFunction.Always);
        _gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        Draw(_picture, into, low, high);
    }

    /// <summary>Fills what is still clear with colours that run from the foot to the top.</summary>
    public void FillBehind(DrawTarget into, Colour foot, Colour middle, Colour top)
    {
        _gradient.Use();
        _gradient.Set("foot", foot.ToVector());
        _gradient.Set("middle", middle.ToVector());
        _gradient.Set("top", top.ToVector());
        _gl.Disable(EnableCap.DepthTest);
        // The gradient gets the share that opacity leaves open: over a pixel with opacity .25 it
        // counts .75, over an opaque one nothing.
        _gl.BlendFunc(BlendingFactor.OneMinusDstAlpha, BlendingFactor.One);
        Draw(_gradient, into, Vector2.Zero, new Vector2(into.Width, into.Height));
    }

    public void Dispose()
    {
        _picture.Dispose();
        _gradient.Dispose();
        _gl.DeleteVertexArray(_corners);
    }

    private void Draw(ShaderProgram program, DrawTarget into, Vector2 low, Vector2 high)
    {
        into.Bind();
        _gl.Disable(EnableCap.CullFace);
        _gl.Enable(EnableCap.Blend);
        program.Use();
        // Pixels become clip space: in a target 800 wide, x = 200 gives 200 / 400 - 1 = -.5.
        var half = new Vector2(into.Width, into.Height) / 2;
        (low, high) = (low / half - Vector2.One, high / half - Vector2.One);
        program.Set("box", new Vector4(low.X, low.Y, high.X, high.Y));
        _gl.BindVertexArray(_corners);
        _gl.DrawArrays(PrimitiveType.TriangleStrip, 0, 4);
    }
}
