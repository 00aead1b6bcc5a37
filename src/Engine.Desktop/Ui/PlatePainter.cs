using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Turns the layers of a plate into rounded boxes.</summary>
internal static class PlatePainter
{
    /// <summary>From so many pixels on, the even middle of a box is worth a draw call of its own.</summary>
    private const float LargeMiddle = 40_000;

    /// <summary>Corners of the rectangle in pixels along the frame's axes; layers are given in its units.</summary>
    public static void Paint(UiBatch batch, PixelFrame frame, Plate plate, Vector2 low, Vector2 high, in SpriteShape shape)
    {
        float length = (high.X - low.X) * shape.Fill, height = high.Y - low.Y;
        bool grows = shape.FillKind == FillKind.Horizontal && length >= height;
        if (!grows) frame = frame with { Filling = Filling.Of(shape, frame, low, high) };
        // A bar keeps its round end; while it is shorter than that, the end comes into view.
        if (shape.FillKind == FillKind.Horizontal) high.X = low.X + MathF.Max(length, MathF.Min(height, high.X - low.X));

        foreach (ref readonly var layer in plate.Layers.AsSpan()) Paint(batch, frame, layer, low, high, shape.Colour.WithAlpha(1), shape.Grey);
    }

    private static void Paint(UiBatch batch, in PixelFrame frame, in PlateLayer layer, Vector2 low, Vector2 high, Colour tint, bool grey)
    {
        low += new Vector2(layer.Left, layer.Upper) * frame.Scale;
        high -= new Vector2(layer.Right, layer.Lower) * frame.Scale;
        if (layer.HeightShare > 0) high.Y = float.Lerp(low.Y, high.Y, layer.HeightShare);
        if (high.X <= low.X || high.Y <= low.Y) return;

        float unit = MathF.Min(frame.Scale.X, frame.Scale.Y);
        float blur = layer.Blur * unit, cut = layer.Cut * unit, rim = layer.Rim * unit;
        float radius = MathF.Min(layer.Radius * unit, MathF.Min(high.X - low.X, high.Y - low.Y) / 2);
        // Square corners: the round ones lie beyond what is painted.
        float above = layer.SquareTop ? radius : 0, below = layer.SquareBottom ? radius : 0;
        var half = (high - low + new Vector2(0, above + below)) / 2;
        var painted = new Box(batch, frame, low, high)
        {
            Middle = low + half - new Vector2(0, above),
            Shape = new Vector4(half, radius, blur),
            Cut = cut,
            Top = Tinted(layer.Top, tint, grey),
            Bottom = Tinted(layer.Bottom, tint, grey),
        };
        var grow = new Vector2(MathF.Max(1, blur));
        Vector2 outerLow = low - grow, outerHigh = high + grow;
        if (layer.SquareTop) outerLow.Y = low.Y;
        if (layer.SquareBottom) outerHigh.Y = high.Y;
        if (cut > 0) painted.Part(outerLow, new Vector2(outerHigh.X, MathF.Min(outerHigh.Y, low.Y + radius + cut + 1)));
        else if (cut < 0) painted.Part(new Vector2(outerLow.X, MathF.Max(outerLow.Y, high.Y - radius + cut - 1)), outerHigh);
        else if (rim > 0 && rim < half.X && rim < half.Y) painted.Rim(outerLow, outerHigh, rim);
        else if (blur == 0 && frame is { IsStraight: true, Depth: PixelFrame.InFront }
            && (high.X - low.X - 2 * radius) * (high.Y - low.Y - 2 * radius) > LargeMiddle)
        {
            painted.Rim(outerLow, outerHigh, radius + 1);
            painted.Part(low + new Vector2(radius + 1), high - new Vector2(radius + 1), even: true);
        }
        else painted.Part(outerLow, outerHigh);
    }

    private static Colour Tinted(Colour colour, Colour tint, bool grey)
    {
        if (grey)
        {
            byte light = (byte)(colour.R * .3f + colour.G * .59f + colour.B * .11f);
            colour = new Colour(light, light, light, colour.A);
        }
        return colour * tint;
    }

    /// <summary>A rounded box that can be painted in parts.</summary>
    private readonly record struct Box(UiBatch Batch, PixelFrame Frame, Vector2 Low, Vector2 High)
    {
        public Vector2 Middle { get; init; }
        public Vector4 Shape { get; init; }
        public float Cut { get; init; }
        public Colour Top { get; init; }
        public Colour Bottom { get; init; }

        public void Part(Vector2 low, Vector2 high, bool even = false) => Batch.Add(
            Frame, new Face(low, high, low - Middle, high - Middle, Shade(low.Y), Shade(high.Y), Shape) { Cut = Cut, IsEven = even });

        /// <summary>All but the middle, up to so far inside the box.</summary>
        public void Rim(Vector2 outerLow, Vector2 outerHigh, float width)
        {
            Vector2 innerLow = Low + new Vector2(width), innerHigh = High - new Vector2(width);
            Part(outerLow, new Vector2(outerHigh.X, innerLow.Y));
            Part(new Vector2(outerLow.X, innerLow.Y), new Vector2(innerLow.X, innerHigh.Y));
            Part(new Vector2(innerHigh.X, innerLow.Y), new Vector2(outerHigh.X, innerHigh.Y));
            Part(new Vector2(outerLow.X, innerHigh.Y), outerHigh);
        }

        private Colour Shade(float y) => Colour.Mix(Top, Bottom, (y - Low.Y) / (High.Y - Low.Y));
    }
}
