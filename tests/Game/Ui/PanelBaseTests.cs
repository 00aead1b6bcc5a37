using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class PanelBaseTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly List<string> _told = [];
    private readonly TestWindow _first, _second, _over;
    private readonly Button _background;

    public PanelBaseTests()
    {
        var canvas = SceneObject.Ui("canvas");
        canvas.Add<Canvas>();
        var area = Area.On(canvas, Theme.Factory);
        _background = area.DarkBackground();
        (_first, _second, _over) = (area.AddWindow<TestWindow>(), area.AddWindow<TestWindow>(), area.AddWindow<PopupOver>());
        var holder = canvas.Add(new PanelHolder { Panels = { _first, _second, _over }, DarkBackground = _background });
        holder.SetOnVisibleStatusListener(shown => _told.Add(shown ? "hud" : "no hud"));
        _host.Add(canvas);
        foreach (var (name, window) in new[] { ("first", _first), ("second", _second), ("over", _over) })
        {
            window.SetOnOpenCallBack(() => _told.Add($"{name} open"));
            window.SetOnCloseCallBack(() => _told.Add($"{name} closed"));
        }
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_window_takes_the_place_of_all_others_and_closes_with_its_motion()
    {
        _first.Activate();
        Assert.Equal(["no hud", "first open"], Told());
        _host.Pass(.5);
        _over.Activate();
        Assert.Same(_first, ViewHolder.GetFarPanel);
        _second.Activate();
        Assert.Same(_second, ViewHolder.GetFarPanel);
        Assert.True(_first.Activated && _over.Activated);
        _host.Pass(.3);
        Assert.False(_first.Activated || _over.Activated);
        Assert.Equal(["no hud", "over open", "no hud", "second open", "first closed", "over closed"], Told());

        _second.Close();
        Assert.True(_second.Activated && _background.Object.ActiveSelf);
        Assert.Null(ViewHolder.CurrentPanel);
        _host.Pass(.3);
        Assert.False(_second.Activated || _background.Object.ActiveSelf);
        Assert.Equal(["second closed", "hud"], Told());
    }

    [Fact]
    public void A_window_is_not_filled_ahead_while_the_next_scene_is_still_being_made()
    {
        EntryPoint.GameLoaded = true;
        _first.Rehearse(() => _told.Add("filled"));
        _host.Step(5);
        Assert.Empty(Told());
    }

    [Fact]
    public void A_click_beside_a_window_or_on_its_cross_closes_it_unless_that_is_forbidden()
    {
        _first.Activate();
        _host.Pass(.6);
        _first.ForbidClose(true);
        _host.Click(new System.Numerics.Vector2(540, 10));
        _host.Click(_first.Frame.CloseButton);
        _host.Pass(.3);
        Assert.True(_first.Activated);

        _first.ForbidClose(false);
        _host.Click(new System.Numerics.Vector2(540, 10));
        _host.Pass(.3);
        Assert.False(_first.Activated);

        _first.Activate();
        _host.Pass(.6);
        _host.Click(_first.Frame.CloseButton);
        _host.Pass(.3);
        Assert.False(_first.Activated);
    }

    [Fact]
    public void A_click_on_its_frame_its_title_or_its_empty_content_leaves_a_window_open()
    {
        _first.Activate();
        _host.Pass(.3);
        foreach (var part in (Component[])[_first.Frame, _first.Frame.Title, _first.Frame.Content]) _host.Click(part);
        Assert.Same(_first, ViewHolder.CurrentPanel);
    }

    [Fact]
    public void A_window_opened_fast_stands_in_its_first_frame_in_front_of_the_one_it_replaces()
    {
        _second.Activate();
        _host.Pass(.6);
        var tab = _second.Frame.Content.Button("Tab").At(0, 0);
        tab.Clicked.Add(() =>
        {
            _first.Activate();
            _first.OpenFast();
        });
        _host.Step();
        _host.Click(tab);
        Assert.Equal(1, _first.Pose.LocalScale.X);
        Assert.Same(_first, Pointer.HitAll(TestHost.PointOf(_first.Object))[0].GetAbove<PanelBase>());
    }

    [Fact]
    public void Closing_takes_its_time_after_a_fast_opening_and_a_second_request_does_not_begin_it_anew()
    {
        _first.Activate();
        _first.OpenFast();
        _first.Close();
        _host.Step(4);
        Assert.True(_first.Activated);
        _first.Close();
        _host.Step(3);
        Assert.False(_first.Activated);

        _first.Activate();
        _host.Pass(.5);
        Assert.True(_first.Activated);
    }

    [Fact]
    public void A_single_listener_hears_one_opening_and_one_added_by_it_the_next()
    {
        int heard = 0;
        _first.AddSingleOnOpen(() =>
        {
            heard++;
            _first.AddSingleOnOpen(() => heard += 10);
        });
        for (int i = 0; i < 3; i++)
        {
            _first.Activate();
            _first.CloseInstant();
            if (i == 0) Assert.Equal(1, heard);
        }
        Assert.Equal(11, heard);
    }

    private string[] Told()
    {
        string[] all = [.. _told];
        _told.Clear();
        return all;
    }

    [Fact]
    public void A_window_that_opens_during_an_advert_leaves_the_other_where_it_can_be_closed()
    {
        _first.Activate();
        ViewHolder.AdActive = true;
        _second.Activate();
        ViewHolder.AdActive = false;

        _second.CloseInstant();
        Assert.Same(_first, ViewHolder.CurrentPanel);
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
