using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lies over a price in park credits, and says where they come from when it is pressed with too few.</summary>
internal sealed class CreditsHint : Component
{
    private ParkSoftMoneyButton _price = null!;
    private Image _cover = null!;

    public static void AddTo(Area prices, ParkSoftMoneyButton price)
    {
        var area = prices.Box("too few credits").Inset();
        TooltipButton.Over(area).Say("few.credits.shop");
        area.Object.Add(new CreditsHint { _price = price, _cover = area.Get<Image>()! });
    }

    protected override void OnFrame() => _cover.TakesHits = !_price.CanPress;
}
