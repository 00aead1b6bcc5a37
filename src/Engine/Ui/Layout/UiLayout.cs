namespace Velmora.Engine;

/// <summary>Runs groups and fitters of a subtree, hidden ones too: all widths first, because heights of texts depend on them.</summary>
public static class UiLayout
{
    /// <summary>Lays out at once all that has changed since the last picture, for code that has to know where things are now.</summary>
    public static void Settle() => UiChanges.LayOut();

    /// <summary>Lays a rectangle and all below it out at once.</summary>
    public static void Rebuild(UiRect top)
    {
        var before = top.Size;
        using (UiChanges.Quiet())
            for (int axis = 0; axis < 2; axis++)
            {
                top.Resize(axis, SizeOf(top, axis));
                Arrange(top, axis);
            }
        if (top.Size != before) UiChanges.Mark(top.Object);
    }

    /// <summary>The size an object has, or takes when it fits itself.</summary>
    internal static float SizeOf(UiRect rect, int axis) =>
        Find<SizeFitter>(rect) is { } fitter && fitter.Fits(axis) ? fitter.Fit(axis, Preferred(fitter.Content ?? rect, axis)) : rect.Size[axis];

    /// <summary>What an object asks for: as much as its group, its text or its picture needs.</summary>
    internal static float Preferred(UiRect rect, int axis)
    {
        if (Find<LayoutGroup>(rect) is { } group) return group.Preferred(axis);
        if (Find<TextLabel>(rect) is { } text) return axis == 0 ? text.PreferredWidth : text.PreferredHeight;
        return Find<Image>(rect)?.Sprite?.Size[axis] ?? 0;
    }

    internal static T? Find<T>(UiRect rect) where T : Component
    {
        var components = rect.Object.Components;
        for (int i = 0; i < components.Count; i++)
            if (components[i] is T { Enabled: true } found) return found;
        return null;
    }

    private static void Arrange(UiRect rect, int axis)
    {
        var group = Find<LayoutGroup>(rect);
        group?.Arrange(axis);
        var children = rect.Object.Children;
        for (int i = 0; i < children.Count; i++)
            if (children[i] is { ActiveSelf: true, Pose: UiRect child })
            {
                if (group is null || Find<Floating>(child) is not null) child.Resize(axis, SizeOf(child, axis));
                Arrange(child, axis);
            }
    }
}
