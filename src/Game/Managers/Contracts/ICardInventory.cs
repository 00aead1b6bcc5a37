namespace Velmora.Game;

/// <summary>Collects the cards that managers grow by. Ids of other cities are ignored.</summary>
public interface ICardInventory
{
    /// <summary>Unlocked and below the last level.</summary>
    bool CanDropManagerCards(string managerId);

    /// <summary>Below the last level: it is their first cards that unlock the managers of the park.</summary>
    bool CanDropParkManagerCards(string managerId);

    void CollectCards(string managerId, int cardCount);
}
