/*
 * Drives the complete game through GameDriver and checks which window is on top, what Escape and
 * quick clicks reach, and how the HUD follows. Tests get views from the driver, act on them or
 * click at them, and let game time pass so that opening and closing can finish before they look at
 * the current window. One test starts a second game with a setup of its own, and another damages a
 * package on disk and restarts.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>How windows and the HUD get along in the whole game.</summary>
public sealed class WindowsTogetherTests : IDisposable
{
    private readonly GameDriver _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Another_window_opens_over_the_welcome_dialog_instead_of_closing_it()
    {
        var (welcome, other) = (_game.Get<WelcomeDialogViewBase>(), _game.Get<PrestigeWindow>());
        welcome.Activate();
        other.Activate();
        _game.Pass(1);
        Assert.Same(other, _game.Window);
        // A later sibling is drawn on top, so the order has to agree with what the game calls its
        // current window.
        Assert.True(other.Object.SiblingIndex > welcome.Object.SiblingIndex);
        other.Close();
        _game.Pass(1);
        Assert.Same(welcome, _game.Window);
    }

    /// <summary>However long the player has looked at the window, and however soon the click comes.</summary>
    [Fact]
    public void A_quick_player_who_closes_a_window_reaches_the_next_button_with_his_next_click()
    {
        string[] buttons = [nameof(ActivateShopWindowButton), nameof(ActivateProductionWindowButton), nameof(ActivatePrestigeWindowButton)];
        // The points are taken once, while no window is open; later clicks go to the place on the
        // screen and hit whatever lies there, as a finger would.
        var places = buttons.ToDictionary(name => name, name => TestHost.PointOf(_game.Find(name)));
        // Three buttons, two times of looking and three pauses make 18 rounds. The rounds with a
        // pause of .2 close the window by Escape, the others by its close button.
        foreach (var (i, name) in buttons.Index())
            foreach (double look in (double[])[.4, 3])
                foreach (double pause in (double[])[.07, .2, .4])
                {
                    _game.Host.Click(places[name]);
                    _game.Pass(look);
                    var first = _game.Window!;
                    if (pause == .2) _game.Host.Press(Key.Escape);
                    else _game.Host.Click(first.Object.GetBelow<WindowFrame>()!.CloseButton);
                    _game.Pass(pause);
                    // The remainder leads from the last button back to the first, so the next
                    // window differs from the one just closed.
                    _game.Host.Click(places[buttons[(i + 1) % buttons.Length]]);
                    _game.Pass(1);
                    Assert.NotNull(_game.Window);
                    Assert.NotSame(first, _game.Window);
                    // Whatever is still open is closed, so that the next round starts from the
                    // bare HUD.
                    _game.CloseWindows();
                    _game.Pass(1);
                }
    }

    [Fact]
    public void Escape_closes_what_the_player_has_opened_on_a_window_before_the_window()
    {
        using var game = new GameDriver(new GameSetup { Tier = 4 });
        game.Click(nameof(ActivatePlayerOfficeInventory));
        var office = game.Get<PlayerOfficeInventoryWindow>();
        foreach (string menu in (string[])["sort", "info"])
        {
            game.Click($"{nameof(PlayerOfficeInventoryWindow)}/{menu}");
            AssertStaysOpen();
        }
        game.Click($"{nameof(CurrenciesDropdown)}/button");
        AssertStaysOpen();
        game.Host.Press(Key.Escape);
        game.Pass(1);
        Assert.Null(game.Window);

        // Lets the menu open, presses Escape and expects the office to remain. Had the menu not
        // opened, Escape would have closed the window, so this also proves that the click worked.
        void AssertStaysOpen()
        {
            game.Pass(1);
            game.Host.Press(Key.Escape);
            game.Pass(1);
            Assert.Same(office, game.Window);
        }
    }

    [Fact]
    public void The_money_comes_down_when_the_hud_is_hidden_as_its_window_closes()
    {
        var (window, money) = (_game.Get<PrestigeWindow>(), _game.Get<CurrencyPanelView>());
        window.OpenFast();
        window.Activate();
        _game.Host.Step();
        // Makes sure that the window stands still, so that the instant close does not meet a
        // running opening.
        Assert.False(window.IsAnimating);
        window.CloseInstant();
        // The HUD is hidden in the same frame in which the window closes; the money panel must not
        // stay behind on its own.
        _game.Get<PanelHolder>().SetActiveTrulyAllHUDButtons(false);
        _game.Pass(1);
        Assert.False(money.Object.ActiveInScene);
    }

    [Fact]
    public void The_city_of_an_event_has_boosters_and_dice_too()
    {
        var (hud, dice) = (_game.Get<ActivateButtonsHolder>(), _game.Get<ActivateDiceGameButton>());
        hud.SetCurrentCityEvent(CityEventType.Sky);
        hud.SetLocation(GameLocation.Factory);
        dice.SetVisible(true);
        Assert.True(dice.Object.ActiveInScene && hud.Object.GetBelow<SideOffersPanel>() is { Object.ActiveInScene: true });
    }

    [Fact]
    public void A_damaged_package_is_replaced_in_the_same_run()
    {
        // The error has to be announced first, because the damaged package is expected to report
        // one that names it.
        _game.ExpectError("location_main");
        string package = Path.Combine(Host.DataFolder!, "AssetBundles", "location_main");
        // The package is overwritten while the game is down, so the restart meets the garbage and
        // must still end with a location view.
        _game.Kill(meanwhile: () => File.WriteAllText(package, "garbage"));
        Assert.NotNull(ViewHolder.GetView<LocationView>());
    }
}
