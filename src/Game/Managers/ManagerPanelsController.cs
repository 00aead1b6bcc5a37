/*
 * Keeps a saved flag that is true while the managers' lesson runs and after it is completed. The
 * start or end of a lesson step computes it anew, so a lesson cut short turns it back to false.
 * AcquireDatabase must run before Init, which writes the flag.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lets the cards of managers call for attention and be clicked from the moment that their lesson begins.</summary>
public sealed class ManagerPanelsController : IInit, IDatabaseUser, ITutorialControlled
{
    private static DbValue<bool>? _isManagerTutorialCompleted;

    [Inject] private ITutorialBehaviour _tutorialBehaviour = null!;

    static ManagerPanelsController() => Host.AddReset(nameof(ManagerPanelsController), static () => _isManagerTutorialCompleted = null);

    /// <summary>
    /// Static, so that callers need no instance; false until the database is there.
    /// </summary>
    public static bool IsManagerTutorialCompleted => _isManagerTutorialCompleted is { Value: true };

    public void AcquireDatabase(IDataBase db) =>
        _isManagerTutorialCompleted = new(db, "manager.tutorial.completion", false, SaveType.CityIndependent);

    public void Init() => Update(hasBegun: false);

    public void EnableTutorial(TutorialStep stepName) => Update(stepName == TutorialStep.Managers);

    public void DisableTutorial(TutorialStep stepName) => Update(hasBegun: false);

    private void Update(bool hasBegun) =>
        _isManagerTutorialCompleted!.Save(hasBegun || _tutorialBehaviour.IsTutorialStepCompleted(TutorialStep.Managers));
}
