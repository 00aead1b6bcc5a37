/*
 * Shows a waiting order with its client, product, reward and a cancel button. Build creates the
 * controls; Fill then replaces the placeholder picture and texts with those of the order.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>An order that waits for its turn.</summary>
public sealed class QueueOrderPanel : AcceptedOrderPanel, ILayout
{
    private Image _customerIcon = null!;
    private OrderedProduct _product = null!;
    private TextLabel _orderRewardText = null!;

    public void Build(Area area)
    {
        var card = area.AsColumn().FitHeight().CardRow();
        _customerIcon = card.Tile("client/grandpa", 112).Object.Children[0].Get<Image>()!;
        var lines = card.Column(Gap.Tight).Fill();
        lines.Description("queue.SnO");
        _orderRewardText = lines.Heading(size: TextSize.Medium);
        _product = OrderedProduct.In(card, TextSize.Heading);
        AddCancelButton(card);
    }

    public void SetRejectCallback(Action action) => SetCancelCallBack(action);

    protected override void Fill(IOrder order)
    {
        base.Fill(order);
        // No place is passed, so ClientOf uses 0 and a regular sale shows "client/grandpa"
        // wherever it stood among the offers.
        _customerIcon.Sprite = Sprites.Get(OrderLooks.ClientOf(order));
        _product.Show(order);
        // A workshop order shows its queue status here in place of a reward.
        _orderRewardText.Say(order.Type == OrderType.Workshop ? "status.order1.workshop.SnO" : OrderLooks.Reward(order));
    }
}
