/*
 * Tests InputController without the town: one box in front of a camera, neighbours that answer for
 * the other controllers, and a listener for one layer. The constructor builds the camera first, as
 * the input asks for it through IGetCameraInstance and the place of the box is reckoned from its
 * ray. Each row then taps the box through Tap, first without a lesson and then once for each
 * lesson given.
 */
using System.Numerics;
using Velmora.Engine;
using static Velmora.Game.TutorialStep;

namespace Velmora.Game.Tests;

/// <summary>One thing in the middle of an empty world, and whether its feature hears of a tap on it.</summary>
public sealed class TapRoutingTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Neighbours _neighbours = new();
    private readonly InputController _input = new();
    private readonly SceneObject _thing = new("thing");

    public TapRoutingTests()
    {
        var view = _host.Add(MainCameraView.Build()).Get<MainCameraView>()!;
        _neighbours.Answer((IGetCameraInstance it) => it.MainCamera, _ => view);
        _neighbours.Surround(_input, _host.Add(InputView.Build()).Get<InputView>()!).Init();
        // Puts the box on the ray through the middle of the screen, 100 away from its origin, so a
        // press at Screen.Size / 2 hits it wherever the camera looks.
        _thing.Pose.Position = view.Camera.RayThrough(Screen.Size / 2).At(100);
        _thing.Add(new BoxCollider { Size = new Vector3(10) });
        _host.Add(_thing);
    }

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// The flag says whether the lessons of the row let the tap through. The same lesson can differ
    /// by layer: BuyOven passes taps on ManufacturingWindow and holds back those on Recycling.
    /// </summary>
    [Theory]
    [InlineData(TapLayer.Field, true, HirePickers, HireWaterers)]
    [InlineData(TapLayer.Transport, true, UpgradeTank, BuyOven)]
    [InlineData(TapLayer.ManufacturingWindow, true, BuyOven)]
    [InlineData(TapLayer.ManufacturingWindow, false, UpgradeTank)]
    [InlineData(TapLayer.Recycling, true, UpgradeTank)]
    [InlineData(TapLayer.Recycling, false, BuyOven)]
    [InlineData(TapLayer.Workshop, true, WorkshopConstructionEndStep)]
    [InlineData(TapLayer.Warehouse, false, BuyOven, HirePickers)]
    [InlineData(TapLayer.SalesManager, false, BuyOven)]
    public void A_feature_hears_of_taps_on_its_things_and_lessons_let_only_some_through(int layer, bool isLetThrough, params TutorialStep[] lessons)
    {
        SceneObject? heard = null;
        _input.Listen(layer, thing => heard = thing);
        // The box does not have the layer listened to yet, so a listener that heard this tap would
        // be hearing things of other layers.
        Tap(None);
        Assert.Null(heard);

        _thing.Layer = layer;
        Tap(None);
        Assert.Same(_thing, heard);
        foreach (var lesson in lessons)
        {
            // Cleared before each tap, else the thing heard in the round before would pass for a
            // new one.
            heard = null;
            Tap(lesson);
            Assert.Equal(isLetThrough, heard is not null);
        }
    }

    private void Tap(TutorialStep lesson)
    {
        _neighbours.Answer((ITutorialBehaviour it) => it.CurrentStep, lesson).Answer((ITutorialBehaviour it) => it.IsShowingTutorial, lesson != None);
        _host.Pass(1); // else it would be the second click of a pair
        _host.Press(Screen.Size / 2);
        // The test made this controller itself, so it calls Tick by hand, while the finger is
        // still down.
        _input.Tick();
        _host.Release(Screen.Size / 2);
    }
}
