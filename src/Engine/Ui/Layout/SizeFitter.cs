namespace Velmora.Engine;

/// <summary>Gives its object the size that its text, picture or group asks for; switched off, it leaves the last one.</summary>
public sealed class SizeFitter : Component
{
    [SceneData] private bool width, height;
    [SceneData] private UiRect? content;
    [SceneData] private float spare, leastWidth, mostWidth = float.PositiveInfinity;

    public bool Width { get => width; set => UiChanges.Set(this, ref width, value); }
    public bool Height { get => height; set => UiChanges.Set(this, ref height, value); }

    /// <summary>A child to ask instead, one that is as large as its parent and may move by itself.</summary>
    public UiRect? Content { get => content; set => UiChanges.Set(this, ref content, value); }

    /// <summary>Width beyond what is asked for: room that may be lost when somebody else decides the size.</summary>
    public float Spare { get => spare; set => UiChanges.Set(this, ref spare, value); }

    public float LeastWidth { get => leastWidth; set => UiChanges.Set(this, ref leastWidth, value); }
    public float MostWidth { get => mostWidth; set => UiChanges.Set(this, ref mostWidth, value); }

    internal bool Fits(int axis) => axis == 0 ? width : height;

    /// <summary>The size to take when so much is asked for.</summary>
    internal float Fit(int axis, float asked) => axis == 0 ? Math.Clamp(asked + spare, leastWidth, mostWidth) : asked;

    protected internal override void OnEnable() => UiChanges.Mark(Object);
}
