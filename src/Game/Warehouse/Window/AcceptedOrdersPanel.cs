using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// The accepted orders. Each source of orders has a row that stays where it is, whichever of them has its turn, so that no button comes to
/// lie where that of another order was.
/// </summary>
public sealed class AcceptedOrdersPanel : Component, ILayout
{
    private EmptyCurrentOrderPanel _emptyCurrentOrder = null!;
    private EmptyQueueOrderPanel _emptyQueueOrder = null!;

    /// <summary>Takes the rows of the manager and of the workshop while these have no order.</summary>
    private Area _vacancy = null!;
    private bool _hasManagerSales = true, _hasDeliveries = true;

    public CompletedSaleOrderPanel CompletedSale { get; private set; } = null!;

    public AcceptedOrderRow Sale { get; private set; } = null!;

    public AcceptedOrderRow ManagerSale { get; private set; } = null!;

    public AcceptedOrderRow Delivery { get; private set; } = null!;

    /// <summary>Stands in the workshop's row while the player has yet to accept its order.</summary>
    public OfferedDeliveryPanel OfferedDelivery { get; private set; } = null!;

    public void Build(Area area)
    {
        area.AsColumn(Gap.Tight).Sized(height: Height);
        _emptyCurrentOrder = area.Add<EmptyCurrentOrderPanel>();
        CompletedSale = area.Add<CompletedSaleOrderPanel>().Hidden();
        Sale = AcceptedOrderRow.In<CurrentSaleOrderPanel>(area);
        ManagerSale = AcceptedOrderRow.In<CurrentManagerOrderPanel>(area);
        _vacancy = area.Box("vacancy").Fill();
        _emptyQueueOrder = _vacancy.Add<EmptyQueueOrderPanel>().Inset();
        Delivery = AcceptedOrderRow.In<CurrentWorkshopOrderPanel>(area);
        OfferedDelivery = area.Add<OfferedDeliveryPanel>().Hidden();
    }

    /// <summary>Whoever gives no orders yet has no row. Said before the player sees the window.</summary>
    public void SetSources(bool hasManagerSales, bool hasDeliveries)
    {
        if ((_hasManagerSales, _hasDeliveries) == (hasManagerSales, hasDeliveries)) return;
        (_hasManagerSales, _hasDeliveries) = (hasManagerSales, hasDeliveries);
        this.Sized(height: Height);
    }

    /// <param name="current">The one that is being delivered.</param>
    public void Show(IOrder? sale, IOrder? managerSale, IOrder? delivery, IOrder? current)
    {
        var completed = sale is not null && sale.IsClaimable() ? sale : null;
        _emptyCurrentOrder.SetActiveOptimize(sale is null);
        CompletedSale.SetOrderValue(completed);
        Sale.Show(completed is null ? sale : null, current);
        ManagerSale.Show(managerSale, current);
        Delivery.Show(delivery, current);
        FillRows();
    }

    /// <summary>The workshop asks for something that the player has yet to accept.</summary>
    public void ShowOffer(IOrder? delivery)
    {
        OfferedDelivery.SetOrderValue(delivery);
        FillRows();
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

    private float Height => Rows * OrderPanel.Height + (Rows - 1) * Gap.Tight;

    private int Rows => 1 + (_hasManagerSales ? 1 : 0) + (_hasDeliveries ? 1 : 0);

    /// <summary>No row is left bare.</summary>
    private void FillRows()
    {
        bool hasDelivery = Delivery.HasOrder || OfferedDelivery.Object.ActiveSelf;
        SetSources(_hasManagerSales || ManagerSale.HasOrder, _hasDeliveries || hasDelivery);
        var (lacksSale, lacksDelivery) = (_hasManagerSales && !ManagerSale.HasOrder, _hasDeliveries && !hasDelivery);
        _vacancy.SetActiveOptimize(lacksSale || lacksDelivery);
        _emptyQueueOrder.SetSources(lacksSale, lacksDelivery);
    }
}
