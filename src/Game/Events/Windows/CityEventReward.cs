/*
 * Draws one goal as a reward tile with the second reward on a corner badge. On attaches the
 * component to the tile's own object, and Show may be called again for another goal or status.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What one goal pays: a tile, with the second reward on its corner.</summary>
internal sealed class CityEventReward : Component
{
    private RewardTile _tile = null!;
    private Sign _badge = null!;

    public static CityEventReward On(RewardTile tile)
    {
        var badge = tile.Get<Area>()!.Plaque(tint: Tint.Violet, textSize: TextSize.Small).At(-16, -18, from: Corner.TopRight);
        badge.Label.ExplainMoney();
        return tile.Object.Add(new CityEventReward { _tile = tile, _badge = badge });
    }

    public void Show(EventRewards goal, RewardStatus status)
    {
        var reward = Reward.Parse(goal.TypeReward1 ?? "");
        var prize = EventPrizes.Of(reward.Text, goal.ValueReward1);
        // Both Current and the None that the goals window passes for its large tile end up as
        // Next.
        _tile.Show(prize, status switch
        {
            RewardStatus.Completed => PrizeState.Taken,
            RewardStatus.NotCompleted => PrizeState.Plain,
            _ => PrizeState.Next,
        });
        // Comes after _tile.Show, so that this wording is the one that stays.
        if (reward is TimeSkipReward) _tile.Amount.Say(Phrase.Plain("{0}×{1}", goal.ValueReward1, EventPrizes.LengthOf(reward.Text)));
        if (reward is ManagerCardReward) _tile.Amount.Say(Phrase.Plain("{0} {1}", reward.Name, prize.Amount));

        // The tick of a goal that is reached takes the corner.
        bool hasBadge = !EventPrizes.IsNothing(goal.TypeReward2) && status != RewardStatus.Completed;
        // The empty text clears what an earlier Show left on the badge.
        _badge.Text = hasBadge ? Money.Of(Reward.Parse(goal.TypeReward2!).Icon, goal.ValueReward2) : "";
    }
}
