namespace Velmora.Driver;

/// <summary>What an automatic player gives for rewards, beyond money of the game.</summary>
public enum Style
{
    /// <summary>Takes what is free, but watches no advert.</summary>
    NoAdverts,

    /// <summary>Watches one advert in three, and has a person's hands: the player whom the sheets are tuned for.</summary>
    Person,

    /// <summary>Takes all that is free, also for adverts.</summary>
    Free,

    /// <summary>Presses every price in real money as well.</summary>
    Paying,
}

/// <summary>How an automatic player plays.</summary>
public sealed record Manner
{
    public Style Style { get; init; }

    public double SittingMinutes { get; init; } = 15;

    /// <summary>The game is minimised between them, and closed for the night. With 0 the player never leaves.</summary>
    public int SittingsADay { get; init; } = 4;

    /// <summary>The window stays open between them, day and night.</summary>
    public bool LeavesItOpen { get; init; }

    /// <summary>Decides when exactly the player comes and goes. All other chance comes from the seed of the game.</summary>
    public int Seed { get; init; } = 1;

    /// <summary>Seconds of a frame. Vehicles and machines lose a little time in long ones.</summary>
    public double Frame { get; init; } = Engine.Clock.LongestFrame;

    /// <summary>Buys nothing but what the tasks name, like a player who knows nothing else of the game.</summary>
    public bool BuysOnlyForTasks { get; init; }

    /// <summary>
    /// One act in eight seconds, and a look at the warehouse and at sleeping vehicles every minute or two;
    /// otherwise all there is to do, every second.
    /// </summary>
    public bool HasPersonsHands
    {
        get => field || Style == Style.Person;
        init;
    }
}
