using System.Numerics;

namespace Velmora.Engine;

public enum TextAlign
{
    Left,
    Middle,
    Right,
}

public enum TextHeight
{
    Top,
    Middle,
    Bottom,
}

/// <summary>Shows a text with tags for colour, size and small pictures.</summary>
public sealed class TextLabel : Graphic
{
    /// <summary>Small pictures without colour also step back a little.</summary>
    private const float GreyAlpha = .8f;

    [SceneData] private string _text = "", _sheet = "";
    [SceneData] private TextStyle _style = TextStyles.Plain;
    [SceneData] private float _size, _pictureSize = 1.25f;
    [SceneData] private bool _wrap, _raw;
    [SceneData] private Colour? _colour;
    private readonly TextLayout _layout;

    public TextLabel() => _layout = new TextLayout(this);

    public string Text { get => _text; set => Set(ref _text, value); }
    public TextStyle Style { get => _style; set => Set(ref _style, value); }

    /// <summary>Replaces the style's size; 0 keeps it.</summary>
    public float Size { get => _size; set => Set(ref _size, value); }

    /// <summary>The text shrinks down to this size when its rectangle is too small for it; 0 lets it reach out.</summary>
    [field: SceneData] public float SmallestSize { get; set; }

    /// <summary>The style's colour until it is set.</summary>
    public override Colour Colour
    {
        get => _colour ?? _style.Colour;
        set
        {
            bool faded = value.WithAlpha(1) == Colour.WithAlpha(1);
            _colour = value;
            if (!faded) _layout.Forget();
        }
    }

    /// <summary>Replaces the style's outline colour.</summary>
    [field: SceneData] public Colour? OutlineColour { get; set; }

    [field: SceneData] public TextAlign Align { get; set; } = TextAlign.Middle;
    [field: SceneData] public TextHeight Height { get; set; } = TextHeight.Middle;

    public bool Wrap { get => _wrap; set => Set(ref _wrap, value); }

    /// <summary>Shows the text as it is, tags included.</summary>
    public bool Raw { get => _raw; set => Set(ref _raw, value); }

    /// <summary>Height of small pictures as a share of the text's size.</summary>
    public float PictureSize { get => _pictureSize; set => Set(ref _pictureSize, value); }

    /// <summary>The sheet that sprite tags without a name count in.</summary>
    public string Sheet { get => _sheet; set => Set(ref _sheet, value); }

    /// <summary>Width of the longest line when none is wrapped.</summary>
    public float PreferredWidth => _layout.Measure(float.PositiveInfinity).X;

    /// <summary>Height of all lines at the present width.</summary>
    public float PreferredHeight => _layout.Measure(_wrap ? Rect.Size.X : float.PositiveInfinity).Y;

    /// <summary>Its own size or else that of its style, before any shrinking.</summary>
    public float UsedSize => _size > 0 ? _size : _style.Size;

    /// <summary>What it consists of. Asked for while it is hidden, it need not be read any more when it is shown.</summary>
    public ReadOnlySpan<TextPart> Parts => _layout.Parts;

    /// <summary>The small pictures in it, in their order.</summary>
    public Sprite[] Pictures
    {
        get
        {
            _layout.Place(Rect.Low, Rect.High);
            return Array.ConvertAll(_layout.Pictures.ToArray(), static picture => picture.Sprite);
        }
    }

    /// <summary>The box from its first capitals down to its last baseline, as it is drawn, seen from its pivot.</summary>
    public (Vector2 Low, Vector2 High) Ink => _layout.Ink(Rect.Low, Rect.High);

    /// <summary>Where on the screen its letters stand, as far as no mask hides them; when all are hidden, high lies below low.</summary>
    public (Vector2 Low, Vector2 High) Seen
    {
        get
        {
            var (low, high) = Ink;
            (low, high) = (Rect.ToScreen(low), Rect.ToScreen(high));
            for (var above = Object.Parent; above is not null; above = above.Parent)
            {
                if (above.Get<Mask>() is not { Rect: var mask }) continue;
                (low, high) = (Vector2.Max(low, mask.ToScreen(mask.Low)), Vector2.Min(high, mask.ToScreen(mask.High)));
            }
            return (low, high);
        }
    }

    /// <summary>The size that it is drawn in, after any shrinking.</summary>
    public float ShownSize
    {
        get
        {
            _layout.Place(Rect.Low, Rect.High);
            return UsedSize * _layout.Scale;
        }
    }

    internal override float Overhang => base.Overhang + (_wrap ? 0 : PreferredWidth);

    internal override void Paint(IPainter painter, in UiSpot spot)
    {
        float alpha = Colour.Alpha;
        if (_text.Length == 0 || alpha <= 0) return;
        _layout.Place(spot.Low, spot.High);
        var ink = new TextInk(_style.Outline * _layout.Scale, OutlineColour ?? _style.OutlineColour, _style.Drop * _layout.Scale, alpha);
        painter.DrawText(_layout.Glyphs, spot.PlaceOf(spot.Low, spot.High), ink);
        if (IsGrey) alpha *= GreyAlpha;
        foreach (var picture in _layout.Pictures)
        {
            var shape = new SpriteShape(picture.Colour.WithAlpha(alpha), FillKind.Whole, 1, IsGrey);
            painter.DrawSprite(picture.Sprite, spot.PlaceOf(picture.Low, picture.High), shape);
        }
    }

    private void Set<T>(ref T field, T value)
    {
        if (UiChanges.Set(this, ref field, value)) _layout.Forget();
    }
}
