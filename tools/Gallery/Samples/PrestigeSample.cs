using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The prestige window of a player who has reached the second tier, of a new one, and of one who can go no further.</summary>
internal static class PrestigeSample
{
    public static void Fill(PrestigeWindow window, string state)
    {
        var data = GameDataBase.Load<GameData>(GameDataBase.GameDataID).PrepareContainer<PrestigeDataContainer>();
        int last = data.Locations.Length, current = state switch { "new" => 1, "last" => last - 1, _ => 2 };
        window.Workshop = new WorkshopController();
        for (int tier = current; tier <= last; tier++)
        {
            var row = data.Locations[tier];
            bool isExample = state != "last" && tier == 3;
            window.AddItem(tier, current, isExample ? 45e6 : row.PriceSoft, isExample ? 30 : row.PriceMedals, isExample ? 3 : row.ModWindow, data);
        }
        window.AddItem(last + 1, current, 0, 0, 0, data);
        window.AddComingSoonItem();
        window.SetBuildButtonInteractable(current + 1, state.Length == 0 || state == "next");
    }
}
