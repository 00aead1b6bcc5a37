/*
 * Lets the same player be away twice for the same time, first minimised and then with the window
 * open, and compares what each absence earned. Both rounds run in one game, so the second begins
 * with what the first left behind. Gain does a round: go to the place, read the purse, leave,
 * accept greetings, and read the purse again.
 */
using Velmora.Driver;
using static Velmora.Game.CityEventType;
using static Velmora.Game.Tests.ParkPlay;

namespace Velmora.Game.Tests;

public sealed class PresenceTests
{
    [Theory]
    [InlineData(None, 200)]
    [InlineData(None, 20, nameof(ActivateMiniGameButton))]
    [InlineData(None, 20, nameof(GoToParkButton))]
    [InlineData(None, 200, nameof(GoToParkButton))]
    [InlineData(Asia, 200)]
    [InlineData(Water, 20, nameof(ActivateDiceGameButton))]
    public void Wherever_the_player_was_an_open_window_brings_no_less_than_a_minimised_one(CityEventType city, int minutes, string? entrance = null)
    {
        using var game = new GameDriver(city == None ? Open(tier: 5) : new GameSetup { City = city });
        var minimised = Gain(() => game.Leave(minutes * 60));
        var open = Gain(() => game.LeaveOpen(minutes * 60));
        Assert.True(minimised.Money > 0);
        // A thousandth less is accepted: against 1000 earned minimised, 999 still passes.
        Assert.InRange(open.Money, minimised.Money * .999, double.MaxValue);
        Assert.InRange(open.Credits, minimised.Credits * .999, double.MaxValue);

        (double Money, double Credits) Gain(Action leave)
        {
            GoThere();
            var (money, credits) = (game.Purse.Money, game.Credits);
            leave();
            TakeGreetings();
            // The absence can end in another place, so the player goes back and accepts the
            // greetings waiting there before the purse is read.
            GoThere();
            TakeGreetings();
            if (game.Get<IParkCityState>().IsParkActive) game.Click(nameof(GoHomeButton));
            TakeGreetings();
            return (game.Purse.Money - money, game.Credits - credits);
        }

        void GoThere()
        {
            if (game.Get<IDataBase>().CurrentCityEvent != city) game.Enter(city);
            // An entrance out of sight is passed over, which lets GoThere be called again.
            if (entrance is null || !game.Sees(entrance)) return;
            game.Click(entrance);
            game.Pass(2);
            if (entrance == nameof(GoToParkButton) && !game.Get<IParkCityTradePosts>().IsParkTradePostBuilt(First)) game.Automate();
        }

        void TakeGreetings()
        {
            // Two seconds pass before each look, so a greeting that follows another is accepted
            // too.
            for (game.Pass(2); game.Window is WelcomeDialogView greeting; game.Pass(2)) game.Click($"{greeting.GetType().Name}/accept");
            game.CloseWindows();
        }
    }
}
