namespace Velmora.Engine;

/// <summary>Brings objects to life, tells components when they begin and end to run, and ends them.</summary>
internal static class Awakening
{
    private static long lastOrder;

    /// <summary>Whole trees enter a scene: OnCreate for everything, then OnEnable for what is active.</summary>
    public static void Wake(IReadOnlyList<SceneObject> roots)
    {
        foreach (var root in roots) Create(root);
        foreach (var root in roots) Update(root);
    }

    /// <summary>One component is added to a living object.</summary>
    public static void Wake(Component component)
    {
        Create(component);
        Update(component);
    }

    /// <summary>Creates what is new in a subtree, then compares all of it with what the flags ask for.</summary>
    public static void Update(SceneObject top)
    {
        if (top.Scene is null) return;
        Create(top);
        Refresh(top);
    }

    public static void Update(Component component)
    {
        if (component.Created) Refresh(component);
    }

    // Hooks may change the tree, so both walks go over copies of the lists.

    private static void Create(SceneObject top)
    {
        foreach (var child in top.Children.ToArray()) Create(child);
        foreach (var component in top.Components.ToArray()) Create(component);
    }

    private static void Create(Component component)
    {
        if (component.Created || component.Destroyed) return;
        component.Created = true;
        component.BirthOrder = ++lastOrder;
        try
        {
            component.OnCreate();
        }
        catch (Exception error)
        {
            Journal.Unhandled(error);
        }
    }

    private static void Refresh(SceneObject top)
    {
        foreach (var child in top.Children.ToArray()) Refresh(child);
        foreach (var component in top.Components.ToArray()) Refresh(component);
    }

    private static void Refresh(Component component)
    {
        // Asked anew for each component: an earlier hook may have hidden the object again.
        bool active = component.Object.ActiveInScene, run = active && component.Enabled && !component.Destroyed;
        if (component.Running != run)
        {
            component.Running = run;
            if (run) FrameHooks.Add(component);
            else FrameHooks.Remove(component);
            try
            {
                if (run) component.OnEnable();
                else component.OnDisable();
            }
            catch (Exception error)
            {
                Journal.Unhandled(error);
            }
        }
        if (!active) component.OnHidden();
    }

    /// <summary>Stops a destroyed subtree and puts it on the list for the end of the frame.</summary>
    public static void End(SceneObject top)
    {
        foreach (var child in top.Children.ToArray()) End(child);
        foreach (var component in top.Components.ToArray()) End(component);
    }

    public static void End(Component component)
    {
        Refresh(component);
        if (component.Created) FrameHooks.ForDestroying.Add(component);
    }
}
