using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The boxes beside a field, and the crane that loads them.</summary>
public sealed class FieldStorageView : StorageBase
{
    private static readonly CranePlan Crane = new(Stop: new(5.7f, 0, 0), Heading: 0, Rest: -9.5f);

    /// <summary>Makes the bay that a place is the middle of: z runs along it, and x to the road.</summary>
    public static void Build(SceneObject bay) => bay.Add(new FieldStorageView
    {
        _item = BoxDeck.Build(bay, side: -1, layers: 1),
        _craneMoving = CraneBase.Build<CraneMoving>(bay, Crane),
        AudioSource = bay.Add(new CityAudioSource()),
    });

    /// <summary>A picker has brought one more.</summary>
    public void AddCargo()
    {
        SetBoxesCount(_currentIndex + 1);
        AudioController.CallTriggerAt(AudioController.BerryBoxPlaceTrigger, AudioSource);
    }
}
