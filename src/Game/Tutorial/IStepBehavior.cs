using System.Numerics;

namespace Velmora.Game;

/// <summary>One lesson, as the tutorial drives it.</summary>
public interface IStepBehavior
{
    TutorialStep StepType { get; }

    /// <summary>The game has come far enough for it.</summary>
    bool CanStart { get; }

    /// <summary>
    /// It does not wait until the player has had a while for himself: it goes on with what he has just done, or he could do nothing without it.
    /// </summary>
    bool IsPressing { get; }

    /// <summary>The player has done by himself what it would teach: it ends as soon as it has begun, without a sound.</summary>
    bool IsNeedless { get; }

    /// <summary>It speaks of something that is just happening, and comes as soon as the screen is free.</summary>
    bool IsOfTheMoment { get; }

    /// <summary>The player has read his first words: it can no longer be put off.</summary>
    bool IsHeard { get; }

    GameLocation Location { get; }

    /// <summary>Runs it from its first command.</summary>
    void StartStep();

    void Tick();

    /// <summary>Hands what the player has done to the current command, if that is of this class.</summary>
    void Proceed(Type commandType);

    /// <summary>The player has clicked in the town, where the lesson points at nothing.</summary>
    void TapAside(Vector2 point);

    void OnPause(bool state);

    /// <summary>Ends it at once, if only a few last words are left of it.</summary>
    bool TryLeave();

    /// <summary>Stops wherever it is, and gives back what its commands hold.</summary>
    void Release();
}
