using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Shows drawings, picture files and pictures of models, pixel on pixel where it can.</summary>
internal sealed class PicturePainter(Pictures pictures, UiBatch batch)
{
    /// <summary>Corners of the rectangle in pixels along the frame's axes.</summary>
    public void Paint(PixelFrame frame, SpriteLook look, Vector2 low, Vector2 high, in SpriteShape shape)
    {
        frame = frame with { Filling = Filling.Of(shape, frame, low, high) };
        var size = new CellSize((int)MathF.Round(high.X - low.X), (int)MathF.Round(high.Y - low.Y));
        if (size.Width < 1 || size.Height < 1 || pictures.Cells.Find(look, size, out float stretch) is not { Width: > 0 } cell) return;
        if (stretch == 1 && frame.IsStraight)
        {
            low = frame.Snap(low);
            high = low + new Vector2(size.Width, size.Height);
        }
        var corner = new Vector2(cell.X, cell.Y);
        var kind = new Vector4(shape.Grey ? UiShader.GreyPicture : UiShader.Picture, cell.Page, 0, 0);
        batch.Add(frame, new Face(low, high, corner, corner + new Vector2(cell.Width, cell.Height), shape.Colour, shape.Colour, kind));
    }
}
