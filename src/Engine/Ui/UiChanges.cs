namespace Velmora.Engine;

/// <summary>Remembers which parts of the interface have changed, and lays them out again once before the next picture.</summary>
internal static class UiChanges
{
    private static readonly List<UiRect> Changed = [];
    private static readonly HashSet<UiRect> Tops = [];
    private static bool _quiet;

    /// <summary>Size, content or children of an object are other than before.</summary>
    public static void Mark(SceneObject? changed)
    {
        if (_quiet || changed?.Pose is not UiRect { IsMarked: false } rect) return;
        rect.IsMarked = true;
        Changed.Add(rect);
    }

    /// <summary>Sets a field of a component that the layout depends on; answers whether it was another value.</summary>
    public static bool Set<T>(Component owner, ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return false;
        field = value;
        Mark(owner.Object);
        return true;
    }

    /// <summary>Until it is disposed, changes come from the layout itself.</summary>
    public static Silence Quiet()
    {
        var silence = new Silence(_quiet);
        _quiet = true;
        return silence;
    }

    public readonly ref struct Silence(bool before)
    {
        public void Dispose() => _quiet = before;
    }

    public static void LayOut()
    {
        if (Changed.Count == 0) return;
        // Hidden parts are marked again when they are shown.
        foreach (var rect in Changed)
        {
            rect.IsMarked = false;
            if (TopOf(rect) is { Object.ActiveInScene: true } top) Tops.Add(top);
        }
        Changed.Clear();
        using (Quiet())
            foreach (var top in Tops)
                if (!LiesInOther(top)) UiLayout.Rebuild(top);
        Tops.Clear();
    }

    /// <summary>The highest rectangle whose layout may depend on this one.</summary>
    private static UiRect TopOf(UiRect rect)
    {
        while (rect.Object.Parent?.Pose is UiRect above && IsLaidOutWith(above, rect)) rect = above;
        return rect;

        static bool IsLaidOutWith(UiRect above, UiRect child) =>
            UiLayout.Find<LayoutGroup>(above) is not null || UiLayout.Find<SizeFitter>(above)?.Content == child;
    }

    private static bool LiesInOther(UiRect top)
    {
        for (var above = top.Object.Parent; above is not null; above = above.Parent)
            if (above.Pose is UiRect rect && Tops.Contains(rect)) return true;
        return false;
    }
}
