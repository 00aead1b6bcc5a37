using SkiaSharp;

namespace Velmora.Engine.Desktop;

/// <summary>Pixels in memory: red, green, blue and opacity, the lowest row first as on the graphics card.</summary>
public sealed class Picture(int width, int height, byte[]? pixels = null)
{
    public int Width { get; } = width;
    public int Height { get; } = height;
    public byte[] Pixels { get; } = pixels ?? new byte[width * height * 4];

    public Colour this[int x, int y]
    {
        get
        {
            int at = (y * Width + x) * 4;
            return new Colour(Pixels[at], Pixels[at + 1], Pixels[at + 2], Pixels[at + 3]);
        }
    }

    /// <summary>Writes a PNG file; a picture of the window is saved as opaque, whatever its opacity holds.</summary>
    public void Save(string path, bool opaque = false)
    {
        using var bitmap = new SKBitmap(Info(Width, Height, opaque));
        CopyRows(Pixels, bitmap.GetPixelSpan());
        using var file = File.Create(path);
        bitmap.Encode(file, SKEncodedImageFormat.Png, 100);
    }

    /// <summary>Reads a picture file; null when it is missing or damaged.</summary>
    public static Picture? Load(string path)
    {
        if (!File.Exists(path)) return null;
        using var file = SKBitmap.Decode(path);
        if (file is null) return null;
        using var bitmap = new SKBitmap(Info(file.Width, file.Height, opaque: false));
        if (!file.CopyTo(bitmap, SKColorType.Rgba8888)) return null;
        var picture = new Picture(bitmap.Width, bitmap.Height);
        picture.CopyRows(bitmap.GetPixelSpan(), picture.Pixels);
        return picture;
    }

    /// <summary>Pictures are drawn with colours multiplied by their opacity; files and most others want them without.</summary>
    internal void DivideByOpacity()
    {
        for (int i = 0; i < Pixels.Length; i += 4)
            if (Pixels[i + 3] is var alpha and > 0 and < byte.MaxValue)
                for (int k = i; k < i + 3; k++) Pixels[k] = (byte)Math.Min(byte.MaxValue, (Pixels[k] * byte.MaxValue + alpha / 2) / alpha);
    }

    private static SKImageInfo Info(int width, int height, bool opaque) =>
        new(width, height, SKColorType.Rgba8888, opaque ? SKAlphaType.Opaque : SKAlphaType.Unpremul);

    private void CopyRows(ReadOnlySpan<byte> from, Span<byte> to)
    {
        int row = Width * 4;
        for (int y = 0; y < Height; y++) from.Slice(y * row, row).CopyTo(to[((Height - 1 - y) * row)..]);
    }
}
