/*
 * Builds a yellow card for a finished sale and fills it with the product and the full reward text.
 * Build has to run first, because the other members use the controls it creates. After that,
 * SetOrderValue of OrderPanel shows or hides the card and calls Fill when the order differs from
 * the last one. A click and Claim raise the same Clicked event, so the callback runs the same way
 * for both.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A sale that has all its pieces, and whose reward waits.</summary>
public sealed class CompletedSaleOrderPanel : OrderPanel, ILayout
{
    private OrderedProduct _product = null!;
    private TextLabel _orderRewardText = null!;
    private Button _claimRewardButton = null!;

    /// <summary>For lessons to point at.</summary>
    public UiRect ClaimButtonRect => _claimRewardButton.Rect;

    public void Build(Area area)
    {
        var card = area.AsColumn().FitHeight().CardRow(Tint.Yellow);
        card.Tile("sign/tick", 170, Tint.Green);
        var lines = card.Column(Gap.Small).Fill();
        var top = lines.Row();
        top.Heading("done.SnO", on: Tint.Yellow).Fill();
        _product = OrderedProduct.In(top, TextSize.Heading, Tint.Yellow);
        var reward = lines.Row(Gap.Medium);
        _orderRewardText = reward.Heading(on: Tint.Yellow).Fill();
        _claimRewardButton = reward.Button("claim.SnO").Sized(250).Named("claim");
    }

    public void SetClaimRewardCallback(Action callback) => _claimRewardButton.Clicked.Add(callback);

    /// <summary>As if the player had pressed the button.</summary>
    public void Claim() => _claimRewardButton.Clicked.Raise();

    protected override void Fill(IOrder order)
    {
        _product.Show(order);
        // Reward wraps a delegate around the order, not a finished string, so the phrase keeps a
        // reference to this order.
        _orderRewardText.Say(OrderLooks.Reward(order));
    }
}
