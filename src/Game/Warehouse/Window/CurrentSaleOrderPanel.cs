/*
 * Fills the sale card from an OrderItem whose picture name and reward text are ready made, while
 * progress arrives separately through SetDeliveredProductsCount. Build must have created the
 * controls first.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The order that is being delivered.</summary>
public sealed partial class CurrentSaleOrderPanel : Component
{
    private Image _productTypeIcon = null!;
    private TextLabel _orderRewardText = null!;
    private Bar _sliderCurrentLoad = null!;
    private Button _cancelOrderButton = null!;

    public void SetOrderValue(OrderItem order)
    {
        Object.SetActive(true);
        (_productTypeIcon.Sprite, _orderRewardText.Text) = (Sprites.Get(order.Product), order.Reward);
    }

    /// <summary>
    /// The cast keeps the fraction: 5 of 20 fills 0.25 of the bar and reads "5/20".
    /// </summary>
    public void SetDeliveredProductsCount(int count, int orderCount) => _sliderCurrentLoad.Show((float)count / orderCount, $"{count}/{orderCount}");

    public void SetCancelCallBack(Action cancelCallBack) => _cancelOrderButton.Clicked.Add(cancelCallBack);
}
