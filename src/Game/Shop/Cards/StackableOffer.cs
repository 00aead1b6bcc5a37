namespace Velmora.Game;

/// <summary>The card of an offer that the player can hold.</summary>
public abstract class StackableOffer : ShopOfferPanel
{
    public int CollectedAmount { get; private set; }

    public void SetCollectedAmount(int collected) => CollectedAmount = collected;
}
