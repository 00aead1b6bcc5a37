/*
 * Shows the order under way as a card with its reward, its product, a progress bar and a cancel
 * button. Build creates the controls before any order is set. SetOrderValue lets the base class
 * handle the card and its fill, then updates the bar itself. The two sealed classes supply only a
 * picture and a heading.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The order that is being delivered, and how far it has come.</summary>
public abstract class CurrentOrderPanel(string picture, string heading) : AcceptedOrderPanel, ILayout
{
    private OrderedProduct _product = null!;
    private TextLabel _orderRewardText = null!;
    private Bar _sliderCurrentLoad = null!;
    private (int Count, int OrderCount) _delivered;

    public void Build(Area area)
    {
        var card = area.AsColumn().FitHeight().CardRow();
        card.Tile(picture, 170, Tint.Blue);
        var lines = card.Column(Gap.Medium).Fill();
        var top = lines.Row();
        top.Heading(heading).Fill();
        _orderRewardText = top.Heading(size: TextSize.Large);
        var delivery = lines.Row(Gap.Medium);
        _product = OrderedProduct.In(delivery, TextSize.Heading);
        _sliderCurrentLoad = delivery.Bar(height: 56).Fill();
        AddCancelButton(delivery);
    }

    public override void SetOrderValue(IOrder? order)
    {
        base.SetOrderValue(order);
        // Progress is updated here and not in Fill, because the collected count can grow while the
        // order stays the same.
        if (order is not null) SetDeliveredProductsCount(order.CollectedProduct, order.ProductCount);
    }

    protected override void Fill(IOrder order)
    {
        base.Fill(order);
        _product.Show(order);
        _orderRewardText.Text = OrderLooks.ShortReward(order);
    }

    private void SetDeliveredProductsCount(int count, int orderCount)
    {
        // The pair starts as (0, 0), so a first order at 0 of 20 still differs and gets drawn.
        if (_delivered == (count, orderCount)) return;
        _delivered = (count, orderCount);
        // The bar takes a fraction and the text a whole percentage rounded down: 7 of 30 gives
        // 0.233 and "23%". The integer division needs an orderCount above zero.
        _sliderCurrentLoad.Show((float)count / orderCount, $"{count * 100 / orderCount}%");
    }
}

/// <summary>A sale on its way to the truck, the player's or the manager's.</summary>
public sealed class CurrentSaleOrderPanel() : CurrentOrderPanel("transport/van.blue", "road.SnO");

/// <summary>A delivery on its way to the workshop.</summary>
public sealed class CurrentWorkshopOrderPanel() : CurrentOrderPanel("workshop/hall", "status.order2.workshop.SnO");
