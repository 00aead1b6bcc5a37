using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class PrestigeRewardItemView : ILayout
{
    private Image _rewardIcon = null!;
    private TextLocalizationComponent _tooltipText = null!;

    public void Build(Area area)
    {
        area.Sized(174.7f, 184);
        var tile = area.Plate("tile/white").At(0, 0, 150, 142, Corner.Top);
        _rewardIcon = tile.Icon("reward/unknown", 142).At(0, 0, from: Corner.Middle);
        var name = area.Heading(size: 28, align: TextAlign.Middle, on: Tint.Yellow).Across(0, 148, 0, 62);
        (name.Wrap, name.Height) = (true, TextHeight.Top);
        _tooltipText = name.Object.Add(new TextLocalizationComponent());
    }

    private void AddSticker(string text, Tint tint) => Get<Area>()!.Sticker(text, tint).At(0, -14, from: Corner.TopRight);
}
