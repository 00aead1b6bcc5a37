/*
 * Shows rewards in a row that takes the size of its contents. Items are kept between calls and
 * made only when a longer list comes.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Side by side, what a rank pays.</summary>
public sealed class LeaderboardRewardsLayout : Component, ILayout
{
    private readonly List<LeaderboardRewardsLayoutItem> _items = [];

    public void Build(Area area)
    {
        area.AsRow(12);
        area.Object.Add(new SizeFitter { Width = true, Height = true });
    }

    public void Show(LeaderboardReward[] rewards)
    {
        // Empty rewards drop out before the count: three with one empty need two items.
        LeaderboardReward[] shown = [.. rewards.Where(static reward => !reward.IsEmpty)];
        while (_items.Count < shown.Length) _items.Add(Get<Area>()!.Add<LeaderboardRewardsLayoutItem>());
        _items.ShowEach(shown, static (item, reward) => item.SetValues(EventPrizes.Of(reward.Reward, reward.Amount)));
    }
}
