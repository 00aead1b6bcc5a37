namespace Velmora.Game;

public enum HoldupKind
{
    Slow,

    Asleep,

    /// <summary>It takes no more until something is sold.</summary>
    Full,

    /// <summary>Loaders leave it where it is until the current order has its goods.</summary>
    Unordered,
}

/// <summary>Why a machine stands still.</summary>
/// <param name="Step">The step before or behind it that keeps it waiting.</param>
/// <param name="Ordered">What comes first instead.</param>
public readonly record struct Holdup(SupplyStep Step, HoldupKind Kind = HoldupKind.Slow, ProductType? Ordered = null)
{
    public Phrase News => this switch
    {
        { Kind: HoldupKind.Full } => "full.hud.SnO",
        { Ordered: { } ordered } => Phrase.Of("ordered.builds", Phrase.Of(OrderLooks.NameOf(ordered))),
        _ => Phrase.Of(Kind == HoldupKind.Asleep ? "asleep.builds" : "waits.builds", Step.Name),
    };
}
