namespace Velmora.Driver;

/// <summary>Something that money buys, in one or more steps that only pay together, such as the levels up to a bonus.</summary>
/// <param name="Name">For the diary.</param>
/// <param name="FirstPrice">Of the next step.</param>
/// <param name="Buy">Buys the next step.</param>
public sealed record Purchase(string Name, double FirstPrice, Action Buy)
{
    /// <summary>Of all steps.</summary>
    public double Price { get; init; } = FirstPrice;

    /// <summary>What all steps add to the income of a minute; infinite for what the factory cannot do without.</summary>
    public required double Gain { get; init; }

    /// <summary>Minutes.</summary>
    public double Payback => Price / Gain;
}
