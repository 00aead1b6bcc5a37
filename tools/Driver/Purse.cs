using Velmora.Game;

namespace Velmora.Driver;

/// <summary>The player's balances. Setting one gives or takes the difference, as a reward or a purchase would.</summary>
public sealed class Purse(GameDriver game)
{
    private const string Source = "cheat";

    public double Money
    {
        get => game.Get<ISoftCurrency>().SoftCurrBalance;
        set
        {
            // Beside a large balance a small one would be lost in the difference.
            if (value < Money) game.Get<ISoftCurrency>().SoftCurrencyPurchase(Money);
            if (value > Money) game.Get<ISoftCurrency>().AddSoftCurrency(Source, Source, value - Money);
        }
    }

    public int Crystals
    {
        get => game.Get<IHardCurrency>().HardCurrBalance;
        set
        {
            if (value < Crystals) game.Get<IHardCurrency>().HardCurrencyPurchase(Source, Source, Source, Crystals - value);
            if (value > Crystals) game.Get<IHardCurrency>().AddHardCurrency(Source, Source, Source, value - Crystals, "free");
        }
    }

    public int Medals
    {
        get => game.Get<IMedalCurrency>().MedalBalance;
        set
        {
            if (value < Medals) game.Get<IMedalCurrency>().MedalCurrencyPurchase(Source, Source, Source, Medals - value);
            if (value > Medals) game.Get<IMedalCurrency>().AddMedalCurrency(Source, Source, Source, value - Medals);
        }
    }

    public int ManagerCoins
    {
        get => game.Get<IManagerPointCurrency>().MangerPointBalance;
        set
        {
            var coins = game.Get<IManagerPointCurrency>();
            if (value < ManagerCoins) coins.ManagerPointCurrencyPurchase(Source, Source, Source, ManagerCoins - value, sendStats: false);
            if (value > ManagerCoins) coins.AddManagerPointCurrency(Source, Source, Source, value - ManagerCoins, "free", sendStats: false);
        }
    }
}
