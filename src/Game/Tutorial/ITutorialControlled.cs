namespace Velmora.Game;

/// <summary>A controller that behaves differently during a lesson.</summary>
public interface ITutorialControlled
{
    void EnableTutorial(TutorialStep stepName) { }

    void DisableTutorial(TutorialStep stepName) { }
}
