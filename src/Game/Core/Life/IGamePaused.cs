namespace Velmora.Game;

/// <summary>Tells whether the game pauses, for whatever reason.</summary>
public interface IGamePaused
{
    bool IsPaused { get; }
}
