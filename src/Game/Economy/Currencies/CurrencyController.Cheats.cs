/*
 * Builds a tab of buttons and number fields that change the balances directly, past the methods
 * through which the game pays and spends. Give adds to a balance and Change replaces it; both then
 * refresh it, so what is on screen follows at once. Only the two helpers for soft money also raise
 * _softIncrease, since its listeners wait for amounts and a refresh tells them nothing.
 */
using System.Globalization;
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Money for testers. It is not reported and counts towards no task.</summary>
public sealed partial class CurrencyController
{
    private void AddCheats() => _cheats.RegisterTab(new CheatTab("Money",
        Button("4M Money", () => GiveSoft(4_000_000)),
        Button("Max Money", GiveMostSoft),
        Button("Add Crystals", GiveCrystals),
        Button("Add Lead tokens", GiveCoins),
        Button("Add Park soft", GiveCredits),
        Button("Add Prestige Medals", GiveMedals),
        Button("Clear money", ClearAll),
        Button("Add all money", () =>
        {
            GiveMostSoft();
            GiveCrystals();
            GiveCoins();
            GiveCredits();
            GiveMedals();
            Give(_miniGameTickets, 100);
        }),
        Field("Add Soft", GiveSoft),
        Field("Add Park Soft", value => Give(_parkSoft, Math.Truncate(value))),
        Field("Add Hard", value => Give(_hard, (int)value)),
        Field("Add MiniGame Tickets", value => Give(_miniGameTickets, (int)value))));

    private static ButtonCheatItem Button(string name, Action onClick) => new(name, onClick, new Colour(0, 128, 0));

    /// <summary>Takes no notice of anything but numbers.</summary>
    private static InputFieldCheatItem Field(string name, Action<double> give) => new(name, text =>
    {
        // The invariant culture reads 1.5 as one and a half whatever the device's language. A
        // negative number passes too: -5 takes 5 away.
        if (double.TryParse(text, CultureInfo.InvariantCulture, out double value)) give(value);
    });

    private static void Give<T>(Balance<T> balance, T value) where T : INumber<T>, IMinMaxValue<T>
    {
        // Balance.Add stops a gain at the largest number the type holds, so repeated presses
        // cannot wrap an int round to a negative one.
        balance.Add(value);
        balance.Refresh();
    }

    private static void Change<T>(Balance<T> balance, T value) where T : INumber<T>, IMinMaxValue<T>
    {
        balance.Set(value);
        balance.Refresh();
    }

    private void GiveSoft(double value)
    {
        Give(_soft, value);
        _softIncrease.Raise(value);
    }

    private void GiveMostSoft()
    {
        Change(_soft, double.MaxValue);
        _softIncrease.Raise(double.MaxValue);
    }

    /// <summary>
    /// Sets the balance, so a second press leaves it at 1,000,000 and a larger one shrinks to that.
    /// </summary>
    private void GiveCrystals() => Change(_hard, 1_000_000);

    private void GiveCoins() => Give(_managerPoints, 5_000_000);

    private void GiveCredits() => Give(_parkSoft, 50_000);

    private void GiveMedals() => Give(_medals, 50_000);

    private void ClearAll()
    {
        Change(_soft, 0);
        Change(_hard, 0);
        Change(_managerPoints, 0);
        Change(_medals, 0);
        Change(_parkSoft, 0);
        Change(_miniGameTickets, 0);
    }
}
