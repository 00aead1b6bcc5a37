namespace Velmora.Game;

/// <summary>The accepted orders: the current one, which loaders deliver to, and those that wait behind it.</summary>
internal sealed class OrderLine
{
    private readonly List<IOrder> _orderQueue = [];

    public event Action<IOrder>? BecameCurrent;

    public IOrder? Current { get; private set; }

    /// <summary>Empty while there is no current order.</summary>
    public IReadOnlyList<IOrder> Queue => _orderQueue;

    /// <summary>Has all its pieces, and waits beside the line for the player to claim it. Without another order it is the current one.</summary>
    public IOrder? SetAside { get; private set; }

    public void Add(IOrder order)
    {
        if (order.IsClaimable()) SetAside = order;
        else _orderQueue.Add(order);
        Advance();
    }

    public void Remove(IOrder order)
    {
        _orderQueue.Remove(order);
        if (Current == order) Current = null;
        if (SetAside == order) SetAside = null;
        Advance();
    }

    /// <summary>The first that fits, wherever it waits.</summary>
    public IOrder? Find(Predicate<IOrder> fits)
    {
        if (Current is not null && fits(Current)) return Current;
        return SetAside is not null && fits(SetAside) ? SetAside : _orderQueue.Find(fits);
    }

    public void ClearQueue() => _orderQueue.Clear();

    /// <summary>An order that only waits to be claimed keeps no other waiting.</summary>
    public void Advance()
    {
        if (Current is { } order && !order.IsClaimable()) return;
        if (_orderQueue.Count > 0)
        {
            SetAside ??= Current;
            Current = _orderQueue.PopAtIndex(0);
            BecameCurrent?.Invoke(Current);
        }
        else if (Current is null)
        {
            (Current, SetAside) = (SetAside, null);
        }
    }
}
