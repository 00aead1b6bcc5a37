using System.Collections;
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The loader that tips capsules into the pit on its left.</summary>
public sealed class TankToPitLoaderView : TransportViewBase
{
    private const float StepTime = .2f;

    /// <summary>Degrees that the barrel tips after every second capsule.</summary>
    private const float StepAngle = 20;

    /// <summary>Where capsules land, seen from the vehicle.</summary>
    private static readonly Vector3 Pit = new(-9, 1, 1.5f);

    [SceneData] internal Pose _barrell = null!;
    [SceneData] internal List<CapsuleToPit> _capsules = [];

    private readonly TweenChain _tweenChain = new();

    public override TransportType Type => TransportType.TankToPitTransport;

    public int LoadedCount { get; private set; }

    /// <summary>One capsule more.</summary>
    public void Load()
    {
        _capsules[LoadedCount++].Reset();
        Bounce();
        PlaySound(AudioController.BerryCapsulePlaceTrigger);
    }

    public override void SetLoadCount(int count)
    {
        while (LoadedCount < Math.Min(count, _capsules.Count)) Load();
    }

    /// <summary>Drops all capsules; calls back when the last has fallen.</summary>
    public void Unload(Action callback) => Run(Dump(callback));

    private IEnumerator Dump(Action callback)
    {
        float angle = 0;
        for (int i = 0; i < LoadedCount; i++)
        {
            _capsules[LoadedCount - 1 - i].Drop(Pose.ToWorld(Pit + Vector3.UnitZ * (i % 3 - 1) * 2));
            yield return Wait.Seconds(StepTime);
            if (i % 2 == 0) continue;
            angle += StepAngle;
            Tip(angle);
            yield return Wait.Seconds(StepTime);
        }
        if (angle != 0) Tip(0);
        LoadedCount = 0;
        yield return Wait.Seconds(StepTime);
        callback();
    }

    private void Tip(float angle) => _tweenChain.AddAndPlay(_barrell.TurnTo(new Vector3(0, 0, angle), StepTime));
}
