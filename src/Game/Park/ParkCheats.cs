namespace Velmora.Game;

/// <summary>The park's tab of the debug menu.</summary>
internal static class ParkCheats
{
    private const float SecondsLeft = 5;

    public static CheatTab Tab(ParkCityController park, TradePosts posts, ParkAccumulator accumulator)
    {
        List<string> ids = [.. posts.All.Select(static post => post.ID)];
        string chosen = ids.FirstOrDefault("");
        return new CheatTab("Park",
            new ButtonCheatItem("Unlock park", park.UnlockPark),
            new ButtonCheatItem("Unlock all", () => ids.ForEach(park.UnlockTradePost)),
            new SelectorCheatItem("Building ID", ids, id => chosen = id, chosen),
            new ButtonCheatItem("Unlock", () => park.UnlockTradePost(chosen)),
            new ButtonCheatItem("Add level", () => posts.AddLevel(chosen)),
            new ButtonCheatItem("Clear timer", () => park.ClearTimer(chosen, SecondsLeft)),
            new ButtonCheatItem("Clear", () => posts.Clear(chosen)),
            new ButtonCheatItem("Clear all", () => ids.ForEach(posts.Clear)),
            new ButtonCheatItem("Buy Manager", park.EnableManager),
            new ButtonCheatItem("Fire Manager", park.CancelManager),
            new ToggleCheatItem("Economist", park.SetEconomistState, InitState: park.IsEconomistPurchased),
            new ButtonCheatItem("Reset Accumulator", accumulator.Empty));
    }
}
