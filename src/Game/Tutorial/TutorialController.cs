namespace Velmora.Game;

/// <summary>Teaches the game step by step.</summary>
[Pending]
public sealed class TutorialController :
    IInit, IPause, IExit, ITick, IDatabaseUser, IGameDataConsumer, IFullReset, ITutorialController, ITutorialBehaviour
{
    public Type ContainerType => typeof(TutorialDataContainer);

    public bool IsShowingTutorial => false;

    public TutorialStep CurrentStep => TutorialStep.None;

    public void Init() { }

    public void Pause(bool pauseStatus, GamePauseReason reason) { }

    public void OnExit() { }

    public void Tick() { }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void FullReset() { }

    public void Proceed(Type command) { }

    /// <summary>Without lessons there is nothing left to learn.</summary>
    public bool IsTutorialStepCompleted(TutorialStep step) => true;

    public void ForceCompleteStep(TutorialStep step, bool track) { }
}
