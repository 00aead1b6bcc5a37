namespace Velmora.Game;

/// <summary>What is ordered, and what it brings.</summary>
/// <param name="IsLocked">Its blueprint is not yet opened.</param>
public sealed record OrderHeadline(WorkshopBlueprintData Data, BlueprintReward Reward, bool IsExpress = false, bool IsLocked = false);

/// <summary>The time that is left of a limit, and the whole limit, in seconds.</summary>
public readonly record struct TimeLimit(long Left, long Whole)
{
    public float Share => Whole > 0 ? (float)Left / Whole : 0;
}

/// <summary>An order on offer.</summary>
/// <param name="Client">The number of the picture.</param>
/// <param name="Duration">Seconds of all its stages.</param>
public sealed record OfferStatus(OrderHeadline Headline, int Client, MaterialAmounts Need, MaterialAmounts Gathered, long Duration)
{
    /// <summary>To accept an express order.</summary>
    public TimeLimit Available { get; init; }

    /// <summary>Seconds to finish an express order.</summary>
    public long CompletionTime { get; init; }
}

/// <summary>The order that is being worked on.</summary>
/// <param name="Stages">Seconds of each.</param>
/// <param name="Batch">The stages that run, or that would be launched, from 0.</param>
/// <param name="Seconds">What is left of the batch, or what it would take.</param>
public sealed record CurrentOrderStatus(OrderHeadline Headline, float[] Stages, float SecondsDone, IReadOnlyList<int> Batch, long Seconds)
{
    public bool IsRunning { get; init; }

    /// <summary>What the batch takes.</summary>
    public MaterialAmounts Need { get; init; }

    public MaterialAmounts Stock { get; init; }

    /// <summary>What the whole order takes.</summary>
    public MaterialAmounts TotalNeed { get; init; }

    public MaterialAmounts Gathered { get; init; }

    public bool CanLaunch { get; init; }

    public bool CanCancel { get; init; }

    public bool OffersAdvert { get; init; }

    /// <summary>Crystals for the rest of the batch.</summary>
    public int SkipPrice { get; init; }

    /// <summary>To finish an express order.</summary>
    public TimeLimit Deadline { get; init; }
}

/// <summary>A blueprint in the list of all.</summary>
/// <param name="OrdersToEarn">Null unless a task promises it for a number of orders.</param>
public sealed record BlueprintStatus(
    Blueprint Blueprint, OrderManagerMods Mods, OrderBonus Bonus, bool IsUpgradable, int CompletedOrders = 0, int? OrdersToEarn = null);
