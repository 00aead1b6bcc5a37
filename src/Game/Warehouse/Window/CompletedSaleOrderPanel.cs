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
        var card = Row(area, Tint.Yellow);
        card.Tile("sign/tick", TileSize, Tint.Green);
        _product = OrderedProduct.In(card, TextSize.Medium, Tint.Yellow);
        var lines = card.Column(0).Fill();
        lines.Heading("done.SnO", TextSize.Body, on: Tint.Yellow);
        _orderRewardText = lines.Heading(size: TextSize.Medium, on: Tint.Yellow).ExplainMoney();
        _claimRewardButton = card.Button("claim.SnO", size: ButtonSize.Small).Sized(250).Named("claim");
    }

    public void SetClaimRewardCallback(Action callback) => _claimRewardButton.Clicked.Add(callback);

    /// <summary>As if the player had pressed the button.</summary>
    public void Claim() => _claimRewardButton.Clicked.Raise();

    protected override void Fill(IOrder order)
    {
        _product.Show(order);
        _orderRewardText.Say(OrderLooks.Reward(order));
    }
}
