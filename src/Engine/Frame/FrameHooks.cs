using System.Reflection;

namespace Velmora.Engine;

/// <summary>Knows which running components want which hook, and calls them in the order in which they came to life.</summary>
internal static class FrameHooks
{
    private static readonly Dictionary<Type, (bool Step, bool Frame, bool Late)> Wanted = [];
    private static readonly HookList Starting = new(), Steps = new(), Frames = new(), Lates = new();

    /// <summary>Components whose OnDestroy is due at the end of this frame.</summary>
    public static List<Component> ForDestroying { get; private set; } = [];

    public static void Add(Component component)
    {
        if (!component.Started) Starting.Add(component);
        var (step, frame, late) = WantedBy(component.GetType());
        if (step) Steps.Add(component);
        if (frame) Frames.Add(component);
        if (late) Lates.Add(component);
    }

    public static void Remove(Component component)
    {
        Starting.Remove(component);
        Steps.Remove(component);
        Frames.Remove(component);
        Lates.Remove(component);
    }

    /// <summary>Runs OnStart until nothing is left that waits for it.</summary>
    public static void Start()
    {
        while (Starting.TakeFirst() is { } component)
        {
            component.Started = true;
            try
            {
                component.OnStart();
            }
            catch (Exception error)
            {
                Journal.Unhandled(error);
            }
        }
    }

    public static void Step() => Steps.Run(component => component.OnStep());

    public static void Frame() => Frames.Run(component => component.OnFrame());

    public static void Late() => Lates.Run(component => component.OnLate());

    public static void DestroyDue()
    {
        while (ForDestroying.Count > 0)
        {
            var due = ForDestroying;
            ForDestroying = [];
            foreach (var component in due)
                try
                {
                    component.OnDestroy();
                }
                catch (Exception error)
                {
                    Journal.Unhandled(error);
                }
        }
    }

    public static void Reset()
    {
        foreach (var list in (HookList[])[Starting, Steps, Frames, Lates]) list.Clear();
        ForDestroying.Clear();
    }

    private static (bool Step, bool Frame, bool Late) WantedBy(Type type)
    {
        if (Wanted.TryGetValue(type, out var wanted)) return wanted;
        bool Overrides(string hook) =>
            type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic)!.DeclaringType != typeof(Component);
        return Wanted[type] = (Overrides(nameof(Component.OnStep)), Overrides(nameof(Component.OnFrame)), Overrides(nameof(Component.OnLate)));
    }
}
