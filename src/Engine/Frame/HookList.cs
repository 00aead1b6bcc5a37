namespace Velmora.Engine;

/// <summary>Components in the order of their hooks. The list may change while it runs: what leaves is skipped, what joins runs next time.</summary>
internal sealed class HookList(Action<Component> hook)
{
    private static readonly Comparer<Component> Order = Comparer<Component>.Create(static (a, b) =>
        a.LeadsFrame != b.LeadsFrame ? b.LeadsFrame.CompareTo(a.LeadsFrame) : a.BirthOrder.CompareTo(b.BirthOrder));

    private readonly List<Component> items = [];
    private Component[] round = [];

    public void Add(Component component) => items.Insert(~items.BinarySearch(component, Order), component);

    public void Remove(Component component) => items.RemoveAt(items.BinarySearch(component, Order));

    public void Clear() => items.Clear();

    public void Run()
    {
        int count = items.Count;
        if (round.Length < count) round = new Component[count * 2];
        items.CopyTo(round);
        for (int i = 0; i < count; i++)
            if (round[i].Running) Isolated.Run(round[i], hook);
        Array.Clear(round, 0, count);
    }
}
