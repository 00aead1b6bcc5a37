using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Takes the reward for an absence: doubled for an advert, if the player watches any and the club does not double it already.</summary>
internal sealed class WelcomeBackHabit : PlayerHabit
{
    [Inject] private IWelcomeReward _reward = null!;
    [Inject] private IVipClub _club = null!;

    public override HabitTurn When => HabitTurn.First;

    public override void Act()
    {
        if (!_reward.IsWindowActive || Game.Window is not WelcomeDialogView || !Hands.TryAct()) return;
        Game.Click($"{nameof(WelcomeDialogView)}/{(!_club.Purchased && Hands.TryAdvert("doubled return") ? nameof(RewardAdButton) : "accept")}");
        Game.SkipUntil(() => !_reward.IsWindowActive && !ViewHolder.AdActive, within: 60);
    }
}
