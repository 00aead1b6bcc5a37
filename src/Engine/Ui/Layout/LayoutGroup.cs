using System.Numerics;

namespace Velmora.Engine;

/// <summary>Places the shown children of its object. Axis 0 runs from left to right, axis 1 from the top down.</summary>
public abstract class LayoutGroup : Component
{
    [SceneData] private Padding _padding;
    [SceneData] private Vector2 _alignment = new(0, 1);

    public Padding Padding { get => _padding; set => UiChanges.Set(this, ref _padding, value); }

    /// <summary>Where the children stand in the space that is left: (0, 1) is the upper left, (0.5, 0.5) the middle.</summary>
    public Vector2 Alignment { get => _alignment; set => UiChanges.Set(this, ref _alignment, value); }

    /// <summary>The size that holds all children.</summary>
    internal abstract float Preferred(int axis);

    internal abstract void Arrange(int axis);

    protected float Room(int axis) => Rect.Size[axis] - _padding.Both(axis);

    /// <summary>Where something of a length begins, counted from the left or from the top.</summary>
    protected float Begin(int axis, float length) =>
        _padding.First(axis) + (Room(axis) - length) * (axis == 0 ? _alignment.X : 1 - _alignment.Y);

    /// <summary>The next shown child from a place on that does not float; null behind the last.</summary>
    protected UiRect? NextChild(ref int place)
    {
        var children = Object.Children;
        while (place < children.Count)
            if (children[place++] is { ActiveSelf: true, Pose: UiRect rect } && UiLayout.Find<Floating>(rect) is null) return rect;
        return null;
    }

    protected int CountChildren()
    {
        int count = 0;
        for (int at = 0; NextChild(ref at) is not null;) count++;
        return count;
    }

    protected internal override void OnEnable() => UiChanges.Mark(Object);
}
