using System.Collections;
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A capsule in a loader's barrel, which flies out of it in an arc and is gone where it lands.</summary>
public sealed class CapsuleToPit : Component
{
    private const float FlightTime = .5f, ArcHeight = 3;

    /// <summary>Lies in its place again.</summary>
    public void Reset()
    {
        StopAll();
        Pose.LocalPosition = Vector3.Zero;
        Object.SetActive(true);
        ProducePoolController.Instance.AddToStorage(ProducePoolType.Capsule, Object);
    }

    public void Drop(Vector3 target) => Run(Fly(Pose.Position, target));

    private IEnumerator Fly(Vector3 from, Vector3 to)
    {
        for (float share = 0; share < 1; share += Clock.Delta / FlightTime)
        {
            Pose.Position = Vector3.Lerp(from, to, share) + Vector3.UnitY * (4 * ArcHeight * share * (1 - share));
            yield return null;
        }
        Object.SetActive(false);
    }
}
