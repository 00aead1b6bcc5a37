namespace Velmora.Game;

/// <summary>One source of orders: it has at most one in the line, and pauses after each.</summary>
internal abstract class OrderCycle(OrderLine line, Predicate<IOrder> owns)
{
    /// <summary>Something has happened that must be saved.</summary>
    public event Action? Changed;

    public OrderWait Wait { get; } = new();

    /// <summary>Its order in the line, current or waiting.</summary>
    public IOrder? Running => line.Find(owns);

    /// <summary>Seconds of the pause that would begin now.</summary>
    protected abstract float Pause { get; }

    protected OrderLine Line => line;

    public bool Owns(IOrder order) => owns(order);

    /// <summary>Pieces of a kind that its order still waits for.</summary>
    public int Missing(ProductType type) => Running is { } order && order.ProductType == type ? order.Missing() : 0;

    public abstract void Tick();

    /// <summary>Ends what it has, offered or running, and begins the pause.</summary>
    public virtual void Finish()
    {
        if (Running is { } order) line.Remove(order);
        Wait.Start(Pause);
        OnChanged();
    }

    /// <summary>Ends what asks for a kind that is no longer made.</summary>
    public abstract void PhaseOut(ProductType type);

    public void RestoreWait(float remaining) => Wait.Restore(remaining, Pause);

    protected void Accept(IOrder order)
    {
        order.State = OrderState.Accepted;
        line.AddOrderToQueue(order);
        OnChanged();
    }

    protected void OnChanged() => Changed?.Invoke();
}
