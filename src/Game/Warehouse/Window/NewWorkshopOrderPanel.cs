/*
 * Offers a workshop delivery on a card with its product and an accept button. Build creates the
 * controls, SetOrderValue of OrderPanel shows or hides the card, and a click or TakeOrder raises
 * the event that the accept callback listens to.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Offers a delivery to the workshop.</summary>
public sealed class NewWorkshopOrderPanel : OrderPanel, ILayout
{
    private OrderedProduct _product = null!;

    public Button AcceptOrderButton { get; private set; } = null!;

    public void Build(Area area)
    {
        var card = area.AsColumn().FitHeight().CardRow();
        card.Tile("workshop/hall", 126);
        var lines = card.Column(Gap.Tight).Fill();
        lines.Heading("workshop.SnO");
        _product = OrderedProduct.In(lines, TextSize.Heading);
        AcceptOrderButton = card.Button("accept.SnO").Sized(280).Named("deliver");
    }

    public void SetTakeOrderCallBack(Action takeOrderCallBack) => AcceptOrderButton.Clicked.Add(takeOrderCallBack);

    /// <summary>As if the player had pressed the button.</summary>
    public void TakeOrder() => AcceptOrderButton.Clicked.Raise();

    public void SetAcceptOrderButtonActive(bool state) => AcceptOrderButton.Interactable = state;

    /// <summary>
    /// Runs only when the order differs from the last one, so a changed count on the same order is
    /// not redrawn.
    /// </summary>
    protected override void Fill(IOrder order) => _product.Show(order);
}
