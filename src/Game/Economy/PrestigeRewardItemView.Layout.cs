/*
 * Builds the tile with its icon and a wrapping name below, and keeps both in fields for Show to
 * fill. The sticker hangs on the whole item's corner, not on the tile's.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class PrestigeRewardItemView : ILayout
{
    public void Build(Area area)
    {
        area.Sized(174.7f, 184);
        var tile = area.Plate("tile/white").At(0, 0, 150, 142, Corner.Top);
        _rewardIcon = tile.Icon("reward/unknown", 142).At(0, 0, from: Corner.Middle);
        _tooltipText = area.Heading(size: 28, align: TextAlign.Middle, on: Tint.Yellow).Across(0, 148, 0, 62);
        (_tooltipText.Wrap, _tooltipText.Height) = (true, TextHeight.Top);
    }

    private void AddSticker(string text, Tint tint) => Get<Area>()!.Sticker(text, tint).At(0, -14, from: Corner.TopRight);
}
