/*
 * Shows one step of the week: a tile with its rewards, a tick below it and the points it needs at
 * the bottom. The window places it along the bar, calls Init once and then UpdateState on each
 * redraw.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A reward of the week above the bar, and the points that it needs below. It comes by itself, so there is nothing to click.</summary>
public sealed class DailyTaskWeekRewardItem : Component, ILayout
{
    /// <summary>
    /// The window also sizes its track and places its bar by these, so changing them moves both.
    /// </summary>
    public const float Width = 160, TileHeight = 132, Height = 246;

    private Area _tile = null!, _rewards = null!;
    private Image _completed = null!;
    private TextLabel _weekPointsText = null!;

    public void Build(Area area)
    {
        area.Sized(Width, Height);
        _tile = area.Card(small: true).Across(0, 0, 0, TileHeight);
        _rewards = _tile.Box("rewards").AsColumn(Gap.Tight / 2).Inset(Gap.Tight, 0, Gap.Tight);
        _completed = area.RaisedIcon("sign/tick", 64).At(0, TileHeight + Gap.Tight, from: Corner.Top).Named("claimed");

        var points = area.Centred(Gap.Tight / 2).Across(0, 0, 0, 44, Corner.Bottom);
        points.Icon(DailyRewardLooks.Point, 38);
        _weekPointsText = points.Heading(size: TextSize.Medium, on: Tint.Yellow);
    }

    public void Init((string Icon, Phrase Amount)[] rewards, int weekPoints)
    {
        // Adds new children on each call, so a second Init would append the rewards again.
        foreach (var (icon, amount) in rewards) _rewards.Add<DailyTaskRewardItem>().SetData(amount, icon);
        _weekPointsText.Text = $"{weekPoints}";
    }

    public void UpdateState(RewardState state)
    {
        // A reached reward turns green even before it is claimed; the tick waits for the claim.
        string look = state is RewardState.Claimed or RewardState.CanClaim ? "green" : "white";
        _tile.Get<Image>()!.Sprite = _tile.Theme.Sprite($"card/{look}.small");
        _completed.Object.SetActive(state == RewardState.Claimed);
    }
}
