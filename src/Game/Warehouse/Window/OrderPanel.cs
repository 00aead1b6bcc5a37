using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A card for one order. It may be given its order every frame, and is filled anew only for another one.</summary>
public abstract class OrderPanel : Component
{
    private IOrder? _shown;

    /// <summary>No order hides it.</summary>
    public virtual void SetOrderValue(IOrder? order)
    {
        this.SetActiveOptimize(order is not null);
        if (order is not null && order != _shown) Fill(order);
        _shown = order;
    }

    protected abstract void Fill(IOrder order);
}
