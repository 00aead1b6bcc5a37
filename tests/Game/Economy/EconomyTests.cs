namespace Velmora.Game.Tests;

public sealed class EconomyTests
{
    [Fact]
    public void The_same_play_ends_with_the_same_sums()
    {
        var first = Play();
        Assert.Equal((2, 3000, 20), first[^1]);
        Assert.Equal(first, Play());
    }

    [Fact]
    public void The_way_to_the_next_tier_calls_while_it_can_be_paid()
    {
        using var game = new PlayedGame();
        var button = ViewHolder.GetView<ActivatePrestigeWindowButton>()!;
        Assert.False(button.IsShowing);
        game.Game.Soft.AddSoftCurrency("", "", game.Game.Prestige.NextTierSoftCurrencyCost);
        Assert.True(button.IsShowing);
        game.Game.Medals.MedalCurrencyPurchase("", "", "", 21);
        Assert.False(button.IsShowing);
    }

    [Fact]
    public void A_move_to_the_next_tier_that_is_cut_short_goes_on_at_the_next_start()
    {
        using var game = new PlayedGame();
        game.Game.Soft.AddSoftCurrency("", "", game.Game.Prestige.NextTierSoftCurrencyCost + 1);
        game.OnReset = game.MarkMoment;
        game.Game.Prestige.UpgradePrestige();
        game.OnReset = null;
        game.KillAtMoment();
        game.Host.Pass(5);
        Assert.Equal((2, 3000, 20), (game.Game.Prestige.CurrentTier, game.Money, game.Game.Medals.MedalBalance));
        game.Kill();
        Assert.False(game.Game.Prestige.PrestigeWasPerformed);
    }

    [Fact]
    public void The_town_of_the_next_scene_has_grown_with_the_tier()
    {
        using var game = new PlayedGame();
        foreach (var (tier, wall) in ((int, string)[])[(3, "warehouse wall 2"), (6, "warehouse wall 3"), (1, "warehouse wall 1")])
        {
            game.Game.Prestige.ChangeToLevel(tier);
            game.Host.Pass(5);
            Assert.True(ViewHolder.GetView<LocationView>()!.Object.FindChildRecursive(wall)!.ActiveInScene);
        }
    }

    /// <summary>Earns, leaves, comes back, takes the reward, and moves up as soon as possible. Tells the sums after every visit.</summary>
    private static List<(int Tier, double Money, int Medals)> Play()
    {
        using var game = new PlayedGame { Income = 10_000_000 };
        var sums = new List<(int Tier, double Money, int Medals)>();
        while (game.Game.Prestige.CurrentTier == 1 && sums.Count < 10)
        {
            for (int second = 0; second < 60; second++)
            {
                game.Host.Pass(1);
                game.Game.Soft.AddSoftCurrency("oven", "production", game.Income / 60);
            }
            if (sums.Count % 2 == 0) game.Leave(1500);
            else game.Kill(8 * 3600);
            if (sums.Count == 1) game.Dialog.WatchAdvert();
            else game.Dialog.Accept();
            game.Host.Pass(3);
            game.Game.Prestige.UpgradePrestige();
            game.Host.Pass(5);
            sums.Add((game.Game.Prestige.CurrentTier, game.Money, game.Game.Medals.MedalBalance));
        }
        return sums;
    }
}
