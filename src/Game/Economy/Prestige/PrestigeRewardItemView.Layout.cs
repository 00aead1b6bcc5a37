/*
 * Builds the tile, icon and name of a reward, which Show fills in afterwards. WithoutName turns it
 * into the small version and has to be called before Show, which reads _isBuilt to choose the
 * sticker.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class PrestigeRewardItemView : ILayout
{
    public const float SmallSize = 112;

    private Area _tile = null!;
    private Image _rewardIcon = null!;
    private TextLabel _tooltipText = null!;

    public void Build(Area area)
    {
        area.Sized(206).AsColumn(0, new Padding(0, 0, 150, 0)).FitHeight();
        _tile = area.Plate("tile/white").At(0, 0, 150, 142, Corner.Top);
        _rewardIcon = _tile.Icon("reward/unknown", 142).At(0, 0, from: Corner.Middle);
        _tooltipText = area.Heading(size: TextSize.Small, align: TextAlign.Middle, on: Tint.Yellow);
        _tooltipText.Wrap = true;
    }

    /// <summary>Small, for a tier that is built already.</summary>
    public PrestigeRewardItemView WithoutName()
    {
        _isBuilt = true;
        // The padding keeps room for the tile, so it shrinks with it, from 150 to 112; otherwise a
        // gap would remain.
        this.Sized(SmallSize).Get<VerticalGroup>()!.Padding = new Padding(0, 0, (int)SmallSize, 0);
        _tile.Sized(SmallSize, SmallSize);
        _rewardIcon.Sized(SmallSize - Gap.Small, SmallSize - Gap.Small);
        _tooltipText.Hidden();
        return this;
    }

    private void AddSticker(Phrase text, Tint tint) => _tile.Sticker(text, tint).At(-12, -14, from: Corner.TopRight);
}
