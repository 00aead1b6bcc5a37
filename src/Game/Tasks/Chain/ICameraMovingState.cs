namespace Velmora.Game;

/// <summary>Tells whether a task is moving the camera.</summary>
public interface ICameraMovingState
{
    bool IsMovingCamera { get; }
}
