using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The prestige window of a player who has reached the second tier.</summary>
internal static class PrestigeSample
{
    public static void Fill(PrestigeWindow window)
    {
        window.AddItem(new(2, "Tier 2 · Berry Yard", "Built", "Income ×2"), 2);
        window.AddItem(new(3, "Tier 3 · Syrup Works", "A second line, a real workshop and room for more trucks. Machines start again at level 1.", "Income ×3")
        {
            Price = "<sprite=0>45M    <sprite=3>30",
            Lootbox = "Party box",
            Rewards = [new("production/oven", "Oven 2", 1), new("production/slicer", "Slicer 2", 1), new("workshop/hall", "Workshop")],
        }, 2);
        window.AddItem(new(4, "Tier 4 · Secret plans", "Reach tier 3 to see them", "Income ×???")
        {
            Rewards = [.. Enumerable.Repeat(new PrestigeReward("reward/unknown", ""), 5)],
        }, 2);
    }
}
