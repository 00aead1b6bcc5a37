namespace Velmora.Game;

/// <summary>Shows the legendary card that crystals buy after an event.</summary>
[Window]
public sealed class EventLegendaryOfferPanel : CityOfferWindow
{
    private HardMoneyButton _purchaseButton = null!;
    private int _price;

    public override bool KeepsMoneyInSight => true;

    protected override float TileWidth => 290;

    /// <param name="purchase">Hears the price that was shown.</param>
    public void Init(Action<int> purchase) => _purchaseButton.onClick.Add(() => purchase(_price));

    public void SetPrice(int price) => _purchaseButton.SetPrice(_price = price);

    protected override void AddPrice(Area body) => _purchaseButton = body.Price<HardMoneyButton>(ButtonSize.Main).Named("buy");
}
