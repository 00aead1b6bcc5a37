using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class DiceGameRoot
{
    /// <summary>How far the land reaches below the ring.</summary>
    private const float LandDepth = 5;

    /// <summary>Far below the city, where no other camera looks.</summary>
    private static readonly Vector3 Place = new(0, -999, 0);

    /// <summary>Gives the location of a city its board, before its <see cref="LocationView"/> is built.</summary>
    public static void Build(SceneObject location, CityEventType city) =>
        new SceneObject("dice game", location).Add(new DiceGameRoot { City = city }).Object.SetActive(false);

    private void Furnish()
    {
        Pose.LocalPosition = Place;
        Object.Add(new Surroundings { Light = City.LowerName() });
        // The land stays between two visits, so that it is lit and drawn only once.
        new SceneObject("land", Object).Add(new ModelView { Model = "stage/dice.land" }).Pose.LocalPosition = -Vector3.UnitY * LandDepth;
        new SceneObject("sights", Object).Add(new ModelView { Model = "stage/dice.sights" });
        DiceCountry.Build(Object, City);
        _sounds = new DiceSounds(Object);
        _camera = DiceGameCamera.Build(Object);
        ViewHolder.GetView<EventSkyBackground>()?.DiceGameCam = _camera.Camera;

        _moving = new SceneObject("board", Object);
        _moving.SetActive(false);
        Car = DiceGameCar.Build(_moving, _sounds);
        Cubes = Dices.Build();
        Circle = DiceGameCircle.Build(_moving, Car, Cubes, _sounds);
        _light = DirectionalLightView.Build(_moving);
        Object.SetActive(true);
    }
}
