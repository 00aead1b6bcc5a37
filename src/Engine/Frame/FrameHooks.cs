using System.Reflection;

namespace Velmora.Engine;

/// <summary>Knows which running components want which hook, and calls them in the order in which they came to life.</summary>
internal static class FrameHooks
{
    private static readonly HookList
        Steps = new(static component => component.OnStep()),
        Frames = new(static component => component.OnFrame()),
        Lates = new(static component => component.OnLate());

    private static readonly Dictionary<Type, HookList[]> Wanted = [];
    private static readonly PriorityQueue<Component, long> Starting = new();

    /// <summary>Components whose OnDestroy is due at the end of this frame.</summary>
    public static List<Component> ForDestroying { get; private set; } = [];

    public static void Add(Component component)
    {
        if (!component.Started) Starting.Enqueue(component, component.BirthOrder);
        foreach (var list in WantedBy(component.GetType())) list.Add(component);
    }

    public static void Remove(Component component)
    {
        foreach (var list in WantedBy(component.GetType())) list.Remove(component);
    }

    public static void Step() => StartAndRun(Steps);

    public static void Frame() => StartAndRun(Frames);

    public static void Late() => StartAndRun(Lates);

    public static void DestroyDue()
    {
        while (ForDestroying.Count > 0)
        {
            var due = ForDestroying;
            ForDestroying = [];
            foreach (var component in due) Isolated.Run(component, static component => component.OnDestroy());
        }
    }

    public static void Reset()
    {
        foreach (var list in (HookList[])[Steps, Frames, Lates]) list.Clear();
        Starting.Clear();
        ForDestroying.Clear();
    }

    /// <summary>OnStart comes first, until nothing is left that waits for it.</summary>
    private static void StartAndRun(HookList hooks)
    {
        while (Starting.TryDequeue(out var component, out _))
        {
            // It may have been stopped since, or stopped and queued again.
            if (!component.Running || component.Started) continue;
            component.Started = true;
            Isolated.Run(component, static component => component.OnStart());
        }
        hooks.Run();
    }

    private static HookList[] WantedBy(Type type)
    {
        if (Wanted.TryGetValue(type, out var wanted)) return wanted;
        bool Overrides(string hook) =>
            type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic, Type.EmptyTypes)!.DeclaringType != typeof(Component);
        var found = new List<HookList>();
        if (Overrides(nameof(Component.OnStep))) found.Add(Steps);
        if (Overrides(nameof(Component.OnFrame))) found.Add(Frames);
        if (Overrides(nameof(Component.OnLate))) found.Add(Lates);
        return Wanted[type] = [.. found];
    }
}
