namespace Velmora.Game;

/// <summary>The tabs that lead from one window of the production to another.</summary>
internal static class ProductionTabs
{
    /// <param name="chosen">The window's own: 0 for the machines, 1 for the transport; -1 when it is neither.</param>
    public static TabBar AddProductionTabs(this WindowFrame frame, int chosen)
    {
        var tabs = frame.AddTabs(("production/oven", "machines.equip"), ("transport/truck.full", "transport.equip"));
        (tabs.Chosen, tabs.LeadsElsewhere) = (chosen, true);
        return tabs;
    }

    public static T Lead<T>(this TabBar tabs, int tab) where T : ButtonWithAttentionSticker, new() =>
        tabs[tab].Object.Add(new T { AttentionSticker = tabs.BadgeOf(tab) });
}
