namespace Velmora.Game;

/// <summary>Tells of every change that fingers make to how near the camera is.</summary>
public interface ICameraZoomListener
{
    void SetZoomListener(Action listener);
}
