using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class WelcomeDialogTests : IDisposable
{
    private const double Reward = 7200;

    private readonly PlayedGame _game = new();
    private readonly double _start;

    public WelcomeDialogTests()
    {
        _start = _game.Money;
        _game.Kill(5 * 3600);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Whoever_presses_everything_is_paid_once()
    {
        _game.Game.Hard.AddHardCurrency("", "", "", 1000, "free");
        _game.Dialog.Accept();
        _game.Dialog.WatchAdvert();
        _game.Dialog.PayCrystals();
        _game.Dialog.Accept();
        _game.Host.Pass(2);
        Assert.Equal((Reward, 1000), (_game.Money - _start, _game.Game.Hard.HardCurrBalance));
        Assert.Null(_game.Dialog.Offered);
    }

    [Fact]
    public void Crystals_triple_the_reward_and_are_taken_once()
    {
        _game.Game.Hard.AddHardCurrency("", "", "", 1000, "free");
        _game.Dialog.PayCrystals();
        _game.Dialog.PayCrystals();
        _game.Dialog.WatchAdvert();
        _game.Host.Pass(2);
        Assert.Equal((3 * Reward, 980), (_game.Money - _start, _game.Game.Hard.HardCurrBalance));
        Assert.Null(_game.Dialog.Offered);
    }

    [Fact]
    public void It_says_how_long_the_factory_worked() =>
        Assert.Contains("Your factory worked for 2h, then took a nap", _game.Dialog.Texts);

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
        _game.Dialog.PayCrystals();
        Assert.Equal(("7.2k", 0), (_game.Dialog.Offered, _game.Money - _start));
    }
}
