namespace Velmora.Engine;

/// <summary>Brings components to life, tells them when they begin and end to run, and ends them.</summary>
internal static class Awakening
{
    private static readonly List<SceneObject> Objects = [];
    private static readonly List<Component> Components = [], Newborn = [];
    private static long _lastBirth;
    private static int _creating;

    /// <summary>A tree comes to life: OnCreate for everything, then OnEnable for what is active.</summary>
    public static void Wake(params ReadOnlySpan<SceneObject> tops)
    {
        int first = Newborn.Count;
        _creating++;
        foreach (var top in tops) Walk(top, Create);
        _creating--;
        Settle(first);
    }

    /// <summary>One component that was added to a living object comes to life.</summary>
    public static void Wake(Component component)
    {
        int first = Newborn.Count;
        _creating++;
        Create(component);
        _creating--;
        Settle(first);
    }

    /// <summary>Compares a living subtree with what its flags ask for.</summary>
    public static void Update(SceneObject top) => Walk(top, Update);

    public static void Update(Component component)
    {
        if (!component.Settled) return;
        // Asked anew for each component: an earlier hook may have hidden the object again.
        bool active = component.Object.ActiveInScene, runs = active && component.Enabled && !component.Destroyed;
        if (component.Running != runs)
        {
            component.Running = runs;
            if (runs)
            {
                FrameHooks.Add(component);
                Isolated.Run(component, static component => component.OnEnable());
            }
            else
            {
                FrameHooks.Remove(component);
                Isolated.Run(component, static component => component.OnDisable());
            }
        }
        if (!active) component.OnHidden();
    }

    /// <summary>Stops a destroyed subtree and puts it on the list for the end of the frame.</summary>
    public static void End(SceneObject top) => Walk(top, End);

    public static void End(Component component)
    {
        Update(component);
        component.StopAll();
        if (component.Created) FrameHooks.ForDestroying.Add(component);
    }

    private static void Create(Component component)
    {
        if (component.Created || component.Destroyed) return;
        component.Created = true;
        component.BirthOrder = ++_lastBirth;
        Newborn.Add(component);
        Isolated.Run(component, static component => component.OnCreate());
    }

    /// <summary>What was born meanwhile may run now, unless all of this happens inside another OnCreate: then that one's turn comes first.</summary>
    private static void Settle(int first)
    {
        if (_creating > 0) return;
        int end = Newborn.Count;
        for (int i = first; i < end; i++)
        {
            Newborn[i].Settled = true;
            Update(Newborn[i]);
        }
        Newborn.RemoveRange(first, end - first);
    }

    /// <summary>Children before parents, siblings and components in order. Hooks may change the tree: every level is walked as it was.</summary>
    private static void Walk(SceneObject top, Action<Component> visit)
    {
        int first = Objects.Count, end = first + top.Children.Count;
        Objects.AddRange(top.Children);
        for (int i = first; i < end; i++) Walk(Objects[i], visit);
        Objects.RemoveRange(first, end - first);

        first = Components.Count;
        end = Components.Count + top.Components.Count;
        Components.AddRange(top.Components);
        for (int i = first; i < end; i++) visit(Components[i]);
        Components.RemoveRange(first, end - first);
    }
}
