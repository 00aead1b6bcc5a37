namespace Velmora.Game;

/// <summary>The player's place among others in an event.</summary>
public interface ILeaderboard
{
    event Action? OnOpenWindow;
}
