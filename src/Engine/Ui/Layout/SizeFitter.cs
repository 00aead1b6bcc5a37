namespace Velmora.Engine;

/// <summary>Gives its object the size that its text, picture or group asks for; switched off, it leaves the last one.</summary>
public sealed class SizeFitter : Component
{
    [SceneData] private bool width, height;

    public bool Width { get => width; set => UiChanges.Set(this, ref width, value); }
    public bool Height { get => height; set => UiChanges.Set(this, ref height, value); }

    internal bool Fits(int axis) => axis == 0 ? width : height;

    protected internal override void OnEnable() => UiChanges.Mark(Object);
}
