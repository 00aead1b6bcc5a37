namespace Velmora.Game;

/// <summary>Sells the fields, one after the other.</summary>
public interface IBerryFields
{
    /// <summary>0 when there is none left, which nobody can pay.</summary>
    double NextFieldPrice { get; }

    void BuyField();
}
