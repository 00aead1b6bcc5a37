namespace Velmora.Game;

/// <summary>Tells whether the game of this scene has begun: the time is known, and the player's absence has been judged.</summary>
public interface IGameLaunched
{
    bool IsLaunched { get; }
}
