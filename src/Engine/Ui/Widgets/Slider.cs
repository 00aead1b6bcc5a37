using System.Numerics;

namespace Velmora.Engine;

/// <summary>A value between two ends, set by dragging or by code; it also serves as a progress bar.</summary>
public sealed class Slider : Widget, IDragHandler
{
    [SceneData] private float _low, _high = 1, _value;
    [SceneData] private bool _whole;
    private float _grip;

    public float Low { get => _low; set => Set(ref _low, value); }
    public float High { get => _high; set => Set(ref _high, value); }

    /// <summary>Only whole numbers.</summary>
    public bool Whole { get => _whole; set => Set(ref _whole, value); }

    /// <summary>Reaches from the left edge of its parent as far as the value.</summary>
    [field: SceneData] public UiRect? Fill { get; set; }

    /// <summary>Lies in its parent where the value is.</summary>
    [field: SceneData] public UiRect? Handle { get; set; }

    public float Value
    {
        get => _value;
        set
        {
            float before = _value;
            SetSilently(value);
            if (_value != before) Changed.Raise(_value);
        }
    }

    /// <summary>The value as a share of the way from the low to the high end.</summary>
    public float Share
    {
        get => _high > _low ? (_value - _low) / (_high - _low) : 0;
        set => Value = _low + (_high - _low) * value;
    }

    public Listeners<float> Changed { get; } = new();

    public void SetSilently(float to)
    {
        _value = Math.Clamp(_whole ? MathF.Round(to) : to, _low, MathF.Max(_low, _high));
        Show();
        LookChanged.Raise();
    }

    public override void OnPress(Touch touch)
    {
        base.OnPress(touch);
        // A grip beside the middle of the handle must not move it.
        float off = Share - ShareAt(touch.Position);
        _grip = Handle is not null && MathF.Abs(off) * Track.Size.X <= Handle.Size.X / 2 ? off : 0;
        OnDrag(touch);
    }

    public void OnDrag(Touch touch)
    {
        if (IsUsable) Share = ShareAt(touch.Position) + _grip;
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
        Value = _value;
    }
}
