using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class CurrencyControllerTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Neighbours _neighbours = new();
    private readonly List<double> _heard = [];

    public void Dispose() => _host.Dispose();

    [Fact]
    public void What_comes_in_and_goes_out_is_shown_counted_and_reported()
    {
        _neighbours.Answer((IPrestige it) => it.StartingSoftBalance, 150d);
        var money = Start(CityEventType.Sky);
        Assert.Equal(50, money.SoftCurrBalance);
        Assert.Equal(["ProcessActiveTaskChange Collect, SkySoft, SkySoft, 50", "ProcessActiveTaskChange Collect, None, Soft, 50"],
            _neighbours.Told());

        money.OnMedalsAdd += value => _heard.Add(value);
        money.AddManagerPointCurrency("shop", "pack", "", 40, "free", sendStats: true);
        money.AddMedalCurrency("workshop", "order", "print", 5);
        Assert.Equal([40], _heard);
        Assert.Equal(
        [
            "ProcessActiveTaskChange Collect, ManagerCoinsSky, ManagerCoinsSky, 40",
            "ProcessActiveTaskChange Collect, None, CoinsManagers, 40",
            "OnManagerPoints get, shop, pack, , 40, free",
            "OnPrestigeMedals get, workshop, order, print, 5",
        ], _neighbours.Told());

        money.OnCurrencyPurchase += value => _heard.Add(value);
        money.AddHardCurrency("shop", "pack", "small", 5, "cash");
        Assert.True(money.HardCurrencyPurchase("comeback", "comeback", "comeback", 5));
        Assert.Equal((0, 5), (money.HardCurrBalance, _heard[^1]));
        Assert.Equal(
        [
            "OnGoldAction Get, shop, pack, small, 5, cash", "SaveOnCloud", "OnGoldAction Spent, comeback, comeback, comeback, 5,", "Add 15, comeback",
        ], _neighbours.Told());

        money.AddParkSoftCurrency(7.9);
        Assert.True(money.ParkSoftCurrencyPurchase("park", "post", "", 3));
        Assert.True(money.ParkSoftCurrencyPurchase("park", "post", "kiosk", 4.9));
        Assert.Equal(["SaveOnCloud", "SaveOnCloud", "OnParkCreditsAction Spent, park, post, kiosk, 4"], _neighbours.Told());
    }

    [Theory]
    [InlineData(0, false, false, false, true, true)]
    [InlineData(8, true, true, true, true, true)]
    [InlineData(9, false, false, false, false, false)]
    public void A_price_is_paid_in_full_or_not_at_all(int price, bool soft, bool hard, bool medals, bool coins, bool credits)
    {
        var money = Start();
        money.AddSoftCurrency("", "", 8);
        money.AddHardCurrency("", "", "", 8, "");
        money.MedalCurrencyPurchase("", "", "", 22);
        money.AddManagerPointCurrency("", "", "", 8, "", false);
        money.AddParkSoftCurrency(8);
        bool[] paid =
        [
            money.SoftCurrencyPurchase(price), money.HardCurrencyPurchase("", "", "", price), money.MedalCurrencyPurchase("", "", "", price),
            money.ManagerPointCurrencyPurchase("", "", "", price, false), money.ParkSoftCurrencyPurchase("", "", "", price),
        ];
        Assert.Equal([soft, hard, medals, coins, credits], paid);
        double[] left = [money.SoftCurrBalance, money.HardCurrBalance, money.MedalBalance, money.MangerPointBalance, money.ParkSoftBalance];
        Assert.Equal(paid.Select(isPaid => isPaid ? 8d - price : 8), left);
    }

    [Fact]
    public void Every_tier_and_every_event_begins_with_money_of_its_own_and_leaves_the_rest()
    {
        _neighbours.Answer((IPrestige it) => it.StartingSoftBalance, 150d);
        var money = Start();
        Assert.Equal(150, money.SoftCurrBalance);
        money.AddHardCurrency("", "", "", 8, "");
        money.AddSoftCurrency("", "", 1000);
        Assert.Equal((1150, 8, 30), Balances(Start()));

        money = Start(CityEventType.Space);
        money.AddSoftCurrency("", "", 7);
        Assert.Equal((57, 8, 30), Balances(Start(CityEventType.Space)));
        _neighbours.Answer((ICityEvent it) => it.Type, CityEventType.Space);
        money = Start();
        money.ResetEventData(_neighbours.Get<ICityEvent>());
        Assert.Equal((50, 8, 30), Balances(Start(CityEventType.Space)));

        _neighbours.Answer((IPrestige it) => it.StartingSoftBalance, 400d);
        money.Reset();
        Assert.Equal((400, 8, 30), Balances(Start()));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Crystals_of_older_saves_move_once_even_when_the_game_was_killed_meanwhile(bool isKilled)
    {
        var db = new DataBaseController(CityEventType.None);
        new DbValue<int>(db, "currency.hard", 0, SaveType.CityIndependent).Save(77);
        Assert.Equal(77, Start().HardCurrBalance);
        db = new DataBaseController(CityEventType.None);
        if (isKilled) new DbValue<bool>(db, "currency.hardMigration", false, SaveType.CityIndependent).Save(false);
        Assert.Equal(77, Start().HardCurrBalance);
    }

    [Fact]
    public void Balances_stop_at_the_most_that_they_can_count()
    {
        var money = Start();
        money.AddHardCurrency("", "", "", int.MaxValue, "");
        money.AddHardCurrency("", "", "", 5, "");
        money.AddSoftCurrency("", "", double.MaxValue);
        money.AddSoftCurrency("", "", double.MaxValue);
        Assert.Equal((double.MaxValue, int.MaxValue, 30), Balances(money));
    }

    [Fact]
    public void Who_asks_for_a_balance_hears_it_at_once_and_then_once_for_every_change()
    {
        var money = Start();
        Action<double> listener = _heard.Add;
        money.AddSoftCurrencyListener(listener);
        money.AddSoftCurrencyListener(listener);
        money.AddSoftCurrencyIncreaseListener(value => _heard.Add(-value));
        money.AddSoftCurrency("", "", 3);
        money.InitForTutorial(2);
        money.InitForTutorial(10);
        Assert.Equal([0, 3, -3, 10], _heard);
    }

    private static (double Soft, int Hard, int Medals) Balances(CurrencyController money) =>
        (money.SoftCurrBalance, money.HardCurrBalance, money.MedalBalance);

    /// <summary>A new scene over the same save.</summary>
    private CurrencyController Start(CityEventType city = CityEventType.None)
    {
        var money = _neighbours.InCity(city).Surround(new CurrencyController());
        money.AcquireDatabase(new DataBaseController(city));
        money.Init();
        _neighbours.Told();
        money.LateInit();
        return money;
    }
}
