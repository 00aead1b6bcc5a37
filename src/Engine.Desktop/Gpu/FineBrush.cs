using System.Numerics;
using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop;

/// <summary>Draws small pictures at double size, with more samples where those are as good as free, and shrinks them: smooth edges.</summary>
public sealed class FineBrush : IDisposable
{
    private readonly GL gl;
    private readonly DrawTarget large;
    private readonly DrawTarget? sampled;
    private readonly ShaderProgram shrink;
    private readonly uint corners;
    private PixelBox drawn;

    /// <summary>
    /// For pictures of at most this width and height. A pixel at an edge keeps the depth of the nearest thing it shows; or, with
    /// <paramref name="farthest"/>, of the farthest, so that what is drawn behind the edge later leaves no rim.
    /// </summary>
    public FineBrush(Gpu gpu, int size, bool farthest = false)
    {
        (gl, Size) = (gpu.Gl, size);
        large = new DrawTarget(gpu, size * 2, size * 2);
        if (gpu.Samples > 0) sampled = new DrawTarget(gpu, size * 2, size * 2, gpu.Samples);
        corners = gl.GenVertexArray();
        shrink = new ShaderProgram(gpu, "void main() { gl_Position = vec4(vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2 - 1, 0, 1); }", """
            uniform sampler2D colours, depths;
            uniform vec2 shift;
            out vec4 screen;
            void main()
            {
                ivec2 p = ivec2(gl_FragCoord.xy + shift) * 2, x = ivec2(1, 0), y = ivec2(0, 1);
                screen = (texelFetch(colours, p, 0) + texelFetch(colours, p + x, 0)
                    + texelFetch(colours, p + y, 0) + texelFetch(colours, p + x + y, 0)) / 4;
                gl_FragDepth = KEPT(KEPT(texelFetch(depths, p, 0).r, texelFetch(depths, p + x, 0).r),
                    KEPT(texelFetch(depths, p + y, 0).r, texelFetch(depths, p + x + y, 0).r));
            }
            """.Replace("KEPT", farthest ? "max" : "min", StringComparison.Ordinal));
        shrink.Use();
        shrink.Set("depths", 1);
    }

    public int Size { get; }

    /// <summary>Begins an empty picture of this size.</summary>
    public void Begin(int width, int height, Vector4 ground = default)
    {
        drawn = new PixelBox(0, 0, width * 2, height * 2);
        var target = sampled ?? large;
        target.Bind();
        gl.Enable(EnableCap.ScissorTest);
        gl.Scissor(0, 0, (uint)drawn.Width, (uint)drawn.Height);
        target.Empty(ground);
        gl.Disable(EnableCap.ScissorTest);
        DrawInto(new PixelBox(0, 0, width, height));
    }

    /// <summary>From now on draws into a part of the picture.</summary>
    public void DrawInto(PixelBox part) => gl.Viewport(part.X * 2, part.Y * 2, (uint)part.Width * 2, (uint)part.Height * 2);

    /// <summary>Ends the drawing; the picture can be put into others now.</summary>
    public void End() => sampled?.CopyTo(large, drawn, drawn, depth: true);

    /// <summary>Puts a part of the picture, with its depth, into another one.</summary>
    public void Put(PixelBox part, DrawTarget into, int x, int y)
    {
        into.Bind();
        gl.Viewport(x, y, (uint)part.Width, (uint)part.Height);
        gl.Enable(EnableCap.DepthTest);
        gl.DepthFunc(DepthFunction.Always);
        gl.Disable(EnableCap.CullFace);
        gl.Disable(EnableCap.Blend);
        shrink.Use();
        shrink.Set("shift", new Vector2(part.X - x, part.Y - y));
        large.Depth!.Bind(1);
        large.Colour!.Bind();
        gl.BindVertexArray(corners);
        gl.DrawArrays(PrimitiveType.TriangleStrip, 0, 4);
    }

    public void Dispose()
    {
        large.Dispose();
        sampled?.Dispose();
        shrink.Dispose();
        gl.DeleteVertexArray(corners);
    }
}
