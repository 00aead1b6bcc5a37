using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class KitTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Area _area;

    public KitTests() => _area = _host.AddCanvas();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_button_is_as_wide_as_its_words_until_somebody_decides_its_width()
    {
        var row = _area.Row().At(0, 0);
        Button first = row.Button("Build"), second = row.Button("Build a warehouse");
        _host.Step();
        Assert.True(first.Rect.Size.X < second.Rect.Size.X);

        var label = second.Get<ButtonLook>()!.Label;
        float wide = label.Rect.Size.X;
        row.Sized(width: 400);
        _host.Step();
        Assert.Equal(400, first.Rect.Size.X + 14 + second.Rect.Size.X, 1f);
        Assert.True(label.Rect.Size.X < wide && label.Rect.Size.X < second.Rect.Size.X);
    }

    [Fact]
    public void A_copied_part_lives_a_life_of_its_own()
    {
        var row = _area.Card();
        row.Button("Buy");
        var copy = SceneObject.Copy(row, _area.Object);
        var (button, copied) = (row.Object.GetBelow<Button>()!, copy.Object.GetBelow<Button>()!);
        copied.Interactable = false;
        copied.Get<ButtonLook>()!.Label.Text = "Bought";
        _host.Step();
        Assert.Equal("Buy", button.Get<ButtonLook>()!.Label.Text);
        Assert.Same(TextStyles.Find("button/green"), button.Get<ButtonLook>()!.Label.Style);
        Assert.NotSame(button.Get<ButtonLook>(), copied.Get<ButtonLook>());
    }

    [Fact]
    public void A_click_on_a_tab_shows_its_page_and_hides_the_others()
    {
        var frame = _area.Window("Production").At(22, 190);
        var tabs = frame.AddTabs((null, "Machines"), (null, "Transport"));
        int told = -1;
        tabs.Changed.Add(tab => told = tab);
        _host.Step();
        _host.Click(tabs[1]);
        Assert.Equal((1, false, true), (told, tabs.Page(0).Object.ActiveSelf, tabs.Page(1).Object.ActiveSelf));
    }

    [Fact]
    public void An_option_is_chosen_from_the_open_list()
    {
        var choice = _area.DropDown(["English", "Deutsch"]).At(40, 40);
        _host.Step();
        _host.Click(choice);
        _host.Step();
        _host.Click(TestHost.PointOf(choice.Object) - new System.Numerics.Vector2(0, 144));
        Assert.Equal((1, "Deutsch", false), (choice.Index, choice.Caption!.Text, choice.IsOpen));
    }
}
