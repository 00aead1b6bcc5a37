using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Waits while a reward is shown, and does not sit through the cards of a box.</summary>
internal sealed class RewardsHabit : PlayerHabit
{
    [Inject] private LootboxOpenAnimationView _show = null!;

    public override HabitTurn When => HabitTurn.First;

    public override bool TakesAllAttention => QuietMoment.IsRewardShowing;

    public override void Act()
    {
        if (!_show.Activated || !Hands.TryAct()) return;
        _show.ShowAfterStages();
        _show.OnCloseAsked.Raise();
        Player.Diary.NoteFirst("lootbox");
    }
}
