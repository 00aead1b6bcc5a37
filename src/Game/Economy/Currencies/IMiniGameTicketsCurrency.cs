namespace Velmora.Game;

/// <summary>The tickets for the game of chests.</summary>
public interface IMiniGameTicketsCurrency
{
    int MiniGameTicketsBalance { get; }

    void AddMiniGameTicketsCurrency(string actionGroup, string actionName, string source, int value);

    /// <summary>Nothing happens when there are too few.</summary>
    void SpendMiniGameTickets(string actionGroup, string actionName, string source, int value);

    /// <summary>Hears the balance after every change.</summary>
    void AddMiniGameTicketsCurrencyListener(Action<int> listener);
}
