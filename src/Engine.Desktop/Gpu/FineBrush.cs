using System.Numerics;
using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop;

/// <summary>Draws small pictures at double size, with more samples where those are as good as free, and shrinks them: smooth edges.</summary>
public sealed class FineBrush : IDisposable
{
    private readonly Gpu gpu;
    private readonly DrawTarget large;
    private readonly DrawTarget? sampled;
    private PixelBox drawn;

    /// <summary>For pictures of at most this width and height.</summary>
    public FineBrush(Gpu gpu, int size)
    {
        (this.gpu, Size) = (gpu, size);
        large = new DrawTarget(gpu, size * 2, size * 2);
        if (gpu.Samples > 0) sampled = new DrawTarget(gpu, size * 2, size * 2, gpu.Samples);
    }

    public int Size { get; }

    /// <summary>Whatever is drawn until <see cref="End"/> belongs to a picture of this size.</summary>
    public void Begin(int width, int height, Vector4 ground = default)
    {
        drawn = new PixelBox(0, 0, width * 2, height * 2);
        var target = sampled ?? large;
        target.Bind();
        gpu.Gl.Viewport(0, 0, (uint)drawn.Width, (uint)drawn.Height);
        gpu.Gl.Enable(EnableCap.ScissorTest);
        gpu.Gl.Scissor(0, 0, (uint)drawn.Width, (uint)drawn.Height);
        target.Empty(ground);
        gpu.Gl.Disable(EnableCap.ScissorTest);
    }

    /// <summary>Puts the picture, with its depth, into another one.</summary>
    public void End(DrawTarget into, int x = 0, int y = 0)
    {
        sampled?.CopyTo(large, drawn, drawn, depth: true);
        large.CopyTo(into, drawn, new PixelBox(x, y, drawn.Width / 2, drawn.Height / 2), depth: true);
    }

    public void Dispose()
    {
        large.Dispose();
        sampled?.Dispose();
    }
}
