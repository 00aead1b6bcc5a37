namespace Velmora.Game;

/// <summary>The short time in which everything sells faster.</summary>
public interface ISuddenSale
{
    bool IsSuddenSaleActive { get; }

    /// <summary>The full share of the warehouse in whole percent, by which it is offered.</summary>
    int CurrentLoadPercent { get; }

    /// <param name="seconds">From now; does not matter when it ends.</param>
    void SetActiveSuddenSale(bool value, float seconds);
}
