using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The order that is being delivered, and how far it has come.</summary>
/// <param name="beginning">Heads it until the first piece has been delivered.</param>
public abstract class CurrentOrderPanel(string picture, string heading, string? beginning = null) : AcceptedOrderPanel
{
    private TextLabel _orderRewardText = null!;
    private Bar _sliderCurrentLoad = null!;
    private (int Count, int OrderCount) _delivered;
    private Phrase? _ownStatus;

    public override void SetOrderValue(IOrder? order)
    {
        base.SetOrderValue(order);
        if (order is not null) SetDeliveredProductsCount(order.CollectedProduct, order.ProductCount);
    }

    public override void SetStatus(Phrase text)
    {
        _ownStatus = text;
        base.SetStatus(text);
    }

    /// <summary>Why the loaders can do nothing for it; null while they can.</summary>
    public void SetHindrance(string? key) =>
        Status.Say(key ?? _ownStatus ?? (_delivered.Count == 0 && beginning is not null ? beginning : heading));

    protected override void AddNews(Area news)
    {
        var top = news.Row();
        Status = top.Heading(heading, TextSize.Body).Fill();
        _orderRewardText = top.Heading(size: TextSize.Medium).ExplainMoney();
        _sliderCurrentLoad = news.Bar(height: 36);
    }

    protected override string PictureOf(IOrder order) => picture;

    protected override void Fill(IOrder order)
    {
        base.Fill(order);
        _orderRewardText.Text = OrderLooks.ShortReward(order);
    }

    private void SetDeliveredProductsCount(int count, int orderCount)
    {
        if (_delivered == (count, orderCount)) return;
        _delivered = (count, orderCount);
        _sliderCurrentLoad.Show((float)count / orderCount, $"{count * 100 / orderCount}%");
    }
}

/// <summary>The player's sale on its way to the truck, which leaves when it has all.</summary>
public sealed class CurrentSaleOrderPanel() : CurrentOrderPanel(Van, "loading.SnO", "preparing.SnO")
{
    public const string Van = "transport/van.blue";
}

/// <summary>The manager's sale on its way to the truck.</summary>
public sealed class CurrentManagerOrderPanel() : CurrentOrderPanel("menu/managers", "autoorder.SnO");

/// <summary>A delivery on its way to the workshop.</summary>
public sealed class CurrentWorkshopOrderPanel() : CurrentOrderPanel("workshop/hall", "status.order2.workshop.SnO");
