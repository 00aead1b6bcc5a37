/*
 * Keeps the rack of capsules beside an oven and plays the oven's sounds. The base class's Build
 * calls BuildIntake, which makes the capsule models once, all hidden; AddToStorageCapsule and Take
 * then only switch them on and off. CapsuleCount ties these together, as it is also the index of
 * the next place to fill.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>An oven, with the rack of capsules that wait for it.</summary>
public sealed class OvenManufacturerView : ManufacturerView
{
    private const int InLayer = 3, Layers = 2;
    private const float RackNorth = -3, CapsuleWidth = 1.65f, CapsuleScale = 1.05f;

    /// <summary>The places on the rack, in the order in which they are filled.</summary>
    [SceneData] private SceneObject[] _capsules = [];

    [SceneData] private CityAudioSource _storageAudioSource = null!;

    /// <summary>May be more than there are places.</summary>
    public int CapsuleCount { get; private set; }

    public void AddToStorageCapsule()
    {
        // Counts a capsule even when the rack is full: the seventh gets index 6, finds no place,
        // and adds neither model nor sound. Take then goes from 7 to 6 and hides nothing, so six
        // stay visible.
        if (_capsules.ElementAtOrDefault(CapsuleCount++) is not { } place) return;
        place.SetActive(true);
        AudioController.CallTriggerAt(AudioController.BerryCapsulePlaceTrigger, _storageAudioSource);
    }

    /// <summary>Hides the last capsule.</summary>
    public void Take() => _capsules.ElementAtOrDefault(--CapsuleCount)?.SetActive(false);

    public override void AddFinishedProduct(FinishedProduct product)
    {
        base.AddFinishedProduct(product);
        AudioController.CallTriggerAt(AudioController.BerryBarPlaceTrigger, _storageAudioSource);
    }

    protected override void PlayWorkSound(float seconds) =>
        AudioController.CallTriggerWithDurationAt(AudioController.OvenProcessTrigger, _mainAudioSource, seconds);

    /// <summary>
    /// Runs within Build, when _building is set but this view is not yet added to its place.
    /// </summary>
    private protected override void BuildIntake()
    {
        new Gardener(_building).Put("production/tray.rack", Strip, RackNorth);
        var rack = Add("capsules", _building, new(Strip, PalletHeight, RackNorth));
        _storageAudioSource = _building.Parent!.Add(new CityAudioSource());
        _capsules = new SceneObject[InLayer * Layers];
        for (int i = 0; i < _capsules.Length; i++)
        {
            // Fills a layer from north to south, then the one above: index 4 gives layer 1 and 1 -
            // 1 = 0, so 1.65 up, in the middle.
            var capsule = _capsules[i] = Add("capsule", rack, new(0, i / InLayer * CapsuleWidth, (1 - i % InLayer) * CapsuleWidth), CapsuleScale);
            capsule.Pose.LocalAngles = new(0, 90, 0);
            capsule.Add(new ModelView { Model = "produce/capsule", Use = ModelUse.Travelling });
            capsule.SetActive(false);
        }
    }
}
