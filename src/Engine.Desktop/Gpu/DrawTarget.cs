using System.Numerics;
using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop;

/// <summary>A rectangle of pixels, counted from the lower left corner.</summary>
public readonly record struct PixelBox(int X, int Y, int Width, int Height)
{
    public Vector2 Low => new(X, Y);
    public Vector2 High => new(X + Width, Y + Height);

    public bool Contains(PixelBox other) =>
        other.X >= X && other.Y >= Y && other.X + other.Width <= X + Width && other.Y + other.Height <= Y + Height;

    public bool Meets(PixelBox other) => X < other.X + other.Width && other.X < X + Width && Y < other.Y + other.Height && other.Y < Y + Height;

    /// <summary>The smallest box around both.</summary>
    public PixelBox With(PixelBox other)
    {
        int x = Math.Min(X, other.X), y = Math.Min(Y, other.Y);
        return new PixelBox(x, y, Math.Max(X + Width, other.X + other.Width) - x, Math.Max(Y + Height, other.Y + other.Height) - y);
    }

    /// <summary>What two boxes that meet have in common.</summary>
    public PixelBox Cut(PixelBox other)
    {
        int x = Math.Max(X, other.X), y = Math.Max(Y, other.Y);
        return new PixelBox(x, y, Math.Min(X + Width, other.X + other.Width) - x, Math.Min(Y + Height, other.Y + other.Height) - y);
    }
}

/// <summary>What can be drawn into: the window, or a picture with colour and, mostly, depth.</summary>
public sealed unsafe class DrawTarget : IDisposable
{
    private readonly GL _gl;
    private readonly uint _id;
    private readonly uint[] _buffers = [];

    /// <summary>A picture whose colour and depth can be read as textures. The interface alone needs no depth, which takes as much memory.</summary>
    public DrawTarget(Gpu gpu, int width, int height, PixelKind? depth = PixelKind.Depth)
    {
        _gl = gpu.Gl;
        Width = width;
        Height = height;
        Colour = new Texture(gpu, width, height);
        if (depth is { } kind) Depth = new Texture(gpu, width, height, kind, smooth: false);
        _id = _gl.GenFramebuffer();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _id);
        _gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, Colour.Id, 0);
        if (Depth is not null)
            _gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthAttachment, TextureTarget.Texture2D, Depth.Id, 0);
    }

    /// <summary>A picture with several samples per pixel; it can only be copied from, at its own size.</summary>
    public DrawTarget(Gpu gpu, int width, int height, int samples)
    {
        _gl = gpu.Gl;
        Width = width;
        Height = height;
        _id = _gl.GenFramebuffer();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _id);
        _buffers =
        [
            Buffer(InternalFormat.Rgba8, FramebufferAttachment.ColorAttachment0),
            Buffer(InternalFormat.DepthComponent24, FramebufferAttachment.DepthAttachment),
        ];

        uint Buffer(InternalFormat format, FramebufferAttachment place)
        {
            uint buffer = _gl.GenRenderbuffer();
            _gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
            _gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, (uint)samples, format, (uint)width, (uint)height);
            _gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, place, RenderbufferTarget.Renderbuffer, buffer);
            return buffer;
        }
    }

    private DrawTarget(GL gl, int width, int height) => (_gl, Width, Height) = (gl, width, height);

    /// <summary>The window, whose size in real pixels the caller knows.</summary>
    public static DrawTarget Window(Gpu gpu, int width, int height) => new(gpu.Gl, width, height);

    public int Width { get; }
    public int Height { get; }
    public PixelBox Whole => new(0, 0, Width, Height);

    public Texture? Colour { get; }
    public Texture? Depth { get; }

    /// <summary>Draws into it from now on, over its whole size.</summary>
    public void Bind()
    {
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _id);
        _gl.Viewport(0, 0, (uint)Width, (uint)Height);
    }

    /// <summary>Binds it and empties colour and depth.</summary>
    public void Clear(Vector4 colour = default)
    {
        Bind();
        Empty(colour);
    }

    /// <summary>Binds it and empties a part of it.</summary>
    public void Clear(PixelBox part, Vector4 colour = default)
    {
        Bind();
        _gl.Enable(EnableCap.ScissorTest);
        _gl.Scissor(part.X, part.Y, (uint)part.Width, (uint)part.Height);
        Empty(colour);
        _gl.Disable(EnableCap.ScissorTest);
    }

    /// <summary>Copies a rectangle of colour, and of depth where wanted; into another size it is stretched smoothly.</summary>
    public void CopyTo(DrawTarget target, PixelBox from, PixelBox to, bool depth = false)
    {
        bool stretched = (from.Width, from.Height) != (to.Width, to.Height);
        _gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, _id);
        _gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, target._id);
        Copy(ClearBufferMask.ColorBufferBit, stretched ? BlitFramebufferFilter.Linear : BlitFramebufferFilter.Nearest);
        if (depth) Copy(ClearBufferMask.DepthBufferBit, BlitFramebufferFilter.Nearest);

        void Copy(ClearBufferMask what, BlitFramebufferFilter filter) => _gl.BlitFramebuffer(
            from.X, from.Y, from.X + from.Width, from.Y + from.Height, to.X, to.Y, to.X + to.Width, to.Y + to.Height, what, filter);
    }

    public Picture Read() => Read(Whole);

    /// <summary>Waits for what was drawn and takes a part of it as picture.</summary>
    public Picture Read(PixelBox part)
    {
        var picture = new Picture(part.Width, part.Height);
        _gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, _id);
        fixed (byte* pixels = picture.Pixels)
            _gl.ReadPixels(part.X, part.Y, (uint)part.Width, (uint)part.Height, PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
        return picture;
    }

    public void Dispose()
    {
        if (_id != 0) _gl.DeleteFramebuffer(_id);
        foreach (uint buffer in _buffers) _gl.DeleteRenderbuffer(buffer);
        Colour?.Dispose();
        Depth?.Dispose();
    }

    private void Empty(Vector4 colour)
    {
        _gl.DepthMask(true);
        _gl.ClearColor(colour.X, colour.Y, colour.Z, colour.W);
        _gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit);
    }
}
