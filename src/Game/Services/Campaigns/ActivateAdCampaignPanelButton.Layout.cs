/*
 * Builds the HUD button of an advert campaign around its tile. On creates the object and Build
 * fills the areas and labels that Show later writes to; with new alone they would stay null. The
 * pieces are placed from the tile's bottom right corner: the advert's button beside the tile, the
 * lootbox tag above it, and the tag with the time and the bar on top.
 */
using Velmora.Engine;

namespace Velmora.Game;

public abstract partial class ActivateAdCampaignPanelButton
{
    private const float ButtonWidth = 200, TagHeight = 44;

    /// <summary>The count of tickets has room between the button and the tags.</summary>
    private const float TagsFrom = 108;

    [SceneData] private RewardAdButton _watchAdButton = null!;
    [SceneData] private Area _running = null!, _lootbox = null!;
    [SceneData] private TextLabel _timerText = null!, _untilResetTime = null!;
    [SceneData] private AdMarks _checkmarks = null!;
    [SceneData] private Bar _bar = null!;

    /// <summary>Puts the advert's button to the left of a tile, and the time that is left above both.</summary>
    public static T On<T>(HudTile tile) where T : ActivateAdCampaignPanelButton, new()
    {
        var made = new T { AttentionSticker = tile.Badge("") };
        made.Build(Area.On(tile.Object, tile.Face.Theme));
        return made;
    }

    private void Build(Area tile)
    {
        float beside = tile.Rect.Size.X + Gap.Tight;

        _lootbox = Tag(tile).At(beside, TagsFrom, null, TagHeight, Corner.BottomRight);
        // Stands in for the width left null above: the tag grows with its content, but not below
        // the width of the button.
        _lootbox.Object.Add(new SizeFitter { Width = true, LeastWidth = ButtonWidth });
        _lootbox.Icon("reward/lootbox", TagHeight);
        _checkmarks = AdMarks.In(_lootbox, 30);
        _checkmarks.SetCount(AdCampaignController.AdsForLootbox);
        // Shares the row with the marks: Show displays the time while the box rests, and the marks
        // otherwise.
        _untilResetTime = _lootbox.Text("tag", default, TextSize.Small);

        // As wide as tile, gap and button together, and 108 + 44 = 152 plus a gap up, which clears
        // the lootbox tag.
        _running = Tag(tile).At(0, TagsFrom + TagHeight + Gap.Tight, beside + ButtonWidth, TagHeight, Corner.BottomRight).Hidden();
        _timerText = _running.Text("tag", default, TextSize.Small, TextAlign.Left);
        _timerText.PictureSize = 1;
        _bar = _running.Bar(height: 22).Fill();

        // Its hint opens over the tags.
        _watchAdButton = tile.RewardAd(default, ButtonSize.Small).At(beside, -4, ButtonWidth, from: Corner.BottomRight).Named("watch");
    }

    private static Area Tag(Area tile) => tile.Plate("hud/tag").AsRow(Gap.Tight, new Padding(Gap.Small, Gap.Small, 0, 0), TextAlign.Middle);
}
