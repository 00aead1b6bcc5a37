using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class RecyclingTankView
{
    private const int Stock = 9, BoxesInRow = 3;

    /// <summary>The tank is a little smaller than its place and stands back, so that its stock is seen before it.</summary>
    private const float TankSize = .82f, MoneyHeight = 19;

    private static readonly Vector3 TankPlace = new(-1.4f, 0, -1.8f);

    /// <summary>Boxes are stacked in the east, capsules lie in a row along the track in the north.</summary>
    private static readonly Vector3[]
        BoxPlaces = [.. Enumerable.Range(0, Stock).Select(static i => new Vector3(6.4f, i / BoxesInRow * 1.75f, 2.4f - i % BoxesInRow * 2.5f))],
        CapsulePlaces = [.. Enumerable.Range(0, Stock).Select(static i => new Vector3(5.2f - i * 1.5f, .2f, 7.2f))];

    /// <summary>Makes a tank of a landmark, which has a site and a part for what is built.</summary>
    public static void Build(SceneObject landmark, int id)
    {
        var site = landmark.Find(Landmarks.Site)!;
        var built = landmark.Find(Landmarks.Built)!;
        var platform = new SceneObject("marked out", site);
        new Gardener(platform).Put("place/builders_site", 0, 0, scale: 1.15f);
        platform.SetActive(false);

        var stand = new SceneObject("tank", built);
        stand.Pose.LocalPosition = TankPlace;
        stand.Pose.LocalScale = new(TankSize);
        FactoryAnimation[] grades = [.. Enumerable.Range(0, Machines.Grades).Select(grade => Machines.Tank(stand, grade))];
        foreach (var higher in grades.Skip(1)) higher.Object.SetActive(false);

        var money = new SceneObject("money", built);
        money.Pose.LocalPosition = TankPlace with { Y = MoneyHeight };
        landmark.Add(new RecyclingTankView
        {
            Id = id,
            _tankVariants = grades,
            _built = built,
            _groundObject = site,
            _platformObject = platform,
            _buyBuildingIconView = BuyBuildingIconView.Build(landmark, "production/tank"),
            _comingSign = ComingSiteSign.Build(landmark, "production/tank"),
            _boxes = TankStockView.Build(built, ProducePoolType.BerryBox, AudioController.BerryBoxPlaceTrigger, scale: .66f, yaw: 0, BoxPlaces),
            _capsules = TankStockView.Build(
                built, ProducePoolType.Capsule, AudioController.BerryCapsulePlaceTrigger, scale: .78f, yaw: 0, CapsulePlaces),
            _hop = Hop.Build(landmark, "produce/capsule", scale: .78f),
            _textMoney = money.Add(new TextMoneyEffectContainer()),
            _mainAudioSource = landmark.Add(new CityAudioSource()),
        });
    }
}
