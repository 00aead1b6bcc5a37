using System.Numerics;

namespace Velmora.Engine;

/// <summary>A value between two ends, set by dragging or by code; it also serves as a progress bar.</summary>
public sealed class Slider : Widget, IDragHandler
{
    [SceneData] private float low, high = 1, value;
    [SceneData] private bool whole;
    private float grip;

    public float Low { get => low; set => Set(ref low, value); }
    public float High { get => high; set => Set(ref high, value); }

    /// <summary>Only whole numbers.</summary>
    public bool Whole { get => whole; set => Set(ref whole, value); }

    /// <summary>Reaches from the left edge of its parent as far as the value.</summary>
    [field: SceneData] public UiRect? Fill { get; set; }

    /// <summary>Lies in its parent where the value is.</summary>
    [field: SceneData] public UiRect? Handle { get; set; }

    public float Value
    {
        get => value;
        set
        {
            float before = this.value;
            SetSilently(value);
            if (this.value != before) Changed.Raise(this.value);
        }
    }

    /// <summary>The value as a share of the way from the low to the high end.</summary>
    public float Share
    {
        get => high > low ? (value - low) / (high - low) : 0;
        set => Value = low + (high - low) * value;
    }

    public Listeners<float> Changed { get; } = new();

    public void SetSilently(float to)
    {
        value = Math.Clamp(whole ? MathF.Round(to) : to, low, MathF.Max(low, high));
        Show();
        LookChanged.Raise();
    }

    public override void OnPress(Touch touch)
    {
        base.OnPress(touch);
        // A grip beside the middle of the handle must not move it.
        float off = Share - ShareAt(touch.Position);
        grip = Handle is not null && MathF.Abs(off) * Track.Size.X <= Handle.Size.X / 2 ? off : 0;
        OnDrag(touch);
    }

    public void OnDrag(Touch touch)
    {
        if (IsUsable) Share = ShareAt(touch.Position) + grip;
    }

    protected internal override void OnCreate() => Show();

    private UiRect Track => (Handle ?? Fill)?.Object.Parent?.Rect ?? Rect;

    private float ShareAt(Vector2 point) => (Track.FromScreen(point).X - Track.Low.X) / MathF.Max(1, Track.Size.X);

    private void Show()
    {
        if (Fill is not null) Fill.AnchorMax = Fill.AnchorMax with { X = Share };
        if (Handle is null) return;
        Handle.AnchorMin = Handle.AnchorMin with { X = Share };
        Handle.AnchorMax = Handle.AnchorMax with { X = Share };
    }

    private void Set<T>(ref T field, T to)
    {
        field = to;
        Value = value;
    }
}
