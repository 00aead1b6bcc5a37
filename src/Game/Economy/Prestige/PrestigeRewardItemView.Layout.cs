using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class PrestigeRewardItemView : ILayout
{
    private Area _tile = null!;
    private Image _rewardIcon = null!;
    private TextLocalizationComponent _tooltipText = null!;

    public void Build(Area area)
    {
        area.Sized(206).AsColumn(0, new Padding(0, 0, 150, 0)).Object.Add(new SizeFitter { Height = true });
        _tile = area.Plate("tile/white").At(0, 0, 150, 142, Corner.Top);
        _rewardIcon = _tile.Icon("reward/unknown", 142).At(0, 0, from: Corner.Middle);
        var name = area.Heading(size: 28, align: TextAlign.Middle, on: Tint.Yellow);
        name.Wrap = true;
        _tooltipText = name.Object.Add(new TextLocalizationComponent());
    }

    private void AddSticker(string text, Tint tint) => _tile.Sticker(text, tint).At(-12, -14, from: Corner.TopRight);
}
