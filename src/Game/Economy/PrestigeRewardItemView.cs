/*
 * Fills the icon and name that Build has made, and adds one sticker chosen by the reward's count.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One thing that a tier unlocks.</summary>
public sealed partial class PrestigeRewardItemView : Component
{
    private Image _rewardIcon = null!;
    private TextLabel _tooltipText = null!;

    public void Show(PrestigeReward reward)
    {
        _rewardIcon.Sprite = Get<Area>()!.Theme.Sprite(reward.Icon);
        _tooltipText.Text = reward.Name;
        // A count of 0 marks the first of its kind and reads "NEW"; a count of 2 reads "+2".
        if (reward.Count == 0) AddSticker("NEW", Tint.Green);
        else AddSticker($"+{reward.Count}", Tint.Blue);
    }
}
