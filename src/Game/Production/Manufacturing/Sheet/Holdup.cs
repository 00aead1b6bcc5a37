namespace Velmora.Game;

public enum HoldupKind
{
    /// <summary>The player can have more of the step, or a better one.</summary>
    Slow,

    Asleep,

    /// <summary>It takes no more until something is sold.</summary>
    Full,

    /// <summary>The step is as good as it can be: nobody is told to improve it.</summary>
    AtItsBest,

    /// <summary>Loaders leave it where it is until the current order has its goods.</summary>
    Unordered,

    /// <summary>The least help costs a multiple of what the player has: he does better with what he can buy here and now.</summary>
    OutOfReach,
}

/// <summary>Why a machine stands still.</summary>
/// <param name="Step">The step before or behind it that keeps it waiting.</param>
/// <param name="Goal">The cheapest help, while the player is far from having the money for it.</param>
/// <param name="Ordered">What comes first instead.</param>
public readonly record struct Holdup(SupplyStep Step, HoldupKind Kind = HoldupKind.Slow, Remedy? Goal = null, ProductType? Ordered = null)
{
    /// <summary>The player can do something about it.</summary>
    public bool HasRemedy => Kind is HoldupKind.Slow or HoldupKind.Asleep or HoldupKind.Full or HoldupKind.Unordered;

    public Phrase News => this switch
    {
        { Kind: HoldupKind.Full } => "full.hud.SnO",
        { Ordered: { } ordered } => Phrase.Of("ordered.builds", Phrase.Of(OrderLooks.NameOf(ordered))),
        { Goal: { } goal } => Phrase.Of("save.builds", Step.NameOf(goal), Price.Soft(goal.Price)),
        _ => Phrase.Of(Kind == HoldupKind.Asleep ? "asleep.builds" : "waits.builds", Step.Name),
    };
}
