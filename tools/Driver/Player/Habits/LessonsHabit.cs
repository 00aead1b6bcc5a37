using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Does what the tutor says, one click a second.</summary>
internal sealed class LessonsHabit : PlayerHabit
{
    /// <summary>What they give for the truck, the first levels of the tank and the waterer. A setup without them gets it all at once.</summary>
    private const double MoneyOfLessons = 145;

    [Inject] private ITutorialBehaviour _tutorial = null!;

    public override HabitTurn When => HabitTurn.First;

    public override bool TakesAllAttention => _tutorial.CurrentStep != TutorialStep.None;

    public override void Act()
    {
        if (Player is { Played: 0, Tier: 1, City: CityEventType.None } && _tutorial.IsTutorialStepCompleted(TutorialStep.Prestige))
            Game.Purse.Money += MoneyOfLessons;
        if (_tutorial.CurrentStep == TutorialStep.None) return;
        Player.Diary.NoteFirst($"lesson {_tutorial.CurrentStep}");
        if (_tutorial.CurrentStep == TutorialStep.Prestige) Player.Diary.NoteFirst(PrestigeHabit.Move);
        Pupil.Follow(Game);
    }
}
