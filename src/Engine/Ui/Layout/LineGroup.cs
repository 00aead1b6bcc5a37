namespace Velmora.Engine;

/// <summary>Places children one after the other. They keep their size along an axis unless the group stretches them.</summary>
public abstract class LineGroup : LayoutGroup
{
    private readonly int line;
    [SceneData] private float spacing;
    [SceneData] private bool stretchWidth, stretchHeight;

    private protected LineGroup(int axis) => line = axis;

    public float Spacing { get => spacing; set => UiChanges.Set(this, ref spacing, value); }

    /// <summary>Children share all of the width; across the line, each gets all of it.</summary>
    public bool StretchWidth { get => stretchWidth; set => UiChanges.Set(this, ref stretchWidth, value); }

    public bool StretchHeight { get => stretchHeight; set => UiChanges.Set(this, ref stretchHeight, value); }

    internal override float Preferred(int axis) => Padding.Both(axis) + Length(axis);

    internal override void Arrange(int axis)
    {
        int count = CountChildren();
        float share = axis == line ? (Room(axis) - spacing * (count - 1)) / count : Room(axis);
        float begin = Begin(axis, Stretches(axis) ? Room(axis) : Length(axis));
        for (int at = 0; NextChild(ref at) is { } child;)
        {
            float size = Stretches(axis) ? share : UiLayout.SizeOf(child, axis);
            child.Place(axis, axis == line ? begin : Begin(axis, size), size);
            begin += size + spacing;
        }
    }

    private bool Stretches(int axis) => axis == 0 ? stretchWidth : stretchHeight;

    /// <summary>What the children take: together along the line, the largest across it.</summary>
    private float Length(int axis)
    {
        float sum = 0, most = 0;
        int count = 0;
        for (int at = 0; NextChild(ref at) is { } child; count++)
        {
            float size = Stretches(axis) ? UiLayout.Preferred(child, axis) : UiLayout.SizeOf(child, axis);
            (sum, most) = (sum + size, MathF.Max(most, size));
        }
        return axis == line ? sum + spacing * Math.Max(0, count - 1) : most;
    }
}

/// <summary>A row, from left to right.</summary>
public sealed class HorizontalGroup() : LineGroup(0);

/// <summary>A column, from the top down.</summary>
public sealed class VerticalGroup() : LineGroup(1);
