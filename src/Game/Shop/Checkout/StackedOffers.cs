namespace Velmora.Game;

/// <summary>What is saved of lootboxes that wait to be opened: how many of each offer.</summary>
public sealed class StackedOffers : BaseSnapshot<int>
{
    public Dictionary<string, int>? Offers = [];
}
