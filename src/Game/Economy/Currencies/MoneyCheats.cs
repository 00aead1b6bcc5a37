/*
 * Builds the debug tab through which testers raise, replace or empty the balances. Each button or
 * field ends in Give, which adds to a balance, or in Change, which sets it; both refresh the
 * balance afterwards. Soft money that is given also goes to softIncrease, so that those who listen
 * for income hear of it, while clearing raises nothing there.
 */
using System.Globalization;
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Money for testers. It is not reported and counts towards no task.</summary>
internal sealed class MoneyCheats(
    Balance<double> soft, Balance<double> parkSoft, Balance<int> hard, Balance<int> managerPoints, Balance<int> medals, Balance<int> miniGameTickets,
    Listeners<double> softIncrease)
{
    public CheatTab MakeTab() => new("Money",
        Button("4M Money", () => GiveSoft(4_000_000)),
        Button("Max Money", GiveMostSoft),
        Button("Add Crystals", GiveCrystals),
        Button("Add Lead tokens", GiveCoins),
        Button("Add Park soft", GiveCredits),
        Button("Add Prestige Medals", GiveMedals),
        Button("Clear money", ClearAll),
        Button("Add all money", () =>
        {
            // Soft money and crystals are set to fixed sums, the other four are added to, so a
            // second press raises only those four.
            GiveMostSoft();
            GiveCrystals();
            GiveCoins();
            GiveCredits();
            GiveMedals();
            Give(miniGameTickets, 100);
        }),
        Field("Add Soft", GiveSoft),
        Field("Add Park Soft", value => Give(parkSoft, Math.Truncate(value))),
        Field("Add Hard", value => Give(hard, (int)value)),
        Field("Add MiniGame Tickets", value => Give(miniGameTickets, (int)value)));

    public void GiveMostSoft()
    {
        // Listeners hear the full double.MaxValue, not the difference from the old balance.
        Change(soft, double.MaxValue);
        softIncrease.Raise(double.MaxValue);
    }

    private static ButtonCheatItem Button(string name, Action onClick) => new(name, onClick, new Colour(0, 128, 0));

    /// <summary>Takes no notice of anything but numbers.</summary>
    private static InputFieldCheatItem Field(string name, Action<double> give) => new(name, text =>
    {
        // The invariant culture makes the dot the decimal sign on every device: "2.5" gives 2.5,
        // but "1,5" gives 15, since the comma only groups digits. Negative numbers pass.
        if (double.TryParse(text, CultureInfo.InvariantCulture, out double value) && double.IsFinite(value)) give(value);
    });

    private static void Give<T>(Balance<T> balance, T value) where T : INumber<T>, IMinMaxValue<T>
    {
        balance.Add(value);
        balance.Refresh();
    }

    private static void Clear<T>(Balance<T> balance) where T : INumber<T>, IMinMaxValue<T> => Change(balance, T.Zero);

    private static void Change<T>(Balance<T> balance, T value) where T : INumber<T>, IMinMaxValue<T>
    {
        balance.Set(value);
        balance.Refresh();
    }

    private void GiveSoft(double value)
    {
        Give(soft, value);
        softIncrease.Raise(value);
    }

    /// <summary>
    /// Sets instead of adding, so a larger balance falls to this sum.
    /// </summary>
    private void GiveCrystals() => Change(hard, 1_000_000);

    private void GiveCoins() => Give(managerPoints, 5_000_000);

    private void GiveCredits() => Give(parkSoft, 50_000);

    private void GiveMedals() => Give(medals, 50_000);

    private void ClearAll()
    {
        Clear(soft);
        Clear(hard);
        Clear(managerPoints);
        Clear(medals);
        Clear(parkSoft);
        Clear(miniGameTickets);
    }
}
