using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A bay of the depot, where boxes wait under a crane.</summary>
public sealed class RecyclingBoxStorageView : StorageBase
{
    private static readonly CranePlan Crane = new(Stop: new(-5.1f, 0, 0), Heading: 0, Rest: -7, MoveSeconds: .3f);

    [SceneData] private Hop _hop = null!;

    /// <summary>What the depot counts, and the boxes that the crane has set down a moment before it counts them too.</summary>
    private int _counted, _setDown;

    /// <summary>Seconds for each box that a truck brings.</summary>
    [field: SceneData] public float LoadRate { get; private set; } = 2.5f;

    /// <summary>Makes the bay that a place is the middle of: z runs along it, and x away from the road.</summary>
    public static void Build(SceneObject bay) => bay.Add(new RecyclingBoxStorageView
    {
        _item = BoxDeck.Build(bay, side: 1, layers: 2),
        _craneMoving = CraneBase.Build<CraneMovingBigStorage>(bay, Crane),
        AudioSource = bay.Add(new CityAudioSource()),
        _hop = Hop.Build(bay, "produce/box", scale: .85f),
    });

    /// <summary>The crane fetches the last box of a truck.</summary>
    public void AddCargoFrom(ICargoTransporter truck) => _craneMoving.TakeBox(HolderAt(_currentIndex).Pose, truck, () =>
    {
        _setDown++;
        base.SetBoxesCount(_counted + _setDown);
    });

    public override void SetBoxesCount(int count)
    {
        if (count > _counted) _setDown = 0;
        _counted = count;
        base.SetBoxesCount(_counted + _setDown);
    }

    /// <summary>The box that has just left its place jumps onto a loader.</summary>
    public void HandOver(ICargoTransporter loader, double seconds) =>
        _hop.Play(HolderAt(_currentIndex).Pose.Position, loader.GetCargoPosition(loader.LoadedCount).Position, seconds);
}
