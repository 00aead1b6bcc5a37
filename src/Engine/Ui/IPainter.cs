using System.Numerics;

namespace Velmora.Engine;

/// <summary>
/// Draws one frame. The engine decides what is drawn, in which order and where; the painter only turns that into pixels.
/// </summary>
public interface IPainter
{
    /// <summary>The world as one camera sees it, over what is there already.</summary>
    void DrawWorld(Camera camera);

    /// <summary>What follows, up to <see cref="EndFade"/>, is shown with this opacity as one picture; groups may lie in groups.</summary>
    void BeginFade(float alpha);

    /// <summary>What follows, up to <see cref="EndFade"/>, is not shown yet, but will be soon: whatever it needs is made ready.</summary>
    void BeginReadying();

    void EndFade();

    /// <summary>Since readying began something was asked for that has no picture at all yet, not even a coarse one.</summary>
    bool HasGaps => false;

    /// <summary>Since then something was asked for of which there is only a sketch.</summary>
    bool HasSketches => false;

    /// <summary>Some of what is made ready is still being drawn: a frame that shows it would have to wait.</summary>
    bool IsPreparing => false;

    void DrawSprite(Sprite sprite, in UiPlace place, in SpriteShape shape);

    /// <summary>Glyphs whose outline lies below all of their fills.</summary>
    void DrawText(ReadOnlySpan<PlacedGlyph> glyphs, in UiPlace place, in TextInk ink);
}

/// <summary>
/// Where something lies: from its own units (y up) to virtual pixels, and what of the screen it may touch. A distance from the
/// camera means that things of the world standing nearer cover it; without one nothing does.
/// </summary>
public readonly record struct UiPlace(Matrix3x2 ToScreen, Vector2 Low, Vector2 High, Vector2 ClipLow, Vector2 ClipHigh, float? Distance = null);

/// <summary>Colour to multiply with, and the shown share.</summary>
public readonly record struct SpriteShape(Colour Colour, FillKind FillKind, float Fill, bool Grey);

/// <summary>A glyph with its pen position on the baseline, size and own colour, in the label's units.</summary>
public readonly record struct PlacedGlyph(int Rune, Vector2 Pen, float Size, FontWeight Weight, Colour Colour, bool Slanted);

public readonly record struct TextInk(float Outline, Colour OutlineColour, float Drop, float Alpha);
