using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>How windows and the HUD get along in the whole game.</summary>
public sealed class WindowsTogetherTests : IDisposable
{
    private readonly GameDriver game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Another_window_opens_over_the_welcome_dialog_instead_of_closing_it()
    {
        var (welcome, other) = (game.Get<WelcomeDialogViewBase>(), game.Get<PrestigeWindow>());
        welcome.Activate();
        other.Activate();
        game.Pass(1);
        Assert.Same(other, game.Window);
        Assert.True(other.Object.SiblingIndex > welcome.Object.SiblingIndex);
        other.Close();
        game.Pass(1);
        Assert.Same(welcome, game.Window);
    }

    [Fact]
    public void The_money_comes_down_when_the_hud_is_hidden_as_its_window_closes()
    {
        var (window, money) = (game.Get<PrestigeWindow>(), game.Get<CurrencyPanelView>());
        window.OpenFast();
        window.Activate();
        game.Host.Step();
        Assert.False(window.IsAnimating);
        window.CloseInstant();
        game.Get<PanelHolder>().SetActiveTrulyAllHUDButtons(false);
        game.Pass(1);
        Assert.False(money.Object.ActiveInScene);
    }

    [Fact]
    public void The_city_of_an_event_has_boosters_and_dice_too()
    {
        var (hud, dice) = (game.Get<ActivateButtonsHolder>(), game.Get<ActivateDiceGameButton>());
        hud.SetCurrentCityEvent(CityEventType.Sky);
        hud.SetLocation(GameLocation.Factory);
        dice.SetVisible(true);
        Assert.True(dice.Object.ActiveInScene && hud.Object.GetBelow<SideOffersPanel>() is { Object.ActiveInScene: true });
    }

    [Fact]
    public void A_damaged_package_is_replaced_in_the_same_run()
    {
        game.ExpectError("location_main");
        string package = Path.Combine(Host.DataFolder!, "AssetBundles", "location_main");
        game.Kill(meanwhile: () => File.WriteAllText(package, "garbage"));
        Assert.NotNull(ViewHolder.GetView<LocationView>());
    }
}
