namespace Velmora.Game;

/// <summary>Tells what the player has learned, and whether a lesson is running.</summary>
public interface ITutorialBehaviour
{
    /// <summary>A lesson is running, or waits to go on in this city.</summary>
    bool IsShowingTutorial { get; }

    /// <summary>The lesson that is running, if any.</summary>
    TutorialStep CurrentStep { get; }

    /// <summary>A lesson is running, was broken off, or only waits for a moment that suits the player.</summary>
    bool IsLessonDue { get; }

    bool IsTutorialStepCompleted(TutorialStep step);

    /// <summary>The player has done what a command of this class waits for; nothing happens while another is running.</summary>
    void Proceed(Type command);

    bool IsTutorialStepStartedOrCompleted(TutorialStep step) => CurrentStep == step || IsTutorialStepCompleted(step);

    /// <summary>The player goes for what a lesson is about, which then comes as soon as the screen is free.</summary>
    /// <param name="closesWindow">Otherwise the player leaves his window when he likes.</param>
    /// <returns>Whether that lesson is yet to come, and the game has come far enough for it.</returns>
    bool TryTeach(TutorialStep step, bool closesWindow = true) => false;

    /// <summary>The player has done what a lesson would have taught.</summary>
    /// <param name="track">Reports its beginning and its end, unless that has been done.</param>
    void ForceCompleteStep(TutorialStep step, bool track);

    /// <summary>The player has shown that he does not need this lesson any more.</summary>
    void SpareLesson(TutorialStep step)
    {
        if (!IsTutorialStepCompleted(step)) ForceCompleteStep(step, track: true);
    }

    /// <summary>The player has woken somebody, or found his way to him.</summary>
    void SpareLessonsAboutSleepers()
    {
        SpareLesson(TutorialStep.TruckCycle);
        SpareLesson(TutorialStep.OrderLoader);
        if (!IsShowingTutorial) SpareLesson(TutorialStep.TruckCycleSecond);
    }
}
