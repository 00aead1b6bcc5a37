using SkiaSharp;

namespace Velmora.Engine.Desktop;

/// <summary>Draws everything that is not a plate for the atlas: vector drawings, picture files and pictures of models.</summary>
internal sealed class Pictures
{
    private const int SmallCopy = 48;

    private readonly AtlasPages pages;
    private readonly PictureFiles files;
    private readonly Func<ModelPicture, Picture?>? drawModel;

    public Pictures(AtlasPages pages, string folder, Func<ModelPicture, Picture?>? drawModel)
    {
        this.pages = pages;
        this.drawModel = drawModel;
        files = new PictureFiles(folder);
        Cells = new SizedCells<SpriteLook>(pages, Draw, enough: 4);
    }

    public SizedCells<SpriteLook> Cells { get; }

    /// <summary>Files take a frame or two to read; meanwhile a small copy stands in.</summary>
    public bool Prepare(PictureFile file) => Cells.Prepare(file, new CellSize(SmallCopy, SmallCopy));

    private Cell? Draw(SpriteLook look, CellSize size) => look switch
    {
        Drawing drawing => pages.Draw(size.Width, size.Height, canvas => Drawings.Paint(canvas, drawing, size.Width, size.Height)),
        PictureFile file => DrawFile(file, size),
        ModelPicture model => DrawModel(model, size),
        _ => throw new ArgumentException($"A {look.GetType().Name} cannot be drawn as a picture.", nameof(look)),
    };

    private Cell? DrawFile(PictureFile file, CellSize size)
    {
        using var picture = files.Take(file.File, size);
        return picture is null ? null : pages.Draw(size.Width, size.Height, canvas => canvas.DrawImage(picture, 0, 0, SKSamplingOptions.Default));
    }

    private Cell? DrawModel(ModelPicture model, CellSize size)
    {
        if (drawModel?.Invoke(model) is not { } picture) return null;
        var info = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var image = SKImage.FromPixelCopy(info, picture.Pixels);
        return pages.Draw(size.Width, size.Height, canvas =>
        {
            if (model.Radius > 0)
            {
                float radius = model.Radius * size.Width / model.Width;
                canvas.ClipRoundRect(new SKRoundRect(new SKRect(0, 0, size.Width, size.Height), radius), antialias: true);
            }
            // Its lowest row comes first.
            canvas.Scale(1, -1, 0, size.Height / 2f);
            Shrinking.Draw(canvas, image, size);
        });
    }
}
