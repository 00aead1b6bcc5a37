/*
 * Checks small parts of the HUD on a simulated screen: a button with a timer, tooltips, the
 * pointer that leads to a place, and a progress bar. The constructor puts a canvas into a test
 * host, and the tests add their parts to it through the shared area, except for one pointer test
 * that builds the main canvas. Layout and animation move on when the host steps or lets time pass,
 * so a test must do that before it reads a result of theirs. xUnit makes a new instance for each
 * case, so no case meets the parts of another.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class WidgetTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Area _area;

    public WidgetTests()
    {
        var canvas = SceneObject.Ui("canvas");
        canvas.Add(new Canvas());
        _area = Area.On(canvas, Theme.Factory);
        _host.Add(canvas);
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_button_that_waits_opens_by_itself_and_says_so_once()
    {
        var waiting = _area.Add<ButtonWithTimer>().At(0, 0, 300, 108, Corner.Middle);
        var button = waiting.Object.GetBelow<Button>()!;
        int ended = 0;
        var clicks = new List<int>();
        GameTime.Cache();
        waiting.Init(7, GameTime.Now.AddSeconds(90), clicks.Add, () => ended++);
        _host.Step();
        _host.Click(button);
        Assert.Equal((false, 0), (button.Interactable, ended));

        // The end moves into the past, which spares the test the 90 seconds; the next pass ends
        // the wait, unlocks the button and clears EndTime.
        waiting.SetEndTime(GameTime.Now.SubtractSeconds(1));
        _host.Pass(1);
        _host.Click(button);
        Assert.Equal((true, 1, null), (button.Interactable, ended, waiting.EndTime));
        // A single 7, the number given to Init, shows that the click during the wait was not
        // passed on.
        Assert.Equal([7], clicks);
    }

    [Fact]
    public void Only_one_tooltip_is_open_and_it_keeps_to_the_screen()
    {
        var (left, right) = (_area.Add<TooltipButton>().At(0, 300), _area.Add<TooltipButton>().At(0, 300, from: Corner.TopRight));
        foreach (var tooltip in (TooltipButton[])[left, right]) tooltip.Say(Phrase.Plain("A few words that need two lines in their bubble"));
        _host.Step();
        right.SetActive(true);
        _host.Step();
        var bubble = right.Object.GetBelow<Sign>()!.Rect;
        Assert.True(bubble.ToScreen(bubble.High).X <= Screen.Width);

        var low = _area.Info(Phrase.Plain("Words below a button that lies at the foot of the screen")).At(0, 20, from: Corner.Bottom);
        _host.Step();
        right.SetActive(false);
        low.SetActive(true);
        _host.Step();
        bubble = low.Object.GetBelow<Sign>()!.Rect;
        // Screen Y grows upwards, so the lower edge of the bubble must lie above the upper edge of
        // its button: at the foot of the screen it opens upwards.
        Assert.True(bubble.ToScreen(bubble.Low).Y > low.Rect.ToScreen(low.Rect.High).Y);
        low.SetActive(false);
        right.SetActive(true);

        // While the right tooltip is open, the first call leaves the left one without a sign; it
        // takes a second call to open it.
        left.SetActive(true);
        Assert.Null(left.Object.GetBelow<Sign>());
        left.SetActive(true);
        Assert.NotNull(left.Object.GetBelow<Sign>());
    }

    /// <summary>
    /// With Size 100 as half the height, a 1920 by 1080 window shows about 100 * 1920 / 1080 = 178
    /// to either side, so x = 150 is in view and x = -300 is not. A target at y = -70 is inside the
    /// camera's picture too, but the HUD covers it, so the pointer counts it as not seen and rises
    /// to the given height.
    /// </summary>
    [Theory]
    [InlineData(150, 60, true)]
    [InlineData(-300, 0, false)]
    [InlineData(0, -50, true)]
    [InlineData(0, -70, false, 356f)]
    [InlineData(-150, -60, false, 502f)]
    public void In_a_wide_window_a_pointer_stands_at_its_edge_or_over_the_hud_for_what_is_not_to_be_seen(
        float x, float y, bool isInView, float? aboveFoot = null)
    {
        Screen.SetPixels(1920, 1080);
        var eye = new SceneObject("camera");
        var camera = eye.Add(new Camera { Size = 100 });
        _host.Add(eye);
        _host.Add(MainCanvas.Build(Theme.Factory));
        _host.Step();
        var pointer = ViewHolder.GetView<PointerButton>()!;

        pointer.Setup(camera, new Vector3(0, 0, 100), new Vector3(x, y, 100));
        Assert.Equal(isInView, pointer.AnimatorEnabled);
        // The anchored position counts from the middle of the parent, so half the parent's size
        // turns it into a distance from the foot or from the nearer side.
        var (half, place) = (pointer.Object.Parent!.Rect.Size / 2, pointer.Rect.AnchoredPosition);
        if (aboveFoot is { } height) Assert.Equal(height, half.Y + place.Y, .1);
        else Assert.Equal(isInView, half.X - MathF.Abs(place.X) > 206);
    }

    /// <summary>
    /// The second case alone hides the pointer: its target is in sight and the park behaviour does
    /// not show itself over a building there. The third uses the same behaviour but is shown, as
    /// its target is out of sight.
    /// </summary>
    [Theory]
    [InlineData(0, 0, true, true)]
    [InlineData(0, 0, false, false)]
    [InlineData(-200, 0, false, true)]
    [InlineData(200, -500, true, true)]
    public void A_pointer_shows_the_way_and_over_a_building_in_sight_only_if_it_shall(float x, float y, bool toWarehouse, bool isShown)
    {
        var eye = new SceneObject("camera");
        var camera = eye.Add(new Camera { Size = 100 });
        _host.Add(eye);
        var pointer = _area.Add<PointerButton>();
        pointer.Initialize();
        _host.Step();
        int clicks = 0;
        pointer.RegisterBehaviour(new FactoryPointerBehaviour(() => clicks++));
        pointer.RegisterBehaviour(new ParkPointerBehaviour(static () => { }));
        if (toWarehouse) pointer.SwitchBehaviour<FactoryPointerBehaviour>();
        else pointer.SwitchBehaviour<ParkPointerBehaviour>();

        pointer.Setup(camera, new Vector3(0, 0, 100), new Vector3(x, y, 100));
        Assert.Equal((isShown, x == 0), (pointer.Object.ActiveSelf, pointer.AnimatorEnabled));
        Assert.InRange(pointer.Rect.AnchoredPosition.X, -335, 335);
        // Adding 360 before the remainder makes -90 and 270 the same angle.
        if (x < 0) Assert.Equal(270, (pointer.ImagePrimary.Rect.LocalAngles.Z + 360) % 360, .1);

        _host.Pass(.2);
        // The counter belongs to the factory behaviour, so the click is tried just where that one
        // is chosen.
        if (!toWarehouse) return;
        Assert.Equal(x == 0, pointer.ImagePrimary.Rect.AnchoredPosition.Y > 0);
        _host.Click(pointer.ImagePrimary);
        Assert.Equal(1, clicks);
    }

    /// <summary>
    /// A maximum of 0 gives an empty bar instead of a division by zero; 12 of 10 is cut to 1 and -3
    /// of 10 to 0.
    /// </summary>
    [Theory]
    [InlineData(5, 0, 0)]
    [InlineData(12, 10, 1)]
    [InlineData(-3, 10, 0)]
    [InlineData(7, 10, .7)]
    public void A_bar_is_never_less_than_empty_or_more_than_full(double current, double max, double share)
    {
        var level = _area.Object.Add(new ProgressBar { Bar = _area.Bar() });
        level.SetBar(current, max);
        _host.Pass(.5);
        // Single also fails if the bar gets a second image with a horizontal fill.
        Assert.Equal(share, level.Object.GetAllBelow<Image>().Single(image => image.FillKind == FillKind.Horizontal).Fill, .001);
    }
}
