using System.Numerics;
using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop;

/// <summary>Draws small pictures at double size, with more samples where those are as good as free, and shrinks them: smooth edges.</summary>
public sealed class FineBrush : IDisposable
{
    /// <param name="Shift">From a pixel of the other picture to the same one here.</param>
    private readonly record struct Corner(Vector2 Place, Vector2 Shift);

    private readonly GL _gl;
    private readonly DrawTarget _large;
    private readonly DrawTarget? _sampled;
    private readonly ShaderProgram _shrink;
    private readonly QuadBuffer<Corner> _parts;
    private PixelBox _drawn;

    /// <summary>
    /// For pictures of at most this width and height. A pixel at an edge keeps the depth of the nearest thing it shows; or, with
    /// <paramref name="farthest"/>, of the farthest, so that what is drawn behind the edge later leaves no rim.
    /// </summary>
    public FineBrush(Gpu gpu, int size, bool farthest = false)
    {
        _gl = gpu.Gl;
        Size = size;
        _large = new DrawTarget(gpu, size * 2, size * 2);
        if (gpu.Samples > 0) _sampled = new DrawTarget(gpu, size * 2, size * 2, gpu.Samples);
        _parts = new QuadBuffer<Corner>(gpu);
        _shrink = new ShaderProgram(gpu, """
            layout(location = 0) in vec2 place;
            layout(location = 1) in vec2 shiftIn;
            uniform vec2 window;
            flat out vec2 shift;
            void main() { gl_Position = vec4(place / window * 2 - 1, 0, 1); shift = shiftIn; }
            """, """
            uniform sampler2D colours, depths;
            uniform float steepness;
            flat in vec2 shift;
            out vec4 screen;
            void main()
            {
                ivec2 p = ivec2(gl_FragCoord.xy + shift) * 2, x = ivec2(1, 0), y = ivec2(0, 1);
                screen = (texelFetch(colours, p, 0) + texelFetch(colours, p + x, 0)
                    + texelFetch(colours, p + y, 0) + texelFetch(colours, p + x + y, 0)) / 4;
                float depth = KEPT(KEPT(texelFetch(depths, p, 0).r, texelFetch(depths, p + x, 0).r),
                    KEPT(texelFetch(depths, p + y, 0).r, texelFetch(depths, p + x + y, 0).r));
                gl_FragDepth = (depth - .5) * steepness + .5;
            }
            """.Replace("KEPT", farthest ? "max" : "min", StringComparison.Ordinal));
        _shrink.Use();
        _shrink.Set("depths", 1);
    }

    public int Size { get; }

    /// <summary>Begins an empty picture of this size.</summary>
    public void Begin(int width, int height, Vector4 ground = default)
    {
        _drawn = new PixelBox(0, 0, width * 2, height * 2);
        (_sampled ?? _large).Clear(_drawn, ground);
        DrawInto(new PixelBox(0, 0, width, height));
    }

    /// <summary>From now on draws into a part of the picture.</summary>
    public void DrawInto(PixelBox part) => _gl.Viewport(part.X * 2, part.Y * 2, (uint)part.Width * 2, (uint)part.Height * 2);

    /// <summary>Ends the drawing; the picture can be put into others now.</summary>
    public void End() => _sampled?.CopyTo(_large, _drawn, _drawn, depth: true);

    /// <summary>Puts a part of the picture, with its depth, into another one.</summary>
    public void Put(PixelBox part, DrawTarget into, int x, int y)
    {
        Choose(part, x, y);
        PutChosen(into);
    }

    /// <summary>Notes a part of the picture, and the place that it will have in another one.</summary>
    public void Choose(PixelBox part, int x, int y)
    {
        _parts.Add(At(0, 0), At(part.Width, 0), At(part.Width, part.Height), At(0, part.Height));

        Corner At(int right, int up) => new(new Vector2(x + right, y + up), new Vector2(part.X - x, part.Y - y));
    }

    /// <summary>Puts all chosen parts into another picture, in one call. Its depth is stretched around the middle.</summary>
    public void PutChosen(DrawTarget into, float steepness = 1)
    {
        into.Bind();
        _gl.DrawInstead();
        _shrink.Use();
        _shrink.Set("window", new Vector2(into.Width, into.Height));
        _shrink.Set("steepness", steepness);
        _large.Depth!.Bind(1);
        _large.Colour!.Bind();
        _parts.Draw();
    }

    public void Dispose()
    {
        _large.Dispose();
        _sampled?.Dispose();
        _shrink.Dispose();
        _parts.Dispose();
    }
}
