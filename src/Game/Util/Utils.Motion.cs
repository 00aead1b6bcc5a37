/*
 * Runs as a coroutine: each step sets the scale, then yields until the caller resumes it.
 */
using System.Collections;
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public static partial class Utils
{
    /// <summary>Steps that bring something to a size, slowly at first.</summary>
    public static IEnumerator ScaleLerp(Pose target, Vector3 to, float time = 1)
    {
        var start = target.LocalScale;
        for (float passed = 0; passed < 1; passed += Clock.Delta / time)
        {
            target.LocalScale = Vector3.Lerp(start, to, passed * passed);
            yield return null;
        }
        // The loop ends once passed reaches 1, without drawing that step, so the exact size is set
        // here.
        target.LocalScale = to;
    }
}
