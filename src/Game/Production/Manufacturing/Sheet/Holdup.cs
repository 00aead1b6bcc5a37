namespace Velmora.Game;

public enum HoldupKind
{
    /// <summary>The player can have more of the step, or a better one.</summary>
    Slow,

    Asleep,

    /// <summary>The step is as good as it can be: nobody is told to improve it.</summary>
    AtItsBest,
}

/// <summary>Why a machine stands still.</summary>
/// <param name="Step">The step before it that keeps it waiting.</param>
public readonly record struct Holdup(SupplyStep Step, HoldupKind Kind = HoldupKind.Slow)
{
    /// <summary>The player can do something about it.</summary>
    public bool HasRemedy => Kind != HoldupKind.AtItsBest;

    public Phrase News => Phrase.Of(Kind == HoldupKind.Asleep ? "asleep.builds" : "waits.builds", Step.Name);
}
