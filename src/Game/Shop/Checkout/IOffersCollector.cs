namespace Velmora.Game;

/// <summary>Keeps the boxes and time skips that the player has but has not yet used.</summary>
public interface IOffersCollector
{
    /// <summary>Always true: there is room for any number.</summary>
    /// <param name="refreshShopWindowAfter">The cards show it at once, not only when the shop opens next.</param>
    bool TryStackOffer(string offerID, int amount, bool refreshShopWindowAfter = true, Action? onSuccess = null);

    /// <summary>False, and nothing happens, when the player has fewer.</summary>
    bool SpendStackable(string id, int amount);

    int GetStackCount(string offerID);

    /// <summary>The city of an event has boxes and time skips of its own: a prize that does not name it is one of them.</summary>
    string KeyHere(string offerID);
}
