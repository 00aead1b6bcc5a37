using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class WelcomeDialogTests : IDisposable
{
    private const double Reward = 7200;

    private readonly PlayedGame game = new();
    private readonly double start;

    public WelcomeDialogTests()
    {
        start = game.Money;
        game.Kill(5 * 3600);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Whoever_presses_everything_is_paid_once()
    {
        game.Game.Hard.AddHardCurrency("", "", "", 1000, "free");
        game.Dialog.Accept();
        game.Dialog.WatchAdvert();
        game.Dialog.PayCrystals();
        game.Dialog.Accept();
        game.Host.Pass(2);
        Assert.Equal((Reward, 1000), (game.Money - start, game.Game.Hard.HardCurrBalance));
        Assert.Null(game.Dialog.Offered);
    }

    [Fact]
    public void Crystals_triple_the_reward_and_are_taken_once()
    {
        game.Game.Hard.AddHardCurrency("", "", "", 1000, "free");
        game.Dialog.PayCrystals();
        game.Dialog.PayCrystals();
        game.Dialog.WatchAdvert();
        game.Host.Pass(2);
        Assert.Equal((3 * Reward, 980), (game.Money - start, game.Game.Hard.HardCurrBalance));
        Assert.Null(game.Dialog.Offered);
    }

    [Fact]
    public void The_club_is_offered_until_the_player_has_joined()
    {
        var window = (WelcomeDialogView)ViewHolder.GetView<WelcomeDialogViewBase>()!;
        var banner = window.Object.GetBelow<VipClubOfferBanner>()!.Object;
        Assert.NotNull(banner.GetBelow<Button>());
        window.SetVipClubBought(true, isEventCityOrPark: false, VipClubType.Permanent);
        Assert.Null(banner.GetBelow<Button>());
    }

    [Fact]
    public void Too_few_crystals_change_nothing()
    {
        game.Dialog.PayCrystals();
        Assert.Equal(("7.2k", 0), (game.Dialog.Offered, game.Money - start));
    }
}
