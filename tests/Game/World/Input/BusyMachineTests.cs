/*
 * Checks which thing a click is meant for when a whole click, or several, falls into one frame.
 * The tests queue events straight in InputFeed with no step of the host between them, then let
 * Host.Step run twelve frames and look at ViewHolder.CurrentPanel. xUnit makes a new instance for
 * each test, so each has its own WorldGame, which the constructor lets run for a while before
 * anything is pressed.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>Clicks while frames last half a second: press and release are told late, and often together.</summary>
public sealed class BusyMachineTests : IDisposable
{
    private const double LongFrame = .5;

    private readonly WorldGame _game = new();

    public BusyMachineTests() => _game.Host.Pass(2);

    public void Dispose() => _game.Dispose();

    private static void ClickInOneFrame(Vector2 at)
    {
        InputFeed.Press(at);
        InputFeed.Release(at);
    }

    /// <summary>Where the town's ground is seen at a point of the screen.</summary>
    private Vector3 PlaceAt(Vector2 at)
    {
        var ray = _game.View.Camera.RayThrough(at);
        // The ray meets the ground where its height is zero: from a height of 100 with a direction
        // of -.5 in Y, that is 100 / .5 = 200 along it. A level ray would have no such point.
        return ray.At(-ray.Origin.Y / ray.Direction.Y);
    }

    [Theory]
    [InlineData(LongFrame)]
    [InlineData(TestHost.FrameLength)]
    public void Whoever_has_left_a_window_means_what_comes_to_light_behind_it(double frame)
    {
        var warehouse = _game.LookAt("warehouse");
        var dock = TestHost.PointOf(ViewHolder.GetView<ActivatePrestigeWindowButton>()!.Object);
        foreach (var (at, window) in new[] { (warehouse, typeof(WarehouseUiView)), (dock, typeof(PrestigeWindow)) })
        {
            var left = ViewHolder.GetView<TransportingWindow>()!;
            left.Activate();
            _game.Host.Pass(2);
            InputFeed.KeyDown(Key.Escape);
            InputFeed.KeyUp(Key.Escape);
            // Escape and the click are queued together, so the click was made while the left
            // window had not yet been closed by any frame. It must still open what stood behind.
            ClickInOneFrame(at);
            _game.Host.Step(12, frame);
            Assert.Equal(window, ViewHolder.CurrentPanel?.GetType());
            ViewHolder.CurrentPanel!.CloseInstant();
            _game.Host.Pass(2);
        }
    }

    [Fact]
    public void A_second_click_on_the_cross_does_not_reach_what_lies_behind_the_window()
    {
        var window = ViewHolder.GetView<TransportingWindow>()!;
        window.Activate();
        _game.Host.Pass(2);
        var at = TestHost.PointOf(window.Object.GetAllBelow<Button>().First(static button => button.Object.Name == "close").Object);
        // The warehouse now lies below the cross.
        var camera = _game.Game.Camera;
        // The difference of the two ground points is the shift that brings what is seen at one
        // point of the screen to the other.
        camera.SetPosition(camera.GetMovingObjectPosition() + PlaceAt(_game.LookAt("warehouse")) - PlaceAt(at));
        ClickInOneFrame(at);
        ClickInOneFrame(at);
        _game.Host.Step(12, LongFrame);
        Assert.Null(ViewHolder.CurrentPanel);
    }

    [Fact]
    public void A_click_made_before_a_window_could_be_seen_does_nothing_in_it()
    {
        var at = _game.LookAt("warehouse");
        _game.Host.Click(at);
        _game.Host.Pass(2);
        // Goes down the column at 540 in steps of 20, from 0 to 1900, for the first point where
        // the dark background is in front. A window must be open for this, hence the click before
        // it.
        var beside = Enumerable.Range(0, 96).Select(static row => new Vector2(540, 20 * row)).First(static point =>
            Pointer.HitAll(point) is [var front, ..] && front == PanelBase.DarkBackground?.Object);
        _game.Host.Click(beside);
        _game.Host.Pass(2);
        Assert.Null(ViewHolder.CurrentPanel);

        // The same click beside the window closed it above, when it could be seen. Queued in one
        // frame with the click that opens it, it must not.
        ClickInOneFrame(at);
        ClickInOneFrame(beside);
        _game.Host.Step(12, LongFrame);
        Assert.IsType<WarehouseUiView>(ViewHolder.CurrentPanel);
    }

    [Fact]
    public void A_click_means_what_was_under_the_mouse_when_it_was_pressed()
    {
        var at = _game.LookAt("warehouse");
        _game.Host.Press(at);
        _game.LookAt("pit");
        _game.Host.Release(at);
        Assert.IsType<WarehouseUiView>(ViewHolder.CurrentPanel);
    }
}
