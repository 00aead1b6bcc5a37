using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class PanelBaseTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly List<string> told = [];
    private readonly TestWindow first, second, over;
    private readonly Button background;

    public PanelBaseTests()
    {
        var canvas = SceneObject.Ui("canvas");
        canvas.Add<Canvas>();
        var area = Area.On(canvas, Theme.Factory);
        background = area.DarkBackground();
        (first, second, over) = (area.AddWindow<TestWindow>(), area.AddWindow<TestWindow>(), area.AddWindow<PopupOver>());
        var holder = canvas.Add(new PanelHolder { Panels = { first, second, over }, DarkBackground = background });
        holder.SetOnVisibleStatusListener(shown => told.Add(shown ? "hud" : "no hud"));
        host.Add(canvas);
        foreach (var (name, window) in new[] { ("first", first), ("second", second), ("over", over) })
        {
            window.SetOnOpenCallBack(() => told.Add($"{name} open"));
            window.SetOnCloseCallBack(() => told.Add($"{name} closed"));
        }
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_window_takes_the_place_of_all_others_and_closes_with_its_motion()
    {
        first.Activate();
        Assert.Equal(["no hud", "first open"], Told());
        host.Pass(.5);
        over.Activate();
        Assert.Same(first, ViewHolder.GetFarPanel);
        second.Activate();
        Assert.Same(second, ViewHolder.GetFarPanel);
        Assert.True(first.Activated && over.Activated);
        host.Pass(.3);
        Assert.False(first.Activated || over.Activated);
        Assert.Equal(["no hud", "over open", "no hud", "second open", "first closed", "over closed"], Told());

        second.Close();
        Assert.True(second.Activated && background.Object.ActiveSelf);
        Assert.Null(ViewHolder.CurrentPanel);
        host.Pass(.3);
        Assert.False(second.Activated || background.Object.ActiveSelf);
        Assert.Equal(["second closed", "hud"], Told());
    }

    [Fact]
    public void A_click_beside_a_window_or_on_its_cross_closes_it_unless_that_is_forbidden()
    {
        first.Activate();
        host.Step();
        first.ForbidClose(true);
        host.Click(new System.Numerics.Vector2(540, 10));
        host.Click(first.Frame.CloseButton);
        host.Pass(.3);
        Assert.True(first.Activated);

        first.ForbidClose(false);
        host.Click(new System.Numerics.Vector2(540, 10));
        host.Pass(.3);
        Assert.False(first.Activated);

        first.Activate();
        host.Pass(.3);
        host.Click(first.Frame.CloseButton);
        host.Pass(.3);
        Assert.False(first.Activated);
    }

    [Fact]
    public void A_click_on_its_frame_its_title_or_its_empty_content_leaves_a_window_open()
    {
        first.Activate();
        host.Pass(.3);
        foreach (var part in (Component[])[first.Frame, first.Frame.Title, first.Frame.Content]) host.Click(part);
        Assert.Same(first, ViewHolder.CurrentPanel);
    }

    [Fact]
    public void A_window_opened_fast_stands_in_its_first_frame_in_front_of_the_one_it_replaces()
    {
        second.Activate();
        host.Pass(.3);
        var tab = second.Frame.Content.Button("Tab").At(0, 0);
        tab.Clicked.Add(() =>
        {
            first.Activate();
            first.OpenFast();
        });
        host.Step();
        host.Click(tab);
        Assert.Equal(1, first.Pose.LocalScale.X);
        Assert.Same(first, Pointer.HitAll(TestHost.PointOf(first.Object))[0].GetAbove<PanelBase>());
    }

    [Fact]
    public void Closing_takes_its_time_after_a_fast_opening_and_a_second_request_does_not_begin_it_anew()
    {
        first.Activate();
        first.OpenFast();
        first.Close();
        host.Step(4);
        Assert.True(first.Activated);
        first.Close();
        host.Step(3);
        Assert.False(first.Activated);

        first.Activate();
        host.Pass(.5);
        Assert.True(first.Activated);
    }

    [Fact]
    public void A_single_listener_hears_one_opening_and_one_added_by_it_the_next()
    {
        int heard = 0;
        first.AddSingleOnOpen(() =>
        {
            heard++;
            first.AddSingleOnOpen(() => heard += 10);
        });
        for (int i = 0; i < 3; i++)
        {
            first.Activate();
            first.CloseInstant();
            if (i == 0) Assert.Equal(1, heard);
        }
        Assert.Equal(11, heard);
    }

    private string[] Told()
    {
        string[] all = [.. told];
        told.Clear();
        return all;
    }

    [Fact]
    public void A_window_that_opens_during_an_advert_leaves_the_other_where_it_can_be_closed()
    {
        first.Activate();
        ViewHolder.AdActive = true;
        second.Activate();
        ViewHolder.AdActive = false;

        second.CloseInstant();
        Assert.Same(first, ViewHolder.CurrentPanel);
    }

    private class TestWindow : PanelBase, ILayout
    {
        public WindowFrame Frame { get; private set; } = null!;

        public void Build(Area area) => Frame = area.Window("Title").At(22, 200);

        public override void Initialize() { }
    }

    private sealed class PopupOver : TestWindow
    {
        public PopupOver() => ReplaceOthers = false;
    }
}
