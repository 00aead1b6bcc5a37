namespace Velmora.Game;

/// <summary>Finds the camera over the location.</summary>
public interface IGetCameraInstance
{
    MainCameraView? MainCamera { get; }
}
