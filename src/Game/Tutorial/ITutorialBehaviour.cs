namespace Velmora.Game;

/// <summary>Tells what the player has learned, and whether a lesson is running.</summary>
public interface ITutorialBehaviour
{
    /// <summary>A lesson is running, or waits to go on in this city.</summary>
    bool IsShowingTutorial { get; }

    /// <summary>The lesson that is running, if any.</summary>
    TutorialStep CurrentStep { get; }

    bool IsTutorialStepCompleted(TutorialStep step);

    /// <summary>The player has done what a command of this class waits for; nothing happens while another is running.</summary>
    void Proceed(Type command);

    bool IsTutorialStepStartedOrCompleted(TutorialStep step) => CurrentStep == step || IsTutorialStepCompleted(step);

    /// <summary>The player has done what a lesson would have taught.</summary>
    /// <param name="track">Reports its beginning and its end, unless that has been done.</param>
    void ForceCompleteStep(TutorialStep step, bool track);
}
