using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A card at the head of the leaderboard: what the player would win, or what he could win next.</summary>
public sealed class RankPrize : Component, ILayout
{
    private Area _card = null!;
    private TextLabel _caption = null!;
    private LeaderboardRewardsLayout _rewards = null!;

    public void Build(Area area)
    {
        _card = area.AsColumn().CardColumn(gap: Gap.Tight);
        _caption = _card.Heading(size: TextSize.Body, align: TextAlign.Middle);
        _rewards = _card.Centred().Add<LeaderboardRewardsLayout>();
    }

    public void Show(Phrase caption, LeaderboardReward[] prize, Tint tint = Tint.White)
    {
        _card.Recolour(tint);
        _caption.Say(caption);
        _rewards.Show(prize);
    }
}
