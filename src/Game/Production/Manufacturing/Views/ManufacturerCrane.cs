using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// The crane of a slicer or a temperer: a trolley on a rail, which lifts one product from the stack in the south and sets it on the belt that
/// leads into its machine.
/// </summary>
public sealed partial class ManufacturerCrane : Component
{
    /// <summary>Seconds: for a move up or down, for one along the rail, and for the product's way on the belt.</summary>
    private const float Lift = .2f, Ride = .42f, Feed = .6f;

    private readonly Chance _random = Chance.New();

    /// <summary>Fetches the product that lies at a place; without a place it is loaded at once.</summary>
    /// <param name="onGrabbed">From then on the product hangs on the crane.</param>
    /// <param name="onLoaded">The product is on the belt, and the grabber is up again.</param>
    public void TakeProduct(Pose? product, Action onGrabbed, Action onLoaded)
    {
        if (product is null)
        {
            onGrabbed();
            onLoaded();
            return;
        }
        var from = Pose.ToLocal(product.Position);
        AudioController.CallTriggerAt(AudioController.CraneMovingTrigger(_random), _audioSource);
        new Sequence()
            .Append(_slider.MoveLocalZTo(from.Z, Ride).With(Ease.InOut))
            .Append(LowerTo(from.Y))
            .Call(() =>
            {
                _carried.Object.SetActive(true);
                onGrabbed();
            })
            .Append(_grabber.MoveLocalYTo(GrabberAtRest, Lift))
            .Append(_slider.MoveLocalZTo(Belt.Z, Ride).With(Ease.InOut))
            .Append(LowerTo(Belt.Y))
            .Call(SetDown)
            .Append(_grabber.MoveLocalYTo(GrabberAtRest, Lift))
            .Call(onLoaded)
            .Play();
    }

    /// <summary>Gives the product its colour; null for its own.</summary>
    public void Paint(Material? material) => _carried.Material = material;

    protected override void OnLate()
    {
        float stretch = -_grabber.LocalPosition.Y / PistonLength;
        if (_piston.LocalScale.Z != stretch) _piston.LocalScale = new(1, 1, stretch);
    }

    /// <param name="height">Of the product's foot above the ground.</param>
    private Tween LowerTo(float height) => _grabber.MoveLocalYTo(height + _grip - RailHeight, Lift);

    private void SetDown()
    {
        _carried.Object.SetActive(false);
        _onBelt.Material = _carried.Material;
        _onBelt.Pose.LocalPosition = Belt;
        _onBelt.Object.SetActive(true);
        _onBelt.Pose.MoveLocalTo(Belt + new Vector3(-BeltLength, 0, 0), Feed).With(Ease.InQuad).OnEnd(() => _onBelt.Object.SetActive(false));
    }
}
