namespace Velmora.Game;

/// <summary>
/// The accepted orders: the current one, which loaders deliver to, and those that wait behind it. One on which nothing can be done, be it that
/// its loaders sleep or that only the player is still to claim it, steps aside for any other, and comes back as soon as it can.
/// </summary>
internal sealed class OrderLine(Predicate<IOrder> isStuck)
{
    private readonly List<IOrder> _orderQueue = [], _setAside = [];
    private readonly Predicate<IOrder> _canGoOn = order => !isStuck(order);

    public event Action<IOrder>? BecameCurrent;

    public IOrder? Current { get; private set; }

    /// <summary>Empty while there is no current order.</summary>
    public IReadOnlyList<IOrder> Queue => _orderQueue;

    /// <summary>They had their turn, and come before the queue.</summary>
    public IReadOnlyList<IOrder> SetAside => _setAside;

    public void Add(IOrder order)
    {
        (order.IsClaimable() ? _setAside : _orderQueue).Add(order);
        Advance();
    }

    public void Remove(IOrder order)
    {
        _orderQueue.Remove(order);
        _setAside.Remove(order);
        if (Current == order) Current = null;
        Advance();
    }

    /// <summary>The first that fits, wherever it waits.</summary>
    public IOrder? Find(Predicate<IOrder> fits) => Current is not null && fits(Current) ? Current : _setAside.Find(fits) ?? _orderQueue.Find(fits);

    public void ClearQueue() => _orderQueue.Clear();

    /// <summary>Called in every frame, since orders get stuck and loaders wake at any time.</summary>
    public void Advance()
    {
        if (Current is not null && !isStuck(Current)) return;
        var next = _setAside.Find(_canGoOn) ?? _orderQueue.Find(_canGoOn);
        if (Current is null) next ??= _setAside.Count > 0 ? _setAside[0] : _orderQueue.Count > 0 ? _orderQueue[0] : null;
        if (next is null) return;

        if (Current is not null) _setAside.Add(Current);
        _setAside.Remove(next);
        _orderQueue.Remove(next);
        Current = next;
        BecameCurrent?.Invoke(next);
    }
}
