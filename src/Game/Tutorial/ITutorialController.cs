using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What the steps and commands of lessons work with.</summary>
public interface ITutorialController
{
    TutorialDataContainer GameData { get; }

    TutorialCharacterView TutorialCharacter { get; }

    TutorialIndicatorsView TutorialIndication { get; }

    TutorialTapCanvasView TapCanvas { get; }

    ICamera Camera { get; }

    LocationView Location { get; }

    /// <summary>Runs what outlasts a command.</summary>
    Component CoroutineStarter { get; }

    /// <summary>The current step is about to run its first command.</summary>
    void StartingStepCallback();

    /// <summary>The current step is over. The next one may begin within this call.</summary>
    void StepCompletedCallback();

    /// <summary>The tutor's picture for a line.</summary>
    string GetSpriteForTutorialText(string text);

    bool IsTutorialStepCompleted(TutorialStep step);

    /// <summary>For a step that gives or takes something: once this is called, no restart runs it again.</summary>
    /// <param name="track">Reports its end.</param>
    void SetStepCompletedFlag(TutorialStep step, bool track);

    /// <summary>Lifts tutor and hand over the canvases of games within the game, until the step is over.</summary>
    void TutorialCharacterOverlapCanvas(bool state);

    /// <summary>False keeps new steps from beginning.</summary>
    void SetStartAttemptState(bool state);
}
