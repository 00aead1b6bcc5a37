namespace Velmora.Game;

/// <summary>The tabs that lead from the goals of an event to its leaderboard, and back.</summary>
internal static class EventTabs
{
    public const int Goals = 0, Leaderboard = 1;

    /// <param name="chosen">The window's own.</param>
    public static TabBar AddEventTabs(this WindowFrame frame, int chosen)
    {
        var tabs = frame.AddTabs(("event/tasks", "buttons.goals.events"), ("event/leaderboard", "head.leaderboard.events"));
        (tabs.Chosen, tabs.LeadsElsewhere) = (chosen, true);
        tabs[Goals].Named("goals");
        tabs[Leaderboard].Named("leaderboard");
        return tabs;
    }
}
