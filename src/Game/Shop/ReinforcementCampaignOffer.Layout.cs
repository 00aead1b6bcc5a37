using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class ReinforcementCampaignOffer : ILayout
{
    private const float TextLeft = 344;

    private Area _rewards = null!;

    public void Build(Area area)
    {
        var banner = area.Banner(Tint.Violet).Inset();
        banner.Icon("reward/lootbox", 250).At(26, 22);
        banner.RaisedIcon("currency/hard", 116).At(204, 176);
        banner.RaisedIcon("currency/soft", 104).At(20, 196);
        _nameText = banner.Text("button/violet.large", "", 48, TextAlign.Left).Across(TextLeft, 28, 200, 62);
        _rewards = banner.Row(14).At(TextLeft, 112);
        _timerText = banner.Timer("", Tint.Violet).At(TextLeft, 34, from: Corner.BottomLeft);
        _buyButton = banner.Button("", textSize: 50).At(22, 30, 214, 116, Corner.BottomRight);
        _sticker = banner.Sticker("", textSize: 36).At(-8, -19, from: Corner.TopRight).Turned(4);
    }

    private void AddReward(string icon, string amount)
    {
        var reward = _rewards.Chip(Tint.Violet);
        reward.Icon(icon, 66).At(0, 8, from: Corner.Top);
        reward.Text("amount", amount, 32).Across(6, 8, 6, 38, Corner.Bottom);
    }
}
