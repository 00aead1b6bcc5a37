using System.Numerics;
using Velmora.Engine;
using static Velmora.Game.TutorialStep;

namespace Velmora.Game.Tests;

/// <summary>One thing in the middle of an empty world, and who hears of a tap on it.</summary>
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
        IAwakeEntities[] fleets = [_neighbours.Get<IAwakeEntities>()];
        _neighbours.Surround(_input, _host.Add(InputView.Build()).Get<InputView>()!, fleets).Init();
        _thing.Pose.Position = view.Camera.RayThrough(Screen.Size / 2).At(100);
        _thing.Add(new BoxCollider { Size = new Vector3(10) });
        _host.Add(_thing);
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(10, None, "OpenWindow")]
    [InlineData(10, BuyOven, "OpenWindow")]
    [InlineData(12, None, "ProcessInput")]
    [InlineData(12, WorkshopConstructionEndStep, "ProcessInput")]
    [InlineData(12, BuyOven, "")]
    [InlineData(14, None, "OpenWindow")]
    [InlineData(14, BuyOven, "")]
    [InlineData(15, None, "TryClaimVipManagerReward Hard")]
    [InlineData(21, None, "TryClaimVipManagerReward CardTrees")]
    [InlineData(22, None, "TryClaimVipManagerReward CardWorkshop")]
    [InlineData(23, None, "TryClaimVipManagerReward Module")]
    [InlineData(24, None, "TryClaimVipManagerReward CardSales")]
    [InlineData(24, BuyOven, "")]
    [InlineData(17, None, "EnableDecorationsWindow")]
    [InlineData(18, None, "ActivateInventoryWindow False")]
    [InlineData(0, None, "")]
    public void The_layer_tells_whom_a_tap_is_for_and_lessons_let_only_some_through(int layer, TutorialStep lesson, string told) =>
        Assert.Equal(told, Tap(layer, lesson));

    [Theory]
    [InlineData(ManufacturingType.Slicing, None, "EnableView 1, Slicing")]
    [InlineData(ManufacturingType.Slicing, BuyOven, "")]
    [InlineData(ManufacturingType.Oven, BuyOven, "EnableView 1, Oven")]
    [InlineData(ManufacturingType.Oven, UpgradeTank, "")]
    public void A_machine_asks_for_its_window_unless_a_lesson_is_about_something_else(ManufacturingType type, TutorialStep lesson, string told)
    {
        _thing.Add(new ManufacturerView { Id = 1, ManufacturingType = type });
        Assert.Equal(told, Tap(TapLayer.ManufacturingWindow, lesson));
    }

    [Fact]
    public void So_does_a_tank()
    {
        const string Window = "EnableView 1, Recycling";
        _thing.Add(new RecyclingTankView { Id = 1 });
        Assert.Equal([Window, Window, ""], ((TutorialStep[])[None, UpgradeTank, BuyOven]).Select(lesson => Tap(TapLayer.Recycling, lesson)));
    }

    [Theory]
    [InlineData(true, true, "WakeByHand")]
    [InlineData(true, false, "SnapToTransportingWindowItem FieldToBoxesDepotTransport")]
    [InlineData(false, true, "SnapToTransportingWindowItem FieldToBoxesDepotTransport")]
    public void A_truck_wakes_its_own_fleet_or_shows_it(bool isOwn, bool sleeps, string told)
    {
        _thing.Add(new BerryTruckView { Enabled = false });
        _neighbours.Answer((IAwakeEntities it) => it.HasEntity(null!), isOwn).Answer((IAwakeEntities it) => it.NeedsAwaking(null), sleeps);
        Assert.Equal(told, Tap(TapLayer.Transport));
    }

    [Fact]
    public void The_investor_makes_an_offer_only_while_he_waits()
    {
        Assert.Equal("", Tap(TapLayer.Investor));
        _neighbours.Answer((IInvestor it) => it.IsInteractable, _ => true);
        Assert.Equal("ShowOffer", Tap(TapLayer.Investor));
    }

    [Fact]
    public void A_trade_post_hears_of_its_taps_itself()
    {
        int taps = 0;
        _thing.Add<CityBuildingView>().SetTapCallback(() => taps++);
        Assert.Equal(("", 1), (Tap(TapLayer.ParkTradePost), taps));
    }

    private string Tap(int layer, TutorialStep lesson = None, Vector2? at = null)
    {
        _host.Pass(1); // else it would be the second click of a pair
        _thing.Layer = layer;
        _neighbours.Answer((ITutorialBehaviour it) => it.CurrentStep, lesson).Answer((ITutorialBehaviour it) => it.IsShowingTutorial, lesson != None);
        _host.Press(at ?? Screen.Size / 2);
        _input.Tick();
        _host.Release(at ?? Screen.Size / 2);
        return string.Join("; ", _neighbours.Told());
    }
}
