/*
 * Fills the managers window with hand-written people instead of the game's sheets. Each tab gets a
 * block and then its items; AddItem names no block, so the order of calls decides which heading a
 * person stands under. The sample mixes cards below, at and above the upgrade cost with people not
 * found yet.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The managers window with some who are found and some who are not.</summary>
internal static class ManagersSample
{
    public static void Fill(ManagersWindow window)
    {
        window.SetManagerPoints("860");
        // Stickers go by position, and an empty string holds the place of one without text.
        window.SetStickers("", "2", "", "!", "");
        // An empty callback, so the button does nothing here.
        window.SetOnHireMoreButtonCallback(static () => { });
        window.SetFreeLootboxes("1");
        var tab = window.CommonTab;
        tab.CreateBlock("Machines");
        // Exactly enough cards, 12 of 12, while the next item is short with 9 of 20.
        tab.AddItem(new(Rarity.Rare, "person/cook", "Rosa", "Lv 4", "Oven +80%") { CardsCollected = 12, UpgradeCardCost = 12 });
        tab.AddItem(new(Rarity.Epic, "person/chemist", "Theo", "Lv 3", "Syrup ×3") { CardsCollected = 9, UpgradeCardCost = 20 });
        tab.AddItem(new(Rarity.Rare, "person/mechanic", "Nia", "Lv 2", "Slicer +40%") { CardsCollected = 7, UpgradeCardCost = 10 });
        tab.AddItem(Hidden("Find in a gift box"));
        tab.CreateBlock("Transport");
        tab.AddItem(new(Rarity.Epic, "person/pilot", "Hugo", "Lv 5", "Trucks ×4") { CardsCollected = 12, UpgradeCardCost = 40 });
        tab.AddItem(new(Rarity.Rare, "person/farmer", "Otis", "Lv 3", "Fields +60%") { CardsCollected = 10, UpgradeCardCost = 10 });
        // The shortest of cards here, with 1 of 5.
        tab.AddItem(new(Rarity.Legendary, "person/prince", "Magnus", "Lv 1", "All ×5") { CardsCollected = 1, UpgradeCardCost = 5 });
        tab.AddItem(new(Rarity.Rare, "person/builder", "June", "Lv 2", "Loaders +40%") { CardsCollected = 5, UpgradeCardCost = 10 });
        tab.CreateBlock("Warehouse");
        tab.AddItem(new(Rarity.Epic, "person/grandmother", "Greta", "Lv 2", "Space +50%") { CardsCollected = 5, UpgradeCardCost = 10 });
        tab.AddItem(new(Rarity.Rare, "person/redhead.man", "Finn", "Lv 2", "Space +50%") { CardsCollected = 5, UpgradeCardCost = 10 });
        tab.AddItem(Hidden("Reach tier 4"));
        tab.AddItem(Hidden("Reach tier 5"));
        // The other tabs pass a tint for their block, while the common tab leaves it to the
        // default.
        window.SalesTab.CreateBlock("Sales", Tint.Pink);
        window.SalesTab.AddItem(new(Rarity.Epic, "person/banker", "Victor", "Lv 2", "Orders ×2") { CardsCollected = 10, UpgradeCardCost = 10 });
        // More cards than the upgrade costs, 6 against 5, to show a surplus.
        window.SalesTab.AddItem(new(Rarity.Epic, "person/clerk", "Paul", "Lv 1", "Orders ×2") { CardsCollected = 6, UpgradeCardCost = 5 });
        window.SalesTab.AddItem(Hidden("Find in a gift box"));
        window.LegendaryTab.CreateBlock("Legends", Tint.Yellow);
        window.LegendaryTab.AddItem(new(Rarity.Legendary, "person/princess", "Amara", "Lv 1", "Fields ×5") { CardsCollected = 5, UpgradeCardCost = 5 });
        window.LegendaryTab.AddItem(Hidden("Find in a gift box"));
    }

    /// <summary>
    /// The hint takes the slot where found managers have their effect, and the level stays empty.
    /// No card counts are set, so they keep their defaults.
    /// </summary>
    private static ManagerItem Hidden(string where) => new(Rarity.Unknown, "person/builder.man", "???", "", where);
}
