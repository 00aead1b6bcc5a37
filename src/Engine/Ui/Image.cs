using System.Numerics;

namespace Velmora.Engine;

public enum FillKind
{
    Whole,
    Horizontal,
    Vertical,

    /// <summary>Clockwise from the top.</summary>
    Radial,
}

/// <summary>Shows a sprite; none shows nothing.</summary>
public sealed class Image : Graphic
{
    /// <summary>A soft shadow is several faint ones side by side.</summary>
    private static readonly Colour Shadow = Colour.Hex("280A2C", .09f);
    private static readonly Vector2[] Scattering = [default, new(.7f, .2f), new(-.7f, .2f), new(.4f, -.6f), new(-.4f, -.6f)];

    [SceneData] private Sprite? _sprite;
    [SceneData] private float _fill = 1;

    public Sprite? Sprite { get => _sprite; set => UiChanges.Set(this, ref _sprite, value); }

    /// <summary>Keeps the sprite's own proportions inside the rectangle.</summary>
    [field: SceneData] public bool KeepShape { get; set; }

    [field: SceneData] public FillKind FillKind { get; set; }

    /// <summary>How far it floats above what lies behind it and throws a soft shadow on it.</summary>
    [field: SceneData] public float Raised { get; set; }

    /// <summary>The shown share, 0 to 1.</summary>
    public float Fill { get => _fill; set => _fill = Math.Clamp(value, 0, 1); }

    /// <summary>What the state of a widget shows in place of the sprite, and multiplies with the colour.</summary>
    internal Sprite? Instead { private get; set; }
    internal Colour Tint { private get; set; } = Colour.White;

    internal override void Paint(IPainter painter, in UiSpot spot)
    {
        var colour = Tint * Colour;
        if ((Instead ?? _sprite) is not { } shown || colour.A == 0 || (FillKind != FillKind.Whole && _fill == 0)) return;
        var (low, high) = KeepShape ? Fit(shown.Size, spot.Low, spot.High) : (spot.Low, spot.High);
        if (Raised > 0)
        {
            var shade = new SpriteShape(Shadow.WithAlpha(Shadow.Alpha * colour.Alpha), FillKind, _fill, false);
            foreach (var scatter in Scattering)
            {
                var way = (scatter - Vector2.UnitY) * Raised;
                painter.DrawSprite(shown, spot.PlaceOf(low + way, high + way), shade);
            }
        }
        painter.DrawSprite(shown, spot.PlaceOf(low, high), new SpriteShape(colour, FillKind, _fill, IsGrey));
    }

    /// <summary>The largest box of a shape in the middle of another.</summary>
    private static (Vector2 Low, Vector2 High) Fit(Vector2 shape, Vector2 low, Vector2 high)
    {
        var room = high - low;
        var half = shape * (MathF.Min(room.X / shape.X, room.Y / shape.Y) / 2);
        var middle = (low + high) / 2;
        return (middle - half, middle + half);
    }
}
