using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>What is sold to a player who has ten thousand coins.</summary>
public sealed class TransportSaleTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly TransportingWindow window;
    private readonly TransportingPanelController shop;
    /// <summary>
    /// Skip(1) leaves out the first enum value. The tests rely on the order of the rest: index 0 is
    /// the fleet of berry trucks, index 1 that of the tank loaders.
    /// </summary>
    private readonly Fleet[] fleets = [.. Enum.GetValues<TransportType>().Skip(1).Select(static type => new Fleet(type))];
    private double money = 10_000;

    public TransportSaleTests()
    {
        var canvas = SceneObject.Ui("canvas");
        canvas.Add<Canvas>();
        window = Area.On(canvas, Theme.Factory).AddWindow<TransportingWindow>();
        canvas.Add(new PanelHolder { Panels = { window } });
        host.Add(canvas);

        SoftMoneyButton.OnSoftCurrencyChanged(money);
        // Purchases end in Pay, which takes the price from the money field. The other arguments of
        // the call are ignored.
        var neighbours = new Neighbours { Answers = { ["SoftCurrencyPurchase"] = arguments => Pay((double)arguments[0]!) } };
        shop = neighbours.Surround(new TransportingPanelController(), window, fleets);
        shop.AcquireGameData(GameDataBase.Load<GameData>(GameDataBase.GameDataID).PrepareContainer<TransportationContainer>());
        shop.Init();
        shop.OpenWindow();
        host.Pass(.5);
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void Every_click_buys_one_vehicle_at_its_own_price_until_the_yard_is_full()
    {
        var (trucks, price) = (fleets[0], window[Tab.BuyBerryTruck].BuyButton);
        Assert.Equal(100, price.CurrentPrice);
        host.Click(price);
        // The first truck costs 100, so 10,000 becomes 9,900 and the button moves on to 6,000. The
        // second leaves 3,900 and reaches MaxCount of 2, which hides the button.
        Assert.Equal((1, 9900, 6000), (trucks.Count, money, price.CurrentPrice));
        host.Click(price);
        Assert.Equal((2, 3900), (trucks.Count, money));
        Assert.False(price.Object.ActiveSelf);
    }

    [Fact]
    public void Levels_are_sold_where_no_manager_gives_them()
    {
        host.Click(window[Tab.UpgradeTankLoader].BuyButton);
        // UpgradePrice is 500 times the level, so going from level 1 to 2 costs 500 and leaves
        // 9,500.
        Assert.Equal((2, 9500), (fleets[1].Level, money));
        Assert.Equal([Tab.UpgradeTankLoader, Tab.UpgradePitLoader, Tab.UpgradeOvenLoader, Tab.UpgradeWarehouseLoader],
            window.AllViews.Where(static view => !view.Buys && view.BuyButton.Object.ActiveSelf).Select(static view => view.Tab));
    }

    private bool Pay(double price)
    {
        if (price > money) return false;
        money -= price;
        return true;
    }

    private sealed class Fleet(TransportType type) : ITransportsController
    {
        public TransportType Type => type;
        public bool IsInCity => true;
        public int Count { get; private set; }
        public int MaxCount => 2;
        public int Capacity => 1;
        public int MaxCapacity => 9;
        public float Speed => 5;
        public int Level { get; private set; } = 1;
        public bool IsMaxUpgradeLevel => false;
        public double UpgradePrice => 500 * Level;
        public bool CanAddLoader => Count < MaxCount;

        public void AddTransport(int index) => Count++;

        public void UpgradeTransport() => Level++;

        public void UpdateAllTransport() { }
    }
}
