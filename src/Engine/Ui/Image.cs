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
    private float fill = 1;

    [field: SceneData] public Sprite? Sprite { get; set; }

    /// <summary>Keeps the sprite's own proportions inside the rectangle.</summary>
    [field: SceneData] public bool KeepShape { get; set; }

    [field: SceneData] public FillKind FillKind { get; set; }

    /// <summary>The shown share, 0 to 1.</summary>
    public float Fill { get => fill; set => fill = Math.Clamp(value, 0, 1); }

    /// <summary>Takes the sprite's own size.</summary>
    public void SetNativeSize()
    {
        if (Sprite is { } sprite) Rect.Size = sprite.Size;
    }
}
