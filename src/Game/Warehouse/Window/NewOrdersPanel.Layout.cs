using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class NewOrdersPanel : ILayout
{
    private const int MostOrders = 5;
    private const float Edge = 22, Gap = 16;

    public void Build(Area area)
    {
        var card = area.Plate("card/white.tall").Inset();
        card.Heading("new.SnO", 42).At(26, 22, 560, 50);
        _timerText = card.Timer("").At(26, 22, from: Corner.TopRight);
        var people = card.Row(44.5f).At(26, 92, height: 164);
        people.Object.Add<ToggleGroup>();
        for (int i = 0; i < MostOrders; i++)
        {
            var button = people.Add<OrderBtn>();
            button.Id = i;
            _ordersButtons.Add(button);
        }
        AddOrder(card.Plate("well/flat").Across(Edge, 286, Edge, 196));
        AddButtons(card.Box("buttons").AsRow(Gap).Across(Edge, 506, Edge, 108));
    }

    private void AddOrder(Area well)
    {
        _orderHeader = well.Heading().At(30, 26, 560, 44);
        var product = well.Row(6).At(24, 82, height: 94);
        _productIcon = product.Icon("product/panel", 94);
        _productCountText = product.Heading(size: 56);
        well.Icon("sign/arrow", 120).At(370, 72);
        var reward = well.Row(10).At(34, 78, height: 96, from: Corner.TopRight);
        reward.Icon("currency/soft", 96);
        _orderRewardText = reward.Heading(size: 64);
        _goodDealIcon = well.Sticker("mod.great.deal.SnO", Tint.Green, 32).At(18, -18, from: Corner.TopRight);
    }

    private void AddButtons(Area buttons)
    {
        _rejectOrderButton = buttons.IconButton("sign/refresh").Sized(112);
        _acceptOrderButton = buttons.Button("accept.SnO", textSize: 46).Fill();
        _acceptOrderX2Button = buttons.Advert("accept2.SnO", textSize: 46, iconSize: 56).Sized(394);
    }
}
