namespace Velmora.Game;

/// <summary>Tells how near and how far fingers can take the camera.</summary>
public interface IGetCameraZoomInterval
{
    (float Farthest, float Nearest) GetZoomInterval();
}
