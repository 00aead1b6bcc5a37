using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The loader that brings boxes to the tanks.</summary>
public sealed class TankStorageLoaderView : BaseLoaderView
{
    private static readonly int BoxAnimatorTrigger = Animator.Id("box");

    public override TransportType Type => TransportType.BoxesDepotToTankTransport;

    /// <summary>No crane serves it: a box hops onto its place.</summary>
    protected override void OnCargoAdded(SceneObject place)
    {
        place.Get<Animator>()!.SetTrigger(BoxAnimatorTrigger);
        PlaySound(AudioController.BerryBoxPlaceTrigger);
    }
}
