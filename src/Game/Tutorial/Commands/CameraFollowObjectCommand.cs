using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Stands twice in a lesson: from the first time to the second the camera keeps a moving thing in sight.</summary>
public sealed class CameraFollowObjectCommand(Action executeCallback, ICamera camera, Func<Pose?> getObjectToFollow, Component routines)
    : CommandBase(executeCallback)
{
    private bool _doFollow;

    public override void Execute()
    {
        _doFollow = !_doFollow;
        if (_doFollow && getObjectToFollow() is { } thing) routines.Run(Follow(thing));
        Complete();
    }

    public override void Release() => _doFollow = false;

    private IEnumerator Follow(Pose thing)
    {
        while (_doFollow)
        {
            camera.SetPosition(MachineCamera.Above(thing.Position, camera.CurrentZoom));
            yield return null;
        }
    }
}
