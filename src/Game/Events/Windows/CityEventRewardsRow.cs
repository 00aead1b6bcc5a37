/*
 * Lays out one rung of the goals ladder: tiles above, numbered discs on a rail below. Build makes
 * the rail, AddReward then fills the places from left to right, and Show passes the state of a
 * GoalLadder to each place and to the rail. CityEventsRewardsWindow cuts the goals into chunks of
 * Length, which keeps a row within its width.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Up to four goals side by side, over a rail that fills from number to number.</summary>
internal sealed class CityEventRewardsRow : Component, ILayout
{
    public const int Length = 4;
    public const float Height = 310;

    /// <summary>
    /// Places have their middles at 136, 376, 616 and 856, which leaves 136 free at either end of
    /// 992. A change to one number needs the others to follow.
    /// </summary>
    private const float Width = 992, First = 136, Step = 240, RailEdge = 24, RailMiddle = 262;

    private readonly List<(EventRewards Goal, CityEventReward Reward, StepDisc Disc)> _places = [];
    private Bar _progressBar = null!;

    public void Build(Area area)
    {
        _progressBar = area.Sized(Width, Height).Bar(height: 32).Across(RailEdge, RailMiddle - 16, RailEdge);
        _progressBar.Glides = false;
    }

    public void AddReward(EventRewards goal)
    {
        // MiddleOf counts from the left edge, while Corner.Top counts from the middle: the first
        // place gets 136 - 496 = -360.
        var (area, x) = (Get<Area>()!, MiddleOf(_places.Count) - Width / 2);
        var tile = area.RewardTile(196).At(x, Gap.Small, height: 200, from: Corner.Top);
        _places.Add((goal, CityEventReward.On(tile), area.StepDisc(70).At(x, RailMiddle - 35, from: Corner.Top)));
    }

    public void Show(GoalLadder ladder)
    {
        foreach (var (goal, reward, disc) in _places)
        {
            var status = ladder.StatusOf(goal);
            reward.Show(goal, status);
            disc.Show(goal.RewardIndex, status switch
            {
                RewardStatus.Completed => StepState.Done,
                RewardStatus.Current => StepState.Current,
                _ => StepState.Ahead,
            });
        }
        _progressBar.Show(ShareOfRail(ladder));
    }

    private static float MiddleOf(int place) => First + place * Step;

    /// <summary>How full the rail is where it passes a place.</summary>
    private static float MarkOf(int place) => place < 0 ? 0 : (MiddleOf(place) - RailEdge) / (Width - 2 * RailEdge);

    private float ShareOfRail(GoalLadder ladder)
    {
        int current = _places.FindIndex(place => ladder.StatusOf(place.Goal) == RewardStatus.Current);
        // With the second place current and half of its step done, the rail fills halfway from
        // 112/944 to 352/944, about .25. In the first place it starts from 0.
        if (current >= 0) return float.Lerp(MarkOf(current - 1), MarkOf(current), ladder.ShareOfStep);
        // Without a current goal the row lies wholly behind the player or wholly ahead, and its
        // last goal decides. The row must hold at least one goal here.
        return ladder.Earned >= _places[^1].Goal.SoftGoal ? 1 : 0;
    }
}
