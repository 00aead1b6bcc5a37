using System.Collections;
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Takes the camera to a place. It never arrives when something else moves the camera meanwhile, such as a lesson.</summary>
internal sealed class CameraFlight
{
    public bool IsUnderWay { get; private set; }

    /// <param name="isCalledOff">Also ends it on its way.</param>
    public IEnumerator To(
        ICamera camera, Vector3 target, float seconds, Ease ease, Action? onArrival = null, Func<bool>? isCalledOff = null)
    {
        IsUnderWay = true;
        try
        {
            var start = camera.GetMovingObjectPosition();
            for (float passed = Clock.Delta; passed < seconds; passed += Clock.Delta)
            {
                camera.HeadFor(target, camera.CurrentZoom, seconds - passed);
                camera.SetPosition(Vector3.Lerp(start, target, (float)ease.At(passed / seconds)));
                var shown = camera.GetMovingObjectPosition();
                yield return null;
                if (camera.GetMovingObjectPosition() != shown || isCalledOff?.Invoke() == true) yield break;
            }
            camera.SetPosition(target);
        }
        finally
        {
            // Also when the routine is stopped half way, as by a trip to the park.
            IsUnderWay = false;
        }
        onArrival?.Invoke();
    }
}
