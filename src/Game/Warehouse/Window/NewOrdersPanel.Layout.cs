using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class NewOrdersPanel : ILayout
{
    private const int MostOrders = 3;

    public void Build(Area area)
    {
        var card = area.AsColumn().Plate("card/white.tall").AsColumn(Gap.Medium, new Padding(22, 22, 22, 30)).Fill();
        var head = card.Row();
        head.Heading("choose.SnO", TextSize.Large).Fill();
        _vipNews = head.Sticker("vip.SnO", Tint.Violet, 32);
        _ordersButtons.AddRange(OrderBtn.Row(card, MostOrders, SetOrderValue, foot: 32));
        AddOrder(card.Plate("well/flat").AsColumn(Gap.Tight, new Padding(Gap.Large)).Fill());
        AddButtons(card.Row().Sized(height: 108));
    }

    private void AddOrder(Area well)
    {
        _orderHeader = well.Heading();
        var trade = well.Row().Sized(height: 92);
        _product = OrderedProduct.In(trade, TextSize.Headline);
        trade.Spacer();
        trade.Icon("sign/arrow", 110);
        trade.Spacer();
        _orderRewardText = trade.Heading(size: TextSize.Headline).ExplainMoney();
        _orderRewardText.PictureSize = 1.4f;
        var notes = well.Row();
        var worth = notes.Row(Gap.Tight).Fill();
        _worthText = worth.Description();
        _extraText = worth.Good();
        _clogText = notes.Good("clog.order.SnO", TextSize.Body).Hidden();
        _vipClubText = notes.Good("club.SnO", TextSize.Body);
        _payNote = notes.Heading(size: TextSize.Body);
        _workshopCapTooltipButton = notes.Info("full.materials.SnO");
        _goodDealIcon = well.Sticker("mod.great.deal.SnO", Tint.Green, 32).At(18, -18, from: Corner.TopRight);
        _materialIcon = well.Sticker("mod.buildMatOrder.SnO", Tint.Blue, 32).At(18, -18, from: Corner.TopRight);
    }

    private void AddButtons(Area buttons)
    {
        _rejectOrderButton = buttons.IconButton("sign/refresh").Sized(112).Named("other offers");
        _doubts = new(TooltipButton.Hint(Area.On(_rejectOrderButton.Object, Theme.Factory), "away.SnO"));
        _acceptOrderButton = buttons.Button("accept.SnO", textSize: TextSize.Large).Fill().Named("accept");
        _acceptOrderX2Button = buttons.RewardAd("accept2.SnO", textSize: TextSize.Large).Sized(410).Named("accept double");
        _acceptVipOrderButton = buttons.RewardAd("accept.SnO", textSize: TextSize.Large).Fill().Named("accept vip");
        _orderCancelledText = buttons.Bad("cancelled.SnO", TextSize.Large, TextAlign.Middle).Fill();
    }
}
