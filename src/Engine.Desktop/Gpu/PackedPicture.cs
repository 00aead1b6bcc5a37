namespace Velmora.Engine.Desktop;

/// <summary>A picture that is kept for later in a fraction of its memory. Any thread may unpack it.</summary>
public sealed class PackedPicture
{
    internal PackedPicture(int width, int height, ArraySegment<byte> packed) => (Width, Height, Packed) = (width, height, packed);

    public int Width { get; }
    public int Height { get; }

    /// <summary>What a file keeps of it.</summary>
    internal ArraySegment<byte> Packed { get; }

    internal static PackedPicture Of(Picture picture)
    {
        var packed = KeptFiles.Pack(to => KeptFiles.WriteArray<byte>(to, picture.Pixels));
        return new PackedPicture(picture.Width, picture.Height, packed.ToArray());
    }

    public Picture Unpack()
    {
        var picture = new Picture(Width, Height);
        Unpack(picture.Pixels);
        return picture;
    }

    /// <summary>Fills in the pixels in the order of a <see cref="Picture"/>.</summary>
    internal void Unpack(Span<byte> pixels)
    {
        using var from = KeptFiles.Unpack(Packed);
        KeptFiles.ReadArray(from, pixels);
    }
}
