/*
 * Places the picture, heading, reward, product icon, load bar and cancel button of the sale card
 * at fixed positions, and stores the controls that the other half of the class fills.
 */
namespace Velmora.Game;

public sealed partial class CurrentSaleOrderPanel : ILayout
{
    /// <summary>
    /// Shared by the heading and the delivery row to line them up; the tile ends at 18 + 170 = 188,
    /// which leaves a gap of 24.
    /// </summary>
    private const float Left = 212;

    public void Build(Area area)
    {
        var card = area.Card().Inset();
        card.Tile("transport/truck.blue.full", 170, Tint.Blue).At(18, 18);
        card.Heading("road.SnO", 40).At(Left, 23, 400, 48);
        var reward = card.Row(6).At(24, 20, height: 54, from: Corner.TopRight);
        reward.Icon("currency/soft", 54);
        _orderRewardText = reward.Heading(size: 44);
        var delivery = card.Box("delivery").AsRow(18).Across(Left, 96, 24, 84);
        _productTypeIcon = delivery.Icon("product/panel", 84);
        _sliderCurrentLoad = delivery.Bar(height: 56, textSize: 34).Fill();
        _cancelOrderButton = delivery.IconButton("line/close", size: ButtonSize.Small, iconSize: 41).Sized(88);
    }
}
