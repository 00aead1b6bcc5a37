namespace Velmora.Game.Tests;

/// <summary>Uses the items of the debug menu without its window.</summary>
internal static class CheatPlay
{
    /// <summary>Those of every scene so far, the oldest first.</summary>
    public static CheatTab[] Tabs(this StandIn<IAddCheatTab> cheats) =>
        [.. cheats.Calls(it => it.RegisterTab(null!)).Select(static call => (CheatTab)call[0]!)];

    public static CheatItem[] ItemsOf(this CheatTab[] tabs, string tab) =>
        [.. tabs.Where(known => known.TabName == tab).SelectMany(static known => known.CheatItems)];

    public static void Press(this StandIn<IAddCheatTab> cheats, string tab, string button) =>
        cheats.Tabs().ItemsOf(tab).OfType<ButtonCheatItem>().Last(item => item.Name == button).OnClick();
}
