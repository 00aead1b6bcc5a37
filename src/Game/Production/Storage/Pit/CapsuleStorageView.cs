using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A bay of the pit, where capsules wait under a crane. Its wall rises with the heap.</summary>
public sealed partial class CapsuleStorageView : StorageBase
{
    /// <summary>Seconds in which the wall moves.</summary>
    private const float WallsTransition = .15f;

    [SceneData] private Pose _storageWalls = null!;

    /// <summary>Where the wall stands for up to so many capsules; the lowest first.</summary>
    [SceneData] private (int Count, Vector3 Position)[] _wallsPositions = [];

    private int _wallStep;

    /// <summary>Seconds for each capsule that the crane lifts.</summary>
    [field: SceneData] public float LoadRate { get; private set; } = 1.2f;

    protected override ProducePoolType Produce => ProducePoolType.Capsule;

    public override void SetBoxesCount(int count)
    {
        AudioController.CallTriggerAt(AudioController.BerryCapsulePlaceTrigger, AudioSource);
        base.SetBoxesCount(count);
        UpdateWallsPosition();
    }

    private void UpdateWallsPosition()
    {
        int step = 0;
        while (step < _wallsPositions.Length - 1 && _wallsPositions[step].Count < _currentIndex) step++;
        if (step == _wallStep) return;
        _wallStep = step;
        _storageWalls.MoveLocalTo(_wallsPositions[step].Position, WallsTransition).With(Ease.Linear);
    }
}
