namespace Velmora.Game;

/// <summary>One turn of luck in the price of an order.</summary>
public sealed class OrderProductPriceModifierData : IGDDDataTypeInt
{
    public int Number;
    public float Modifier, Chance;

    public int ID => Number;
}
