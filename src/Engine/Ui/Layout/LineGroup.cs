namespace Velmora.Engine;

/// <summary>
/// Places children one after the other. They keep their size along an axis unless the group stretches them; where they need more than
/// there is, those that fit themselves give way.
/// </summary>
public abstract class LineGroup : LayoutGroup
{
    private readonly int _line;
    [SceneData] private float _spacing;
    [SceneData] private bool _stretchWidth, _stretchHeight;

    private protected LineGroup(int axis) => _line = axis;

    public float Spacing { get => _spacing; set => UiChanges.Set(this, ref _spacing, value); }

    /// <summary>Children share all of the width; across the line, each gets all of it.</summary>
    public bool StretchWidth { get => _stretchWidth; set => UiChanges.Set(this, ref _stretchWidth, value); }

    public bool StretchHeight { get => _stretchHeight; set => UiChanges.Set(this, ref _stretchHeight, value); }

    internal override float Preferred(int axis) => Padding.Both(axis) + Length(axis);

    internal override void Arrange(int axis)
    {
        var (begin, filler, kept) = axis == _line ? Divide(axis) : (0, Room(axis), 1);
        for (int at = 0; NextChild(ref at) is { } child;)
        {
            float size = Fills(child, axis) ? filler : UiLayout.SizeOf(child, axis) * (GivesWay(child, axis) ? kept : 1);
            child.Place(axis, axis == _line ? begin : Begin(axis, size), size);
            begin += size + _spacing;
        }
    }

    /// <summary>Where the first child begins, what each filler gets, and the share of its length that keeps who gives way.</summary>
    private (float Begin, float Filler, float Kept) Divide(int axis)
    {
        float free = Room(axis) + _spacing, giving = 0;
        int fillers = 0;
        for (int at = 0; NextChild(ref at) is { } child; free -= _spacing)
        {
            if (Fills(child, axis))
            {
                fillers++;
                continue;
            }
            float size = UiLayout.SizeOf(child, axis);
            free -= size;
            if (GivesWay(child, axis)) giving += size;
        }
        float kept = giving > 0 ? Math.Clamp(1 + free / giving, 0, 1) : 1;
        float left = fillers > 0 ? 0 : free + (1 - kept) * giving;
        return (Begin(axis, Room(axis) - left), fillers > 0 ? MathF.Max(0, free / fillers) : 0, kept);
    }

    private bool Fills(UiRect child, int axis) =>
        (axis == 0 ? _stretchWidth : _stretchHeight) || axis == _line && UiLayout.Find<Filler>(child) is not null;

    private static bool GivesWay(UiRect child, int axis) =>
        UiLayout.Find<SizeFitter>(child) is { } fitter && fitter.Fits(axis) && UiLayout.Find<TextLabel>(child) is not { SmallestSize: 0 };

    /// <summary>What the children take: together along the line, the largest across it.</summary>
    private float Length(int axis)
    {
        float sum = 0, most = 0;
        int count = 0;
        for (int at = 0; NextChild(ref at) is { } child; count++)
        {
            float size = Fills(child, axis) ? UiLayout.Preferred(child, axis) : UiLayout.SizeOf(child, axis);
            sum = sum + size;
            most = MathF.Max(most, size);
        }
        return axis == _line ? sum + _spacing * Math.Max(0, count - 1) : most;
    }
}

/// <summary>A row, from left to right.</summary>
public sealed class HorizontalGroup() : LineGroup(0);

/// <summary>A column, from the top down.</summary>
public sealed class VerticalGroup() : LineGroup(1);
