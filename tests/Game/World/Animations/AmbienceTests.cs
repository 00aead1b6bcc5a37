/*
 * Checks the small movements that enliven the world: sky layers, gear wheels, glittering things
 * and lamps. Each test puts one component on a bare object in a TestHost, lets frames or seconds
 * pass and compares the pose or the light with a value worked out from the settings. Nothing moves
 * between steps, so a change only shows after the next one.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class AmbienceTests : IDisposable
{
    private readonly TestHost _host = new();

    /// <summary>The first layer is glued to the camera, the others stay behind by their shares.</summary>
    [Theory]
    [InlineData(.3f, .7f, 70, 30)]
    [InlineData(0, 2, 100, 0)]
    public void The_layers_of_a_sky_go_along_with_the_camera_by_their_shares(float second, float third, float secondGoes, float thirdGoes)
    {
        // A layer goes 1 minus its blend of the camera's way: .3 of 100 gives 70. A blend of 2
        // counts as 1, so that layer stays at 0 and does not run backwards.
        var view = _host.Add(MainCameraView.Build()).Get<MainCameraView>()!;
        var city = new SceneObject("city");
        EventSkyBackground.Build(city, CityEventType.Sky);
        var sky = _host.Add(city).GetBelow<EventSkyBackground>()!;
        (sky.L2ShiftBlend, sky.L3ShiftBlend) = (second, third);
        _host.Step();
        var start = view.Camera.Pose.Position;

        view.MovingObject.Pose.LocalPosition += new Vector3(100, 0, 0);
        _host.Step();
        Assert.Equal([100, secondGoes, thirdGoes], Ways());

        var dice = _host.Add(new SceneObject("dice camera")).Add(new Camera());
        dice.Pose.LocalPosition = start + new Vector3(7, 0, 0);
        // The new camera stands 7 from the start. After the switch all layers meet there, whatever
        // their shares and however far the first camera had gone.
        sky.DiceGameCam = dice;
        sky.SwitchCam(true);
        _host.Step();
        Assert.Equal([7, 7, 7], Ways());

        IEnumerable<float> Ways() => sky.Object.Children.Select(layer => MathF.Round(layer.Pose.Position.X - start.X, 2));
    }

    [Fact]
    public void A_gear_wheel_turns_forward_and_back_with_its_carriage_but_not_sideways()
    {
        var carriage = new SceneObject("carriage");
        var wheel = new SceneObject("wheel", carriage);
        wheel.Add(new RotateGearWheel { Speed = 60 });
        _host.Add(carriage);
        _host.Step();

        // The angle adds up over the three calls, so their order matters. Ten frames forward at
        // two degrees each give 20, ten sideways leave it at 20, and five back bring it to 10.
        Assert.Equal(20, AfterWay(new(0, 0, .1f)), .1f);
        Assert.Equal(20, AfterWay(new(.1f, 0, 0)), .1f);
        Assert.Equal(10, AfterWay(new(0, 0, -.1f), frames: 5), .1f);

        float AfterWay(Vector3 step, int frames = 10)
        {
            for (int i = 0; i < frames; i++)
            {
                carriage.Pose.LocalPosition += step;
                _host.Step();
            }
            return wheel.Pose.Angles.Z;
        }
    }

    [Fact]
    public void What_glitters_grows_and_shrinks_while_it_turns()
    {
        var star = _host.Add(new SceneObject("star"));
        // The scale follows a sine: after one second the phase is a quarter turn and the scale 2,
        // after two it is half a turn and the scale 0. The turning is 90 degrees a second, so 180
        // by then. Near zero the sine is steepest, hence the wider tolerance.
        star.Add(new RotateScale { Z = 90, Speed = MathF.PI / 2, Magniute = 2 });
        _host.Pass(1);
        Assert.Equal(2, star.Pose.LocalScale.X, .05f);
        _host.Pass(1);
        Assert.Equal(0, star.Pose.LocalScale.X, .2f);
        Assert.Equal(180, star.Pose.Angles.Z, 5f);
    }

    [Fact]
    public void A_lamp_flickers_above_its_own_light_again_and_again()
    {
        var lamp = _host.Add(new SceneObject("fire")).Add(new Lamp { Intensity = .5f });
        lamp.Object.Add(new LightAnimation
        {
            FlickeringSpeed = 2, FlickeringAmp = 3, FlickeringCurve = Curve.Through(Ease.Linear, (0, 0), (.5, 1), (1, 0)),
        });
        var seen = new List<float>();
        for (int i = 0; i < 60; i++)
        {
            _host.Step();
            seen.Add(lamp.Intensity);
        }
        Assert.Equal(.5f, seen.Min(), .01f);
        // The top is .5 + 3. Four flickers in 60 frames are 15 frames each, so the light changes
        // by about .4 a frame, and the nearest frame can miss the peak by .2.
        Assert.Equal(3.5f, seen.Max(), .21f);
        // Counts the times the light rises through 2, the middle between .5 and 3.5: one for each
        // flicker.
        Assert.Equal(4, seen.Zip(seen.Skip(1)).Count(static pair => pair.First < 2 && pair.Second >= 2));
    }

    public void Dispose() => _host.Dispose();
}
