/*
 * Places the banner's widgets and rebuilds its row of rewards. Build has to come first, as Show,
 * SetOfferId and SetEndTime work on the fields it fills. Show calls ShowRewards on each new look,
 * so a banner can be reused.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class OfferBanner : ILayout
{
    /// <summary>
    /// TextLeft clears the pictures: the right prop starts at 204 and is 116 wide, so it ends at
    /// 320, 24 short of the text.
    /// </summary>
    private const float Height = 352, TextLeft = 344, PriceWidth = 214, PriceHeight = 108;

    private Area _banner = null!, _rewards = null!;
    private Image _hero = null!, _leftProp = null!, _rightProp = null!;
    private TextLabel _title = null!, _description = null!;
    private Sign _timer = null!, _deal = null!;
    private Button _bgButton = null!, _moreButton = null!;

    public void Build(Area area)
    {
        _banner = area.Sized(height: Height).Banner(Tint.Violet).Inset().Named("banner");
        _bgButton = _banner.AsButton();
        _hero = _banner.RaisedIcon("reward/lootbox", 250).At(34, 30);
        _rightProp = _banner.RaisedIcon("currency/hard", 116).At(204, 186);
        _leftProp = _banner.RaisedIcon("currency/soft", 104).At(20, 200);
        _title = _banner.Text("button/violet.large", default, 48, TextAlign.Left).Across(TextLeft, 30, Gap.Large, 62);
        _description = _banner.Text("button/violet.small", default, TextSize.Medium, TextAlign.Left).Across(TextLeft, 96, Gap.Large, 112);
        _description.Wrap = true;
        // Shares the description's place, so a look should fill only one of them.
        _rewards = _banner.Row(Gap.Small).At(TextLeft, 98);
        _timer = _banner.Timer("", Tint.Violet).At(TextLeft, 34, from: Corner.BottomLeft);
        BuyButton = _banner.Price<RealMoneyButton>(textSize: 50).At(22, 28, PriceWidth, PriceHeight, Corner.BottomRight).Named("buy").Hidden();
        // Lies exactly where the price does; SetOfferId and SetBgButtonCallback keep the two from
        // showing together.
        _moreButton = _banner.Button("more.shop", Tint.Yellow).At(22, 28, PriceWidth, PriceHeight, Corner.BottomRight).Named("more").Hidden();
        _deal = _banner.Sticker("", textSize: 36).At(-8, -19, from: Corner.TopRight).Turned(4);
    }

    private void ShowRewards(IReadOnlyList<Prize> prizes, Tint tint)
    {
        // Loops over a copy, because destroying chips can change the child list.
        foreach (var old in _rewards.Object.Children.ToArray())
        {
            old.SetActive(false);
            old.Destroy();
        }
        foreach (var prize in prizes) _rewards.PrizeChip(prize, tint);
    }
}
