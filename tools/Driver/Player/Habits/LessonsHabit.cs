using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Does what the tutor says, one click a second.</summary>
internal sealed class LessonsHabit : PlayerHabit
{
    [Inject] private ITutorialBehaviour _tutorial = null!;

    public override HabitTurn When => HabitTurn.First;

    public override bool TakesAllAttention => _tutorial.CurrentStep != TutorialStep.None;

    public override void Act()
    {
        if (!TakesAllAttention) return;
        Player.Diary.NoteFirst($"lesson {_tutorial.CurrentStep}");
        Pupil.Follow(Game);
    }
}
