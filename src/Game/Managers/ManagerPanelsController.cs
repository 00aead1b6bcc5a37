using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lets the cards of managers call for attention and be clicked from the moment that their lesson begins.</summary>
public sealed class ManagerPanelsController : IInit, IDatabaseUser, ITutorialControlled
{
    private static DbValue<bool>? _isManagerTutorialCompleted;
    private static Func<bool, bool>? _tryMeet;

    [Inject] private ITutorialBehaviour _tutorialBehaviour = null!;

    static ManagerPanelsController() =>
        Host.AddReset(nameof(ManagerPanelsController), static () => (_isManagerTutorialCompleted, _tryMeet) = (null, null));

    public static bool IsManagerTutorialCompleted => _isManagerTutorialCompleted is { Value: true };

    /// <summary>Whoever asks for his managers gets to know them at once, if it is time for that, or when he closes his window.</summary>
    public static bool TryMeet(bool closesWindow = true) => _tryMeet?.Invoke(closesWindow) == true;

    public void AcquireDatabase(IDataBase db) =>
        _isManagerTutorialCompleted = new(db, "manager.tutorial.completion", false, SaveType.CityIndependent);

    public void Init()
    {
        _tryMeet = closesWindow => _tutorialBehaviour.TryTeach(TutorialStep.Managers, closesWindow);
        Update(hasBegun: false);
    }

    public void EnableTutorial(TutorialStep stepName) => Update(stepName == TutorialStep.Managers);

    public void DisableTutorial(TutorialStep stepName) => Update(hasBegun: false);

    private void Update(bool hasBegun) =>
        _isManagerTutorialCompleted!.Save(hasBegun || _tutorialBehaviour.IsTutorialStepCompleted(TutorialStep.Managers));
}
