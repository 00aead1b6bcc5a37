namespace Velmora.Engine;

/// <summary>Gives its object the size that its text, picture or group asks for; switched off, it leaves the last one.</summary>
public sealed class SizeFitter : Component
{
    [SceneData] private bool _width, _height;
    [SceneData] private UiRect? _content;
    [SceneData] private float _spare, _leastWidth, _mostWidth = float.PositiveInfinity;
    private float _greatestHeight;

    public bool Width { get => _width; set => UiChanges.Set(this, ref _width, value); }
    public bool Height { get => _height; set => UiChanges.Set(this, ref _height, value); }

    /// <summary>A child to ask instead, one that is as large as its parent and may move by itself.</summary>
    public UiRect? Content { get => _content; set => UiChanges.Set(this, ref _content, value); }

    /// <summary>Width beyond what is asked for: room that may be lost when a row or column decides the size.</summary>
    public float Spare { get => _spare; set => UiChanges.Set(this, ref _spare, value); }

    public float LeastWidth { get => _leastWidth; set => UiChanges.Set(this, ref _leastWidth, value); }
    public float MostWidth { get => _mostWidth; set => UiChanges.Set(this, ref _mostWidth, value); }

    /// <summary>From when it appears until it is hidden, it only grows: what lies on its edges stays where the player has seen it.</summary>
    [field: SceneData] public bool NeverShrinks { get; init; }

    internal bool Fits(int axis) => axis == 0 ? _width : _height;

    /// <summary>The size to take when so much is asked for.</summary>
    internal float Fit(int axis, float asked)
    {
        if (axis == 0) return Math.Clamp(asked + _spare, _leastWidth, _mostWidth);
        return _greatestHeight = MathF.Max(asked, NeverShrinks ? _greatestHeight : 0);
    }

    protected internal override void OnEnable()
    {
        _greatestHeight = 0;
        UiChanges.Mark(Object);
    }
}
