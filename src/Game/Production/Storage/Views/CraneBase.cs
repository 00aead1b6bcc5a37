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
    [SceneData] public Pose _piston = null!;

    /// <summary>What hangs from the grabber while the crane carries something.</summary>
    [SceneData] public SceneObject _box = null!;

    /// <summary>Seconds for a move.</summary>
    [SceneData] protected float _baseSpeed = .2f;

    [SceneData] private CityAudioSource _audioSource = null!;

    /// <summary>How far above the foot of its load the grabber stops.</summary>
    [SceneData] private float _graberErrorRateY;

    /// <summary>Where along its rails the bridge waits for the next vehicle.</summary>
    [SceneData] private float _rest;

    private readonly TweenChain _tweenChain = new();
    private readonly Chance _random = Chance.New();

    /// <summary>A vehicle for each piece that is still to be put on it or taken off it.</summary>
    private readonly List<ICargoTransporter> _served = [];

    private int _loads;
    private float _graberStartPosZ, _pistonInitialAlpha;

    /// <summary>Where a vehicle stands under the crane.</summary>
    [field: SceneData] public Pose Transport { get; private set; } = null!;

    /// <summary>It has something to fetch or to set down.</summary>
    public bool IsCarrying => _loads > 0;

    private float TrolleyToGrabber => Vector3.Distance(_slider.Position, _graber.Position);

    /// <summary>Carries one piece between a place of the store and a vehicle.</summary>
    /// <param name="atHolder">Called when the grabber is at the store's place.</param>
    public abstract void TakeBox(Pose holder, ICargoTransporter vehicle, Action atHolder);

    /// <summary>Goes back to where it waits, after the last piece of a vehicle.</summary>
    public void ResetCrane() => _tweenChain.AddAndPlay(new Sequence().Append(Smooth(_crane.MoveLocalYTo(_rest, _baseSpeed))).Call(MakeRandomSound));

    protected override void OnCreate()
    {
        _graberStartPosZ = _graber.LocalPosition.Z;
        _pistonInitialAlpha = TrolleyToGrabber;
        _box.SetActive(false);
    }

    protected override void OnLate()
    {
        float stretch = TrolleyToGrabber / _pistonInitialAlpha;
        if (_piston.LocalScale.Z != stretch) _piston.LocalScale = new(1, 1, stretch);
    }

    /// <summary>From the store to the first place of the vehicle that is free and not promised to another piece.</summary>
    protected void Load(Pose holder, ICargoTransporter vehicle, Action atHolder)
    {
        int place = vehicle.LoadedCount + Promise(vehicle);
        Carry(holder.Position, atHolder, CargoPosition(vehicle, place), () =>
        {
            _served.Remove(vehicle);
            vehicle.AddCargoAtPlace(place);
        });
    }

    /// <summary>The piece that was loaded last, from the vehicle to the store. Nothing happens when there is none.</summary>
    protected void Unload(Pose holder, ICargoTransporter vehicle, Action atHolder)
    {
        if (vehicle.LoadedCount <= Promised(vehicle)) return;
        int place = vehicle.LoadedCount - 1 - Promise(vehicle);
        Carry(CargoPosition(vehicle, place), () =>
        {
            _served.Remove(vehicle);
            vehicle.RemoveCargoFromPlace(place);
        }, holder.Position, atHolder);
    }

    /// <summary>The grabber has risen with its load, or without.</summary>
    protected virtual void OnRaised(Sequence moves, bool isLoaded) { }

    /// <summary>How many pieces were promised before this one.</summary>
    private int Promise(ICargoTransporter vehicle)
    {
        int before = Promised(vehicle);
        _served.Add(vehicle);
        return before;
    }

    private int Promised(ICargoTransporter vehicle) => _served.Count(served => served == vehicle);

    /// <summary>Where a place of the vehicle is once that stands under the crane; it may still be sliding there.</summary>
    private Vector3 CargoPosition(ICargoTransporter vehicle, int place)
    {
        var cargo = vehicle.GetCargoPosition(place).Position;
        return vehicle is Component { Pose: var body } ? Transport.ToWorld(body.ToLocal(cargo) * body.LocalScale) : cargo;
    }

    /// <summary>All moves of one piece are one sequence, so that they take the same time in long frames as in short ones.</summary>
    private void Carry(Vector3 from, Action grab, Vector3 to, Action drop)
    {
        _loads++;
        var moves = new Sequence();
        Reach(moves, from, grab, isLoaded: true);
        Reach(moves, to, drop + (() => _loads--), isLoaded: false);
        _tweenChain.AddAndPlay(moves);
    }

    private void Reach(Sequence moves, Vector3 place, Action there, bool isLoaded)
    {
        var onRails = Pose.ToLocal(place);
        moves.Append(Smooth(_crane.MoveLocalYTo(onRails.Y, 2 * _baseSpeed)))
            .Join(Smooth(_slider.MoveLocalXTo(onRails.X, 2 * _baseSpeed)))
            .Append(Smooth(_graber.MoveYTo(place.Y + _graberErrorRateY, _baseSpeed)))
            .Call(() => _box.SetActive(isLoaded))
            .Call(there)
            .Call(MakeRandomSound)
            .Append(Smooth(_graber.MoveLocalZTo(_graberStartPosZ, _baseSpeed)));
        OnRaised(moves, isLoaded);
    }

    private static Tween Smooth(Tween move) => move.With(Ease.InOut);

    private void MakeRandomSound() => AudioController.CallTriggerAt(AudioController.CraneMovingTrigger(_random), _audioSource);
}
