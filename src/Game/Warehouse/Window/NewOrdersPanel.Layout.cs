/*
 * Builds the offers card from top to bottom: a heading with the VIP sticker, a row of client
 * buttons, the details of the chosen offer and the row of actions. It only creates controls and
 * stores them in fields; the other half of the class decides which of them are visible for each
 * offer.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class NewOrdersPanel : ILayout
{
    /// <summary>
    /// The buttons get the Ids 0 to 2, so a fourth offer in the list would have no button.
    /// </summary>
    private const int MostOrders = 3;

    public void Build(Area area)
    {
        var card = area.AsColumn().FitHeight().Plate("card/white.tall").AsColumn(Gap.Large, new Padding(22, 22, 22, 30)).FitHeight();
        var head = card.Row();
        head.Heading("new.SnO", TextSize.Large).Fill();
        _vipNews = head.Sticker("vip.SnO", Tint.Violet, 32);
        // SetOrderValue is the callback of each button and receives its Id, which doubles as the
        // index into the list of offers.
        _ordersButtons.AddRange(OrderBtn.Row(card, MostOrders, SetOrderValue));
        AddOrder(card.Plate("well/flat").AsColumn(Gap.Tight, new Padding(Gap.Large)).FitHeight());
        AddButtons(card.Row().Sized(height: 108));
    }

    private void AddOrder(Area well)
    {
        _orderHeader = well.Heading();
        var trade = well.Row().Sized(height: 104);
        _product = OrderedProduct.In(trade, TextSize.Headline);
        trade.Spacer();
        trade.Icon("sign/arrow", 110);
        trade.Spacer();
        _orderRewardText = trade.Heading(size: TextSize.Headline).ExplainMoney();
        _orderRewardText.PictureSize = 1.4f;
        // The row itself is kept so that ShowNotes can hide it whole when none of its three notes
        // applies.
        _notes = well.Row(align: TextAlign.Right);
        _vipClubText = _notes.Good("club.SnO", TextSize.Body);
        _materialOrderText = _notes.Heading(size: TextSize.Body);
        _workshopCapTooltipButton = _notes.Info("full.materials.SnO");
        _goodDealIcon = well.Sticker("mod.great.deal.SnO", Tint.Green, 32).At(18, -18, from: Corner.TopRight);
        _materialIcon = well.Sticker("mod.buildMatOrder.SnO", Tint.Blue, 32).At(18, -18, from: Corner.TopRight);
    }

    private void AddButtons(Area buttons)
    {
        _rejectOrderButton = buttons.IconButton("sign/refresh").Sized(112).Named("other offers");
        // This button, the VIP button and the cancelled text all stretch to fill the row.
        // ShowButtons makes just one of the three visible at a time, so they do not compete for
        // the space.
        _acceptOrderButton = buttons.Button("accept.SnO", textSize: TextSize.Large).Fill().Named("accept");
        _acceptOrderX2Button = buttons.RewardAd("accept2.SnO", textSize: TextSize.Large).Sized(410).Named("accept double");
        _acceptVipOrderButton = buttons.RewardAd("accept.SnO", textSize: TextSize.Large).Fill().Named("accept vip");
        _orderCancelledText = buttons.Bad("cancelled.SnO", TextSize.Large, TextAlign.Middle).Fill();
    }
}
