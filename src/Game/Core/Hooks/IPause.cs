namespace Velmora.Game;

/// <summary>A controller that is told when the game pauses and goes on.</summary>
public interface IPause
{
    void Pause(bool pauseStatus, GamePauseReason reason);
}
