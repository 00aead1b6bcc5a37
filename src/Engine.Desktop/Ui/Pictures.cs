using SkiaSharp;

namespace Velmora.Engine.Desktop;

/// <summary>Draws everything that is not a plate for the atlas: vector drawings, picture files and pictures of models.</summary>
internal sealed class Pictures
{
    private readonly AtlasPages pages;
    private readonly string folder;
    private readonly Func<ModelPicture, Picture>? drawModel;
    private readonly SizedCells<SpriteLook> cells;

    public Pictures(AtlasPages pages, string folder, Func<ModelPicture, Picture>? drawModel)
    {
        (this.pages, this.folder, this.drawModel) = (pages, folder, drawModel);
        cells = new SizedCells<SpriteLook>(pages, Draw);
    }

    public void BeginFrame() => cells.BeginFrame();

    public Cell? Find(SpriteLook look, int width, int height, out float stretch) => cells.Find(look, new CellSize(width, height), out stretch);

    private Cell? Draw(SpriteLook look, CellSize size) => look switch
    {
        Drawing drawing => pages.Draw(size.Width, size.Height, canvas => Drawings.Paint(canvas, drawing, size.Width, size.Height)),
        PictureFile picture => DrawFile(picture, size.Width, size.Height),
        ModelPicture model when drawModel is not null => DrawModel(drawModel(model), size.Width, size.Height),
        _ => new Cell(),
    };

    private Cell? DrawFile(PictureFile picture, int width, int height)
    {
        using var image = SKImage.FromEncodedData(Path.Combine(folder, picture.File + ".webp"));
        return image is null ? new Cell() : pages.Draw(width, height, canvas => DrawShrunk(canvas, image, width, height));
    }

    /// <summary>Models arrive with their lowest row first.</summary>
    private Cell? DrawModel(Picture picture, int width, int height)
    {
        using var image = SKImage.FromPixelCopy(new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul), picture.Pixels);
        return pages.Draw(width, height, canvas =>
        {
            canvas.Scale(1, -1, 0, height / 2f);
            DrawShrunk(canvas, image, width, height);
        });
    }

    /// <summary>Halves a picture as often as it goes, which keeps every pixel's share, and only then stretches it.</summary>
    private static void DrawShrunk(SKCanvas canvas, SKImage image, int width, int height)
    {
        if (image.Width < width * 2 || image.Height < height * 2)
        {
            canvas.DrawImage(image, new SKRect(0, 0, width, height), new SKSamplingOptions(SKCubicResampler.Mitchell));
            return;
        }
        using var half = SKSurface.Create(new SKImageInfo(image.Width / 2, image.Height / 2, SKColorType.Rgba8888, SKAlphaType.Premul));
        half.Canvas.DrawImage(image, new SKRect(0, 0, image.Width / 2, image.Height / 2), new SKSamplingOptions(SKFilterMode.Linear));
        using var shrunk = half.Snapshot();
        DrawShrunk(canvas, shrunk, width, height);
    }
}
