using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop;

/// <summary>The graphics context that everything is drawn with, and what it is good for.</summary>
public sealed class Gpu
{
    private static readonly string[] SoftwareRenderers = ["llvmpipe", "softpipe", "swiftshader"];

    /// <param name="isSoftware">What the renderer is to be taken for, to see on one machine what players of another see.</param>
    public Gpu(GL gl, bool? isSoftware = null)
    {
        Gl = gl;
        Renderer = gl.GetStringS(StringName.Renderer) ?? "";
        IsSoftware = isSoftware ?? SoftwareRenderers.Any(name => Renderer.Contains(name, StringComparison.OrdinalIgnoreCase));
        Samples = IsSoftware ? 0 : Math.Min(4, gl.GetInteger(GLEnum.MaxSamples));
        gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        gl.PixelStore(PixelStoreParameter.PackAlignment, 1);
    }

    public GL Gl { get; }
    public string Renderer { get; }

    /// <summary>The processor draws the pictures itself: every pixel costs.</summary>
    public bool IsSoftware { get; }

    /// <summary>Samples per pixel that are as good as free; 0 for none.</summary>
    public int Samples { get; }
}
