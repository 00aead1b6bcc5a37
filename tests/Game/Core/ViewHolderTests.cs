using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class ViewHolderTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Views_are_found_by_their_own_class_and_take_the_next_free_number()
    {
        Image first = new(), second = new();
        ViewHolder.AddView(first, 0);
        ViewHolder.AddView(second, 0);
        Assert.Equal([first, second], [ViewHolder.GetView<Image>(), ViewHolder.GetView<Image>(1)]);
        Assert.Equal([first, second], ViewHolder.GetAllViews<Image>());
        Assert.Null(ViewHolder.GetView<Graphic>());
    }

    [Fact]
    public void The_window_opened_first_is_told_whenever_at_most_one_is_left()
    {
        var told = new List<PanelBase?>();
        ViewHolder.OnFarPanelChange += told.Add;
        PanelBase far = new Window(), near = new Window();
        ViewHolder.PushPanel(far);
        ViewHolder.PushPanel(near);
        ViewHolder.PopPanel(near);
        ViewHolder.PopPanel();
        Assert.Null(ViewHolder.PopPanel());
        Assert.Equal([far, far, null, null], told);

        ViewHolder.Reset();
        ViewHolder.PushPanel(far);
        Assert.Equal(4, told.Count);
    }

    private sealed class Window : PanelBase
    {
        public override void Initialize() { }
    }
}
