namespace Velmora.Game;

/// <summary>
/// The accepted orders: the current one, which loaders deliver to, and those that wait behind it, first come, first served. One for which nothing
/// can be done at the moment steps aside.
/// </summary>
internal sealed class OrderLine(Predicate<IOrder> isStuck)
{
    private readonly List<IOrder> _orderQueue = [];
    private readonly Predicate<IOrder> _canGoOn = order => !isStuck(order);

    public IOrder? Current { get; private set; }

    /// <summary>Empty while there is no current order.</summary>
    public IReadOnlyList<IOrder> Queue => _orderQueue;

    /// <summary>Has all its pieces, and waits beside the line for its claim. Without another order it is the current one.</summary>
    public IOrder? SetAside { get; private set; }

    public void AddOrderToQueue(IOrder order)
    {
        if (order.IsClaimable()) SetAside = order;
        else _orderQueue.Add(order);
        TryDequeueOrder();
    }

    public void Remove(IOrder order)
    {
        _orderQueue.Remove(order);
        if (Current == order) Current = null;
        if (SetAside == order) SetAside = null;
        TryDequeueOrder();
    }

    /// <summary>The first that fits, wherever it waits.</summary>
    public IOrder? Find(Predicate<IOrder> fits)
    {
        if (Current is not null && fits(Current)) return Current;
        return SetAside is not null && fits(SetAside) ? SetAside : _orderQueue.Find(fits);
    }

    public void ClearQueue() => _orderQueue.Clear();

    /// <summary>Called in every frame, since loaders fall asleep and wake at any time.</summary>
    public void TryDequeueOrder()
    {
        if (Current is not null && !isStuck(Current)) return;
        var next = _orderQueue.Find(_canGoOn);
        if (Current is null) next ??= _orderQueue.Count > 0 ? _orderQueue[0] : SetAside;
        if (next is null) return;
        if (!_orderQueue.Remove(next)) SetAside = null;
        if (Current is not null && Current.IsClaimable()) SetAside = Current;
        else if (Current is not null) _orderQueue.Insert(0, Current);
        Current = next;
    }
}
