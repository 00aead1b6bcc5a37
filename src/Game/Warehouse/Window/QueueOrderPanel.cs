using Velmora.Engine;

namespace Velmora.Game;

/// <summary>An order that waits for its turn.</summary>
public sealed class QueueOrderPanel : AcceptedOrderPanel
{
    private TextLabel _orderRewardText = null!;

    protected override void AddNews(Area news)
    {
        Status = news.Description("queue.SnO", TextSize.Small);
        _orderRewardText = news.Heading(size: TextSize.Medium).ExplainMoney();
    }

    /// <summary>The face of an ordinary customer belongs to his place among the offers.</summary>
    protected override string PictureOf(IOrder order) => order is SalesOrder ? CurrentSaleOrderPanel.Van : OrderLooks.ClientOf(order);

    protected override void Fill(IOrder order)
    {
        base.Fill(order);
        _orderRewardText.Say(order.Type == OrderType.Workshop ? "status.order1.workshop.SnO" : OrderLooks.Reward(order));
    }
}
