using Velmora.Engine;

namespace Velmora.Game;

/// <summary>An order that waits for its turn.</summary>
public sealed class QueueOrderPanel : OrderPanel, ILayout
{
    private Image _customerIcon = null!;
    private OrderedProduct _product = null!;
    private TextLabel _orderRewardText = null!;
    private Button _cancelOrderButton = null!;

    public void Build(Area area)
    {
        var card = Row(area);
        _customerIcon = card.Tile("client/grandpa", TileSize).Object.Children[0].Get<Image>()!;
        _product = OrderedProduct.In(card, TextSize.Medium);
        var lines = card.Column(0).Fill();
        lines.Description("queue.SnO", TextSize.Small);
        _orderRewardText = lines.Heading(size: TextSize.Medium);
        _cancelOrderButton = card.IconButton("line/close", size: ButtonSize.Small, iconSize: 41).Named("reject");
    }

    public void SetRejectCallback(Action action) => _cancelOrderButton.Clicked.Add(action);

    protected override void Fill(IOrder order)
    {
        _customerIcon.Sprite = Sprites.Get(OrderLooks.ClientOf(order));
        _product.Show(order);
        _orderRewardText.Say(order.Type == OrderType.Workshop ? "status.order1.workshop.SnO" : OrderLooks.Reward(order));
    }
}
