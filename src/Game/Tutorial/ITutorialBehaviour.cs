namespace Velmora.Game;

/// <summary>Tells what the player has learned, and whether a lesson is running.</summary>
public interface ITutorialBehaviour
{
    /// <summary>A lesson is running, or waits to go on in this city.</summary>
    bool IsShowingTutorial { get; }

    /// <summary>The lesson that is running, if any.</summary>
    TutorialStep CurrentStep { get; }

    bool IsTutorialStepCompleted(TutorialStep step);
}
