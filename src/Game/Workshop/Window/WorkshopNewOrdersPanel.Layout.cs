/*
 * Builds the card of offers from top to bottom: the heading with the refresh advert, the row of
 * clients, the details of the chosen order and the accept button. It has to run before any offer
 * is shown, because it fills the widgets that SetOrdersList and SetOrderValue write to.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class WorkshopNewOrdersPanel : ILayout
{
    public void Build(Area area)
    {
        var card = area.AsColumn().FitHeight().Plate("card/white.tall").AsColumn(Gap.Large, new Padding(22, 22, 22, 30)).FitHeight();
        var head = card.Row();
        head.Heading("new.SnO", TextSize.Large).Fill();
        _regenOrdersButton = head.RewardAd("refresh.orders.workshop", ButtonSize.Small).Sized(320).Named("other offers");
        _ordersButtons.AddRange(OrderBtn.Row(card, BlueprintOrderGenerator.OrderCount, SetOrderValue));
        AddOrder(card.Plate("well/flat").AsColumn(Gap.Small, new Padding(Gap.Medium)).FitHeight());
        _acceptOrderButton = card.Button(default, textSize: TextSize.Large).Named("accept");
    }

    private void AddOrder(Area well)
    {
        _headline = well.Add<BlueprintHeadline>();
        _requiredMaterials = well.Centred().Add<WorkshopRequiredMaterialsPanel>();
        // The bar and the time limit share this column, so SetOrderValue hides both with one
        // switch for an ordinary order.
        _expressLayout = well.Column(Gap.Tight);
        _timeLeft = _expressLayout.Bar(tint: Tint.Red, height: 52);
        _timeLimitText = _expressLayout.Bad(size: TextSize.Medium, align: TextAlign.Middle);
    }
}
