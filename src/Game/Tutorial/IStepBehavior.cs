namespace Velmora.Game;

/// <summary>One lesson, as the tutorial drives it.</summary>
public interface IStepBehavior
{
    TutorialStep StepType { get; }

    /// <summary>The game has come far enough for it.</summary>
    bool CanStart { get; }

    GameLocation Location { get; }

    /// <summary>Runs it from its first command.</summary>
    void StartStep();

    void Tick();

    /// <summary>Hands what the player has done to the current command, if that is of this class.</summary>
    void Proceed(Type commandType);

    void OnPause(bool state);

    /// <summary>Stops wherever it is, and gives back what its commands hold.</summary>
    void Release();
}
