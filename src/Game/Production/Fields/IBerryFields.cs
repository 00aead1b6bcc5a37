namespace Velmora.Game;

/// <summary>Sells the fields, one after the other.</summary>
public interface IBerryFields
{
    /// <summary>0 when there is none left; a price of 0 cannot be paid.</summary>
    double NextFieldPrice { get; }

    void BuyField();
}
