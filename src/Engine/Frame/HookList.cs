namespace Velmora.Engine;

/// <summary>Components in the order of their hooks. The list may change while it runs: what leaves is skipped, what joins runs next time.</summary>
internal sealed class HookList(Action<Component> hook)
{
    private static readonly Comparer<Component> Order = Comparer<Component>.Create(static (a, b) =>
        a.LeadsFrame != b.LeadsFrame ? b.LeadsFrame.CompareTo(a.LeadsFrame) : a.BirthOrder.CompareTo(b.BirthOrder));

    private readonly List<Component> _items = [];
    private Component[] _round = [];

    public void Add(Component component) => _items.Insert(~_items.BinarySearch(component, Order), component);

    public void Remove(Component component) => _items.RemoveAt(_items.BinarySearch(component, Order));

    public void Clear() => _items.Clear();

    public void Run()
    {
        int count = _items.Count;
        if (_round.Length < count) _round = new Component[count * 2];
        _items.CopyTo(_round);
        for (int i = 0; i < count; i++)
            if (_round[i].Running) Isolated.Run(_round[i], hook);
        Array.Clear(_round, 0, count);
    }
}
