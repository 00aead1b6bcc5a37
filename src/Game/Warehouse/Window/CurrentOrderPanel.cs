using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The order that is being delivered, and how far it has come.</summary>
public abstract class CurrentOrderPanel(string picture, string heading) : OrderPanel, ILayout
{
    private OrderedProduct _product = null!;
    private TextLabel _heading = null!, _orderRewardText = null!;
    private Bar _sliderCurrentLoad = null!;
    private Button _cancelOrderButton = null!;
    private (int Count, int OrderCount) _delivered;

    public void Build(Area area)
    {
        var card = Row(area);
        card.Tile(picture, TileSize, Tint.Blue);
        _product = OrderedProduct.In(card, TextSize.Medium);
        var lines = card.Column(0).Fill();
        var top = lines.Row();
        _heading = top.Heading(heading, TextSize.Body).Fill();
        _orderRewardText = top.Heading(size: TextSize.Medium);
        _sliderCurrentLoad = lines.Bar(height: 36);
        _cancelOrderButton = card.IconButton("line/close", size: ButtonSize.Small, iconSize: 41).Named("cancel");
    }

    public override void SetOrderValue(IOrder? order)
    {
        base.SetOrderValue(order);
        if (order is not null) SetDeliveredProductsCount(order.CollectedProduct, order.ProductCount);
    }

    public void SetCancelCallBack(Action cancelCallBack) => _cancelOrderButton.Clicked.Add(cancelCallBack);

    public void SetCancelOrderButtonActive(bool state) => _cancelOrderButton.Interactable = state;

    protected override void Fill(IOrder order)
    {
        _heading.Say(order.Type == OrderType.ManagerSale ? "autoorder.SnO" : heading);
        _product.Show(order);
        _orderRewardText.Text = OrderLooks.ShortReward(order);
    }

    private void SetDeliveredProductsCount(int count, int orderCount)
    {
        if (_delivered == (count, orderCount)) return;
        _delivered = (count, orderCount);
        _sliderCurrentLoad.Show((float)count / orderCount, $"{count * 100 / orderCount}%");
    }
}

/// <summary>A sale on its way to the truck, the player's or the manager's.</summary>
public sealed class CurrentSaleOrderPanel() : CurrentOrderPanel("transport/van.blue", "road.SnO");

/// <summary>A delivery on its way to the workshop.</summary>
public sealed class CurrentWorkshopOrderPanel() : CurrentOrderPanel("workshop/hall", "status.order2.workshop.SnO");
