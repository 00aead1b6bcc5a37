namespace Velmora.Game;

/// <summary>One tier of the factory: its price, what it multiplies the income by, and what comes with it.</summary>
public sealed class LocationsData : IGDDDataTypeInt
{
    public int LocationTier;
    public double PriceSoft;
    public int PriceMedals;
    public double LocationIncomeModifier = 1;

    /// <summary>The multiplier as the window shows it.</summary>
    public int ModWindow;
    public double StartingSoftCurrency;
    public ObjectArray<string> Rewards = new();

    public int ID => LocationTier;
}
