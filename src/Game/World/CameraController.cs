/*
 * Gathers the camera's interfaces in one class, so that callers can depend on a narrow one; its
 * own hooks do nothing.
 */
namespace Velmora.Game;

/// <summary>Moves the camera over the location.</summary>
[Pending]
public sealed class CameraController :
    IInit, ILateTick, IDatabaseUser, ICamera, ICameraUpgradesUAndUiBehaviour, ICameraZoomListener, ICameraLock, ICameraNewCityEffect,
    IGetCameraZoomInterval, IGetCameraInstance, ICameraSwitcher
{
    public void Init() { }

    public void LateTick() { }

    public void AcquireDatabase(IDataBase db) { }
}
