namespace Velmora.Engine;

/// <summary>Components in the order of their hooks. The list may change while it runs: what leaves is skipped, what joins runs next time.</summary>
internal sealed class HookList
{
    private readonly List<Component> items = [];
    private Component[] round = [];

    public void Add(Component component)
    {
        int at = items.Count;
        while (at > 0 && Before(component, items[at - 1])) at--;
        items.Insert(at, component);
    }

    public void Remove(Component component) => items.Remove(component);

    public void Clear() => items.Clear();

    public Component? TakeFirst()
    {
        if (items.Count == 0) return null;
        var first = items[0];
        items.RemoveAt(0);
        return first;
    }

    public void Run(Action<Component> hook)
    {
        int count = items.Count;
        if (round.Length < count) round = new Component[count * 2];
        items.CopyTo(round);
        for (int i = 0; i < count; i++)
        {
            var component = round[i];
            if (!component.Running) continue;
            try
            {
                hook(component);
            }
            catch (Exception error)
            {
                Journal.Unhandled(error);
            }
        }
        Array.Clear(round, 0, count);
    }

    private static bool Before(Component a, Component b) =>
        a.LeadsFrame != b.LeadsFrame ? a.LeadsFrame : a.BirthOrder < b.BirthOrder;
}
