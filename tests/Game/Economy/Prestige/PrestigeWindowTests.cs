using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class PrestigeWindowTests : IDisposable
{
    private readonly PlayedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Whoever_pays_for_the_next_tier_gets_it_once()
    {
        var build = Open();
        game.Host.Click(build);
        Assert.Equal((1, 30), (game.Game.Prestige.CurrentTier, game.Game.Medals.MedalBalance));
        game.Game.Soft.AddSoftCurrency("", "", 3 * game.Game.Prestige.NextTierSoftCurrencyCost);
        game.Host.Click(build);
        if (build.Exists()) game.Host.Click(build);
        game.Host.Pass(5);
        Assert.Equal((2, 3000, 20), (game.Game.Prestige.CurrentTier, game.Money, game.Game.Medals.MedalBalance));
    }

    [Fact]
    public void The_ladder_shows_what_is_built_the_next_tier_and_a_mystery()
    {
        Open();
        var shown = Window.Object.GetAllBelow<PrestigePanelView>();
        Assert.Equal([1, 2, 3, -1], shown.Select(static panel => panel.Tier));
    }

    [Fact]
    public void A_long_ladder_opens_where_the_next_tier_is()
    {
        game.Game.Prestige.ChangeToLevel(9);
        game.Host.Pass(5);
        // From this tier on an event is always announced.
        ViewHolder.GetView<CityEventsWindow>()!.CloseInstant();
        var build = Open().Object;
        Assert.InRange(TestHost.PointOf(build).Y, 400, 1500);
        var next = Window.Object.GetAllBelow<PrestigePanelView>().Single(static panel => panel.Tier == 10);
        Assert.InRange(TestHost.PointOf(next.Object).Y, 700, 1100);
    }

    private static PrestigeWindow Window => ViewHolder.GetView<PrestigeWindow>()!;

    private Button Open()
    {
        game.Host.Click(ViewHolder.GetView<ActivatePrestigeWindowButton>()!);
        game.Host.Pass(1);
        return Window.ButtonSaying("build.prestige");
    }
}
