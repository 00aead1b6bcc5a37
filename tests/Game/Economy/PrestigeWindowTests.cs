using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class PrestigeWindowTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Only_the_next_tier_can_be_built_and_only_while_that_is_allowed()
    {
        var canvas = SceneObject.Ui("canvas");
        canvas.Add<Canvas>();
        var window = Area.On(canvas, Theme.Factory).AddWindow<PrestigeWindow>();
        host.Add(canvas);
        int built = 0;
        window.SetBuildButtonCallback(() => built++);
        for (int tier = 1; tier <= 4; tier++) window.AddItem(new PrestigeTier(tier, $"Tier {tier}", "", ""), currentTier: 2);
        window.Activate();
        host.Pass(.5);

        var build = Assert.Single(window.Object.GetAllBelow<Button>(), button => button.Get<ButtonLook>()?.Label.Text == "Build");
        window.SetBuildButtonInteractable(3, false);
        host.Click(build);
        Assert.Equal(0, built);
        window.SetBuildButtonInteractable(3, true);
        host.Click(build);
        Assert.Equal(1, built);
    }
}
