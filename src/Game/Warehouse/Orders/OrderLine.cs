namespace Velmora.Game;

/// <summary>The accepted orders: the current one, which loaders deliver to, and those that wait behind it.</summary>
internal sealed class OrderLine
{
    private readonly List<IOrder> _orderQueue = [];

    public event Action<IOrder>? BecameCurrent;

    public IOrder? Current { get; private set; }

    /// <summary>Empty while there is no current order.</summary>
    public IReadOnlyList<IOrder> Queue => _orderQueue;

    public void Add(IOrder order)
    {
        _orderQueue.Add(order);
        TryDequeueOrder();
    }

    public void Remove(IOrder order)
    {
        _orderQueue.Remove(order);
        if (Current == order) Current = null;
        TryDequeueOrder();
    }

    /// <summary>The first that fits, current or waiting.</summary>
    public IOrder? Find(Predicate<IOrder> fits) => Current is not null && fits(Current) ? Current : _orderQueue.Find(fits);

    public void ClearQueue() => _orderQueue.Clear();

    private void TryDequeueOrder()
    {
        if (Current is not null || _orderQueue.Count == 0) return;
        Current = _orderQueue.PopAtIndex(0);
        BecameCurrent?.Invoke(Current);
    }
}
