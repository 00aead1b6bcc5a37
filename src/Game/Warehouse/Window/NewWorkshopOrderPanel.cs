using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Offers a delivery to the workshop.</summary>
public sealed class NewWorkshopOrderPanel : OrderPanel, ILayout
{
    private OrderedProduct _product = null!;
    private TooltipButton _rule = null!;

    public Button AcceptOrderButton { get; private set; } = null!;

    public void Build(Area area)
    {
        var card = area.AsColumn().FitHeight().CardRow();
        card.Tile("workshop/hall", 126);
        var lines = card.Column(Gap.Tight).Fill();
        lines.Heading("workshop.SnO");
        var asked = lines.Row(Gap.Small);
        _product = OrderedProduct.In(asked, TextSize.Heading);
        _rule = asked.Info("spare.workshop.SnO");
        AcceptOrderButton = card.Button("accept.SnO").Sized(280).Named("deliver");
    }

    public void SetTakeOrderCallBack(Action takeOrderCallBack) => AcceptOrderButton.Clicked.Add(takeOrderCallBack);

    /// <summary>As if the player had pressed the button.</summary>
    public void TakeOrder() => AcceptOrderButton.Clicked.Raise();

    /// <param name="value">It takes what can be spared, so its amount changes while it waits. A building site knows what it lacks.</param>
    public void SetFollowsStock(bool value) => _rule.SetActiveOptimize(value);

    public void SetAcceptOrderButtonActive(bool state) => AcceptOrderButton.Interactable = state;

    protected override void Fill(IOrder order) => _product.Show(order);
}
