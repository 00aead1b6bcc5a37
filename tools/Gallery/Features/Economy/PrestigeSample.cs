/*
 * Fills the two tier windows from the game's own prestige table, so a change to that table changes
 * what they show. A state name becomes the player's current tier, and the tier after it is the one
 * selected.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The ladder of the game's own tables, as the window shows it to a player on some tier.</summary>
internal static class PrestigeSample
{
    private static PrestigeDataContainer Data => GameDataBase.Load<GameData>(GameDataBase.GameDataID).PrepareContainer<PrestigeDataContainer>();

    public static void Fill(NewTierWindow window, int tier) => window.Activate(tier, Data, new WorkshopController());

    public static void Fill(PrestigeWindow window, string state)
    {
        // Held in a local because the property loads and prepares the table on each access.
        var data = Data;
        // With 15 rows, "last" gives current 14, so the selected panel is 15, the final real row.
        int last = data.Locations.Length, current = state switch { "new" => 1, "middle" => 4, "late" => 9, "last" => last - 1, _ => 2 };
        window.Workshop = new WorkshopController();
        foreach (var row in data.Locations.Values) window.AddItem(row.LocationTier, current, row.PriceSoft, row.PriceMedals, row.ModWindow, data);
        // One tier beyond the table, with zero for its prices.
        window.AddItem(last + 1, current, 0, 0, 0, data);
        window.AddComingSoonItem();
        window.SetBuildButtonInteractable(current + 1, state is not ("new" or "last"));
        if (state == "next") window.ShowPigBank(126);
        if (state == "new") window.ShowBalance(soft: 4.2e6, medals: 4);
        window.SelectPrestigePanel(current + 1, focusOnTwo: true);
    }
}
