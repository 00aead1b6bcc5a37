using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// A crane between a store and the vehicle beside it. Its bridge rides along y, its trolley along x, and z points up, seen from the crane;
/// whatever it is asked to do, it does one move after another.
/// </summary>
public abstract partial class CraneBase : Component
{
    /// <summary>The bridge; on it the trolley, and on that the grabber.</summary>
    [SceneData] public Pose _crane = null!, _slider = null!, _graber = null!;

    /// <summary>Stretched from the trolley to the grabber.</summary>
    [SceneData] public Pose? _piston;

    /// <summary>What hangs from the grabber while the crane carries something.</summary>
    [SceneData] public SceneObject _box = null!;

    [SceneData] public CityAudioSource? _audioSource;

    /// <summary>Seconds for a move.</summary>
    [SceneData] public float _baseSpeed = .2f;

    /// <summary>How far above the foot of a box the grabber stops.</summary>
    [SceneData] public float _graberErrorRateY = 1;

    private readonly TweenChain _tweenChain = new();
    private readonly Chance _random = Chance.New();
    private float _pistonInitialAlpha;

    /// <summary>Where a vehicle stands under the crane.</summary>
    public abstract Pose Transport { get; }

    /// <summary>How high the grabber hangs at rest, seen from the trolley.</summary>
    protected float _graberStartPosZ { get; private set; }

    /// <summary>Carries a box between its holder and the vehicle; nothing happens without one.</summary>
    public abstract void TakeBox(Pose box, ICargoTransporter? vehicle);

    /// <summary>Goes back to where it waits, after the last box of a vehicle.</summary>
    public virtual void ResetCrane() { }

    protected override void OnCreate()
    {
        _graberStartPosZ = _graber.LocalPosition.Z;
        _pistonInitialAlpha = TrolleyToGrabber;
        _box.SetActive(false);
    }

    protected override void OnLate()
    {
        if (_piston is null) return;
        float stretch = TrolleyToGrabber / _pistonInitialAlpha;
        if (_piston.LocalScale.Z != stretch) _piston.LocalScale = new(1, 1, stretch);
    }

    /// <summary>Moves when all that was asked for before is done.</summary>
    protected void Then(Tween move) => _tweenChain.AddAndPlay(move);

    protected void Then(Action action) => _tweenChain.AddAndPlay(action);

    /// <summary>Where a piece would have to be, seen from what carries it.</summary>
    protected static Vector3 PlaceOf(Pose piece, Vector3 world) => piece.Object.Parent!.Pose.ToLocal(world);

    protected void MakeRandomSound()
    {
        if (_audioSource is null) Journal.Error($"Audio source for {Object.Name} not assigned");
        else AudioController.CallTriggerAt(_random.Value >= .5f ? "WarehouseCrane1" : "WarehouseCrane2", _audioSource);
    }

    private float TrolleyToGrabber => Vector3.Distance(_slider.Position, _graber.Position);
}
