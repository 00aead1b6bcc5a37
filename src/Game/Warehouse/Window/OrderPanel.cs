using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A card for one order. It may be given its order every frame, and is filled anew only for another one or another amount.</summary>
public abstract class OrderPanel : Component
{
    public const float Height = 88;

    protected const float TileSize = 68;

    private (IOrder? Order, int Count) _shown;

    /// <summary>No order hides it.</summary>
    public virtual void SetOrderValue(IOrder? order)
    {
        this.SetActiveOptimize(order is not null);
        var now = (order, order?.ProductCount ?? 0);
        if (order is not null && now != _shown) Fill(order);
        _shown = now;
    }

    /// <summary>One of the rows that stand for accepted orders. All of them are equally high, whatever they hold.</summary>
    internal static Area Row(Area area, Tint tint = Tint.White) =>
        area.AsColumn().Sized(height: Height).Card(tint, small: true).AsRow(Gap.Small, new Padding(Gap.Small, Gap.Small, 0, Gap.Tight)).Fill();

    protected abstract void Fill(IOrder order);
}
