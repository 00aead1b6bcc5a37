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

    [SceneData] private string text = "", sheet = "";
    [SceneData] private TextStyle style = TextStyles.Plain;
    [SceneData] private float size, pictureSize = 1.25f;
    [SceneData] private bool wrap, raw;
    [SceneData] private Colour? colour;
    private readonly TextLayout layout;

    public TextLabel() => layout = new TextLayout(this);

    public string Text { get => text; set => Set(ref text, value); }
    public TextStyle Style { get => style; set => Set(ref style, value); }

    /// <summary>Replaces the style's size; 0 keeps it.</summary>
    public float Size { get => size; set => Set(ref size, value); }

    /// <summary>The text shrinks down to this size when its rectangle is too small for it; 0 lets it reach out.</summary>
    [field: SceneData] public float SmallestSize { get; set; }

    /// <summary>The style's colour until it is set.</summary>
    public override Colour Colour
    {
        get => colour ?? style.Colour;
        set
        {
            bool faded = value.WithAlpha(1) == Colour.WithAlpha(1);
            colour = value;
            if (!faded) layout.Forget();
        }
    }

    /// <summary>Replaces the style's outline colour.</summary>
    [field: SceneData] public Colour? OutlineColour { get; set; }

    [field: SceneData] public TextAlign Align { get; set; } = TextAlign.Middle;
    [field: SceneData] public TextHeight Height { get; set; } = TextHeight.Middle;

    public bool Wrap { get => wrap; set => Set(ref wrap, value); }

    /// <summary>Shows the text as it is, tags included.</summary>
    public bool Raw { get => raw; set => Set(ref raw, value); }

    /// <summary>Height of small pictures as a share of the text's size.</summary>
    public float PictureSize { get => pictureSize; set => Set(ref pictureSize, value); }

    /// <summary>The sheet that sprite tags without a name count in.</summary>
    public string Sheet { get => sheet; set => Set(ref sheet, value); }

    /// <summary>Width of the longest line when none is wrapped.</summary>
    public float PreferredWidth => layout.Measure(float.PositiveInfinity).X;

    /// <summary>Height of all lines at the present width.</summary>
    public float PreferredHeight => layout.Measure(wrap ? Rect.Size.X : float.PositiveInfinity).Y;

    /// <summary>Its own size or else that of its style, before any shrinking.</summary>
    public float UsedSize => size > 0 ? size : style.Size;

    /// <summary>The box from its first capitals down to its last baseline, as it is drawn, seen from its pivot.</summary>
    public (Vector2 Low, Vector2 High) Ink => layout.Ink(Rect.Low, Rect.High);

    /// <summary>The size that it is drawn in, after any shrinking.</summary>
    public float ShownSize
    {
        get
        {
            layout.Place(Rect.Low, Rect.High);
            return UsedSize * layout.Scale;
        }
    }

    internal override float Overhang => base.Overhang + (wrap ? 0 : PreferredWidth);

    internal override void Paint(IPainter painter, in UiSpot spot)
    {
        float alpha = Colour.Alpha;
        if (text.Length == 0 || alpha <= 0) return;
        layout.Place(spot.Low, spot.High);
        var ink = new TextInk(style.Outline * layout.Scale, OutlineColour ?? style.OutlineColour, style.Drop * layout.Scale, alpha);
        painter.DrawText(layout.Glyphs, spot.PlaceOf(spot.Low, spot.High), ink);
        if (IsGrey) alpha *= GreyAlpha;
        foreach (var picture in layout.Pictures)
            painter.DrawSprite(picture.Sprite, spot.PlaceOf(picture.Low, picture.High), new SpriteShape(picture.Colour.WithAlpha(alpha), FillKind.Whole, 1, IsGrey));
    }

    private void Set<T>(ref T field, T value)
    {
        if (UiChanges.Set(this, ref field, value)) layout.Forget();
    }
}
