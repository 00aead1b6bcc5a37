using SkiaSharp;

namespace Velmora.Engine.Desktop;

/// <summary>Reads picture files on other threads, straight to the size in which they are shown.</summary>
internal sealed class PictureFiles(string folder)
{
    private readonly Dictionary<(string Name, CellSize Size), Task<SKImage>> reading = [];

    /// <summary>The picture, once; null until it is ready. Whoever takes it disposes of it.</summary>
    public SKImage? Take(string name, CellSize size)
    {
        if (!reading.TryGetValue((name, size), out var picture)) reading[(name, size)] = picture = Begin(name, size);
        if (!picture.IsCompleted) return null;
        reading.Remove((name, size));
        return picture.Result;
    }

    private Task<SKImage> Begin(string name, CellSize size) => Task.Run(() => Read(name, size));

    private SKImage Read(string name, CellSize size)
    {
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var image = SKImage.FromEncodedData(Path.Combine(folder, name + ".webp"));
        if (image is null) Host.Post(() => Journal.Warning($"The picture {name} is missing or damaged."));
        else Shrinking.Draw(surface.Canvas, image, size);
        return surface.Snapshot();
    }
}
