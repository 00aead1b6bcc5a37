namespace Velmora.Game;

/// <summary>Tells other features of the tasks of the day.</summary>
public interface IDailyTasks
{
    /// <summary>Tickets for the game of chests lie in a task that is done, and only have to be taken.</summary>
    bool HoldsChestTickets { get; }

    /// <summary>Tells which task brings the next ones, or when; empty where none does.</summary>
    Phrase NextChestTickets { get; }
}
