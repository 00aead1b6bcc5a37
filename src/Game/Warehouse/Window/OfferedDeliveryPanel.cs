using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tells at the top of the window of an order by the workshop that waits for an answer below, and leads there.</summary>
public sealed class OfferedDeliveryPanel : OrderPanel, ILayout
{
    private OrderedProduct _product = null!;
    private Button _lead = null!;

    public void Build(Area area)
    {
        var card = Row(area, Tint.Yellow);
        // Where an accepted delivery has its buttons there are none.
        _lead = card.IconButton("line/down", size: ButtonSize.Small, iconSize: 41).Named("to delivery");
        card.Tile("workshop/hall", TileSize, Tint.Blue);
        _product = OrderedProduct.In(card, TextSize.Medium, Tint.Yellow);
        var lines = card.Column(0).Fill();
        lines.Heading("workshop.SnO", TextSize.Body, on: Tint.Yellow);
        lines.Description("offered.workshop.SnO", TextSize.Small, on: Tint.Yellow);
    }

    public void SetLeadCallback(Action lead) => _lead.Clicked.Add(lead);

    protected override void Fill(IOrder order) => _product.Show(order);
}
