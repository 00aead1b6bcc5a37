namespace Velmora.Game;

/// <summary>One of the random factors that change the price of an order.</summary>
public sealed class OrderProductPriceModifierData : IGDDDataTypeInt
{
    public int Number;
    public float Modifier, Chance;

    public int ID => Number;
}
