using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Claims each task of the day that usual play has finished; opening their window brings the rewards of the week.</summary>
internal sealed class DailyTasksHabit : PlayerHabit
{
    [Inject] private ActivateDailyPanelButton _button = null!;

    public override void Act()
    {
        if (_button is not { IsShowing: true, Object.ActiveSelf: true } || !Hands.TryAct()) return;
        Game.Click(nameof(ActivateDailyPanelButton));
        Game.All<IInit>().OfType<DailyTaskController>().Single().ClaimDailyTask();
        Player.Diary.NoteFirst("daily task");
    }
}
