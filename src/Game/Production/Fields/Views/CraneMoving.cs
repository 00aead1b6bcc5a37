using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The crane of a field: it loads boxes onto trucks.</summary>
public sealed class CraneMoving : CraneBase
{
    /// <summary>Where the bridge waits for the next truck.</summary>
    public const float Rest = 13;

    /// <summary>The grabber as it holds a box, and as it waits.</summary>
    private static readonly Vector3 Straight = Vector3.Zero, Across = new(0, 0, 90);

    [SceneData] public Pose _transport = null!;

    public override Pose Transport => _transport;

    public override void TakeBox(Pose box, ICargoTransporter? vehicle)
    {
        if (vehicle is null) return;
        int place = vehicle.LoadedCount;
        Vector3 from = box.Position, to = vehicle.GetCargoPosition(place).Position;

        Then(_crane.MoveLocalYTo(PlaceOf(_crane, from).Y, _baseSpeed));
        Then(_slider.MoveLocalXTo(PlaceOf(_slider, from).X, _baseSpeed));
        Then(_graber.MoveYTo(from.Y + _graberErrorRateY, _baseSpeed));
        Then(() =>
        {
            _box.SetActive(true);
            box.Object.SetActive(false);
        });
        Then(MakeRandomSound);
        Then(_graber.MoveLocalZTo(_graberStartPosZ, _baseSpeed));
        Then(_graber.TurnTo(Straight, _baseSpeed / 2));

        Then(_slider.MoveLocalXTo(PlaceOf(_slider, to).X, _baseSpeed));
        Then(_crane.MoveLocalYTo(PlaceOf(_crane, to).Y, _baseSpeed));
        Then(_graber.MoveYTo(to.Y + _graberErrorRateY, _baseSpeed));
        Then(() =>
        {
            vehicle.AddCargoAtPlace(place);
            _box.SetActive(false);
        });
        Then(MakeRandomSound);
        Then(_graber.MoveLocalZTo(_graberStartPosZ, _baseSpeed));
        Then(_graber.TurnTo(Across, _baseSpeed / 2));
    }

    public override void ResetCrane()
    {
        Then(_graber.TurnTo(Across, _baseSpeed / 2));
        Then(_crane.MoveLocalYTo(Rest, _baseSpeed));
        Then(MakeRandomSound);
    }
}
