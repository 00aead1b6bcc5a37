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
        var card = area.AsColumn().FitHeight().CardRow();
        card.Tile(picture, 170, Tint.Blue);
        var lines = card.Column(Gap.Medium).Fill();
        var top = lines.Row();
        _heading = top.Heading(heading).Fill();
        _orderRewardText = top.Heading(size: TextSize.Large);
        var delivery = lines.Row(Gap.Medium);
        _product = OrderedProduct.In(delivery, TextSize.Heading);
        _sliderCurrentLoad = delivery.Bar(height: 56).Fill();
        _cancelOrderButton = delivery.IconButton("line/close", size: ButtonSize.Small, iconSize: 41).Named("cancel");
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
