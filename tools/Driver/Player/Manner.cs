namespace Velmora.Driver;

/// <summary>What an automatic player gives for rewards, beyond money of the game.</summary>
public enum Style
{
    /// <summary>Takes what is free, but watches no advert: the player whom the sheets are designed for.</summary>
    NoAdverts,

    /// <summary>Takes all that is free, also for adverts.</summary>
    Free,

    /// <summary>Presses every price in real money as well.</summary>
    Paying,
}

/// <summary>How an automatic player plays. Chance comes from the seed of the game.</summary>
public sealed record Manner
{
    public Style Style { get; init; }

    public double SittingMinutes { get; init; } = 15;

    /// <summary>Evenly spread; the game is minimised between them. With 0 the player never leaves.</summary>
    public double SittingsADay { get; init; } = 4;

    /// <summary>Seconds of a frame. Vehicles and machines lose a little time in long ones.</summary>
    public double Frame { get; init; } = Engine.Clock.LongestFrame;

    public bool WatchesAdverts => Style != Style.NoAdverts;
}
