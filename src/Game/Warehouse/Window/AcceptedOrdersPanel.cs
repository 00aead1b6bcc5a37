using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// The accepted orders. Each source of orders has a row that stays where it is, whichever of them has its turn, so that no button comes to
/// lie where that of another order was.
/// </summary>
public sealed class AcceptedOrdersPanel : Component, ILayout
{
    private const int MostRows = 3;

    private EmptyCurrentOrderPanel _emptyCurrentOrder = null!;
    private EmptyQueueOrderPanel _emptyQueueOrder = null!;

    /// <summary>Takes the rows of the manager and of the workshop while these have no order.</summary>
    private Area _vacancy = null!;
    private bool _hasQueue = true, _hasDeliveries = true;

    public CompletedSaleOrderPanel CompletedSale { get; private set; } = null!;

    public AcceptedOrderRow Sale { get; private set; } = null!;

    public AcceptedOrderRow ManagerSale { get; private set; } = null!;

    public AcceptedOrderRow Delivery { get; private set; } = null!;

    public void Build(Area area)
    {
        area.AsColumn(Gap.Tight).Sized(height: HeightOf(MostRows));
        _emptyCurrentOrder = area.Add<EmptyCurrentOrderPanel>();
        CompletedSale = area.Add<CompletedSaleOrderPanel>().Hidden();
        Sale = AcceptedOrderRow.In<CurrentSaleOrderPanel>(area);
        ManagerSale = AcceptedOrderRow.In<CurrentManagerOrderPanel>(area);
        _vacancy = area.Box("vacancy").Fill();
        _emptyQueueOrder = _vacancy.Add<EmptyQueueOrderPanel>().Inset();
        Delivery = AcceptedOrderRow.In<CurrentWorkshopOrderPanel>(area);
    }

    /// <summary>As long as nobody but the player sells, no order ever waits, and there is but one row. Said before he sees the window.</summary>
    public void SetQueue(bool hasManagerSales, bool hasDeliveries)
    {
        SetQueue(hasManagerSales || hasDeliveries);
        _hasDeliveries = hasDeliveries;
    }

    /// <param name="current">The one that is being delivered.</param>
    public void Show(IOrder? sale, IOrder? managerSale, IOrder? delivery, IOrder? current)
    {
        if (managerSale is not null || delivery is not null) SetQueue(true);
        var completed = sale is not null && sale.IsClaimable() ? sale : null;
        _emptyCurrentOrder.SetActiveOptimize(sale is null);
        CompletedSale.SetOrderValue(completed);
        Sale.Show(completed is null ? sale : null, current);
        ManagerSale.Show(managerSale, current);
        Delivery.Show(delivery, current);
        _vacancy.SetActiveOptimize(_hasQueue && (managerSale is null || delivery is null));
        _emptyQueueOrder.SetActiveOptimize(!Sale.IsQueued && !ManagerSale.IsQueued && !Delivery.IsQueued);
        _emptyQueueOrder.SetSources(managerSale is null, _hasDeliveries && delivery is null);
    }

    public void SetWakeCallbacks(Action orderLoaders, Action workshopLoaders)
    {
        Sale.SetWakeCallback(orderLoaders);
        ManagerSale.SetWakeCallback(orderLoaders);
        Delivery.SetWakeCallback(workshopLoaders);
    }

    /// <summary>The loaders of an order under way sleep, and a click can wake them.</summary>
    public void SetAsleep(bool orderLoaders, bool workshopLoaders)
    {
        Sale.SetAsleep(orderLoaders);
        ManagerSale.SetAsleep(orderLoaders);
        Delivery.SetAsleep(workshopLoaders);
    }

    private static float HeightOf(int rows) => rows * OrderPanel.Height + (rows - 1) * Gap.Tight;

    private void SetQueue(bool value)
    {
        if (_hasQueue == value) return;
        _hasQueue = value;
        this.Sized(height: HeightOf(value ? MostRows : 1));
    }
}
