/*
 * Reads and sets the balances of the running game through its currency controllers. Every access
 * looks its controller up anew through Running.Get, so the one shared instance stores no balance
 * and follows the game into a new scene. Setters compare the wanted value with the present balance
 * and then spend or add, so they need a game whose controllers are there.
 */
using Velmora.Game;
using static Velmora.Driver.Running;

namespace Velmora.Driver;

/// <summary>The player's balances. Setting one gives or takes the difference, as a reward or a purchase would.</summary>
public sealed class Purse
{
    private const string Source = "cheat";

    private Purse() { }

    /// <summary>That of the game that is running.</summary>
    public static Purse Now { get; } = new();

    public double Money
    {
        get => Get<ISoftCurrency>().SoftCurrBalance;
        set
        {
            // Beside a large balance a small one would be lost in the difference.
            if (value < Money) Get<ISoftCurrency>().SoftCurrencyPurchase(Money);
            // Reads the balance again, after any spending above. Going from 500 to 20 spends all
            // 500, then finds 0 here and adds 20; going from 20 to 500 only adds 480.
            if (value > Money) Get<ISoftCurrency>().AddSoftCurrency(Source, Source, value - Money);
        }
    }

    public int Crystals
    {
        get => Get<IHardCurrency>().HardCurrBalance;
        set
        {
            // Amounts stay positive, since the direction picks the call: from 10 to 4 this spends
            // 6, and an equal value books nothing.
            if (value < Crystals) Get<IHardCurrency>().HardCurrencyPurchase(Source, Source, Source, Crystals - value);
            if (value > Crystals) Get<IHardCurrency>().AddHardCurrency(Source, Source, Source, value - Crystals, "free");
        }
    }

    public int Medals
    {
        get => Get<IMedalCurrency>().MedalBalance;
        set
        {
            if (value < Medals) Get<IMedalCurrency>().MedalCurrencyPurchase(Source, Source, Source, Medals - value);
            if (value > Medals) Get<IMedalCurrency>().AddMedalCurrency(Source, Source, Source, value - Medals);
        }
    }

    public int ManagerCoins
    {
        get => Get<IManagerPointCurrency>().MangerPointBalance;
        set
        {
            var coins = Get<IManagerPointCurrency>();
            if (value < ManagerCoins) coins.ManagerPointCurrencyPurchase(Source, Source, Source, ManagerCoins - value, sendStats: false);
            if (value > ManagerCoins) coins.AddManagerPointCurrency(Source, Source, Source, value - ManagerCoins, "free", sendStats: false);
        }
    }

    public int ChestTickets
    {
        get => Get<IMiniGameTicketsCurrency>().MiniGameTicketsBalance;
        set
        {
            var tickets = Get<IMiniGameTicketsCurrency>();
            if (value < ChestTickets) tickets.SpendMiniGameTickets(Source, Source, Source, ChestTickets - value);
            if (value > ChestTickets) tickets.AddMiniGameTicketsCurrency(Source, Source, Source, value - ChestTickets);
        }
    }

    /// <summary>They stand in for adverts.</summary>
    public int Coupons
    {
        get => Get<IAdSkipTickets>().TicketCount;
        // One call serves both directions, with a signed difference: from 5 to 3 it passes -2, and
        // an unchanged count passes 0.
        set => Get<IAdSkipTickets>().AddTickets(value - Coupons);
    }
}
