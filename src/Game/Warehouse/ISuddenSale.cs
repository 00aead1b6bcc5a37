namespace Velmora.Game;

/// <summary>The short time in which everything sells faster.</summary>
public interface ISuddenSale
{
    bool IsSuddenSaleActive { get; }
}
