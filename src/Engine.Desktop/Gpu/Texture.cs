using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop;

/// <summary>What a pixel of a texture holds.</summary>
public enum PixelKind
{
    /// <summary>Red, green, blue and opacity, a byte each.</summary>
    Colour,

    /// <summary>One byte, read as red.</summary>
    One,

    /// <summary>Two bytes, read as red and green.</summary>
    Two,

    /// <summary>Distance from the camera, 0 to 1.</summary>
    Depth,

    /// <summary>Distance from the camera in half the memory, and in steps 256 times as large.</summary>
    ShortDepth,
}

/// <summary>Pixels on the graphics card, the lowest row first.</summary>
public sealed unsafe class Texture : IDisposable
{
    private static readonly (InternalFormat Format, PixelFormat Pixels, PixelType Type)[] Formats =
    [
        (InternalFormat.Rgba8, PixelFormat.Rgba, PixelType.UnsignedByte),
        (InternalFormat.R8, PixelFormat.Red, PixelType.UnsignedByte),
        (InternalFormat.RG8, PixelFormat.RG, PixelType.UnsignedByte),
        (InternalFormat.DepthComponent24, PixelFormat.DepthComponent, PixelType.UnsignedInt),
        (InternalFormat.DepthComponent16, PixelFormat.DepthComponent, PixelType.UnsignedShort),
    ];

    private readonly GL _gl;
    private readonly PixelKind _kind;

    /// <summary>A texture of undefined content; smooth ones blend neighbouring pixels when read between them.</summary>
    public Texture(Gpu gpu, int width, int height, PixelKind kind = PixelKind.Colour, bool smooth = true)
    {
        _gl = gpu.Gl;
        _kind = kind;
        Width = width;
        Height = height;
        Id = _gl.GenTexture();
        Bind();
        var (format, pixels, type) = Formats[(int)kind];
        _gl.TexImage2D(TextureTarget.Texture2D, 0, format, (uint)width, (uint)height, 0, pixels, type, null);
        int filter = (int)(smooth ? GLEnum.Linear : GLEnum.Nearest), clamp = (int)GLEnum.ClampToEdge;
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, filter);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, filter);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, clamp);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, clamp);
    }

    public uint Id { get; }
    public int Width { get; }
    public int Height { get; }

    /// <summary>Makes it what a shader's sampler of this number reads.</summary>
    public void Bind(int unit = 0)
    {
        _gl.ActiveTexture(TextureUnit.Texture0 + unit);
        _gl.BindTexture(TextureTarget.Texture2D, Id);
    }

    /// <summary>Replaces a rectangle, given as rows without gaps.</summary>
    public void Write(int x, int y, int width, int height, ReadOnlySpan<byte> content)
    {
        Bind();
        var (_, pixels, type) = Formats[(int)_kind];
        _gl.TexSubImage2D(TextureTarget.Texture2D, 0, x, y, (uint)width, (uint)height, pixels, type, content);
    }

    public void Dispose() => _gl.DeleteTexture(Id);
}
