using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>A factory whose tanks, ovens and slicing machines have the levels that a test gives them, and where all else is yet to come.</summary>
public sealed class EquipmentWindowTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly Neighbours neighbours = new();
    private readonly Dictionary<(ManufacturingType, int), int> levels = new() { [(ManufacturingType.Recycling, 0)] = 1 };
    private readonly EquipmentWindow window;
    private int tier = 1;
    private bool inEventCity;

    public EquipmentWindowTests()
    {
        var canvas = SceneObject.Ui("canvas");
        canvas.Add<Canvas>();
        window = Area.On(canvas, Theme.Factory).AddWindow<EquipmentWindow>();
        canvas.Add(new PanelHolder { Panels = { window } });
        host.Add(canvas);

        neighbours.Answers["get_CurrentTier"] = _ => tier;
        neighbours.Answers["get_InEventCity"] = _ => inEventCity;
        neighbours.Answers["RequiredPrestigeIndexFor"] = static arguments => (int)arguments[1]! + 1;
        neighbours.Answers["RequiredBuildingIndexFor"] = static arguments => arguments is [ManufacturingType.Slicing, 0] ? (ManufacturingType.Oven, 0, 25) : null;
        neighbours.Answers["GetManufactureController"] = arguments => MachinesOf((ManufacturingType)arguments[0]!);
        window.Initialize(neighbours.Get<IPrestige>(), neighbours.Get<IGetManufacturer>(), neighbours.Get<ICityEvents>());
        SoftMoneyButton.OnSoftCurrencyChanged(150);
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void Machines_come_with_the_tiers_and_with_the_levels_of_others()
    {
        Assert.Equal("bought 100 next-tier hidden next-tier after-oven next-tier hidden 100 next-tier hidden", Shown());
        levels[(ManufacturingType.Oven, 0)] = 24;
        Assert.Equal("bought bought next-tier hidden next-tier after-oven next-tier hidden 100 next-tier hidden", Shown());
        levels[(ManufacturingType.Oven, 0)] = 25;
        tier = 2;
        Assert.Equal("bought bought 200 next-tier 200 100 200 next-tier 100 200 next-tier", Shown());
        (inEventCity, tier) = (true, 1);
        Assert.Equal("bought bought 200 300 200 100 200 300 100 200 300", Shown());
    }

    [Fact]
    public void A_machine_is_bought_with_a_click_once_it_can_be_paid()
    {
        window.Activate();
        host.Pass(.5);
        Assert.True(window.OffersMachine);
        var oven = window.Panels[1].BuyButton;
        SoftMoneyButton.OnSoftCurrencyChanged(99);
        Assert.False(window.OffersMachine);
        host.Click(oven);
        Assert.Empty(neighbours.Told());
        SoftMoneyButton.OnSoftCurrencyChanged(100);
        host.Click(oven);
        Assert.Equal(["PurchaseManufacturer 0, True"], neighbours.Told());
    }

    [Fact]
    public void A_task_leads_to_the_machine_it_names()
    {
        tier = 9;
        window.FocusOnItem("Tempering3");
        host.Pass(2);
        Assert.True(window.Activated);
        Assert.InRange(TestHost.PointOf(window.Panels[10].Object).Y, 0, 960);
        window.FocusOnItem("Bakery");
        Assert.Contains(host.Lines, static line => line.Text.EndsWith("Could not find panel with id: Bakery", StringComparison.Ordinal));
    }

    private string Shown()
    {
        window.UpdateUI();
        return string.Join(' ', window.Panels.Select(static panel => panel.Offer switch
        {
            { Status: EquipmentStatus.Locked, RequiredBuilding: (ManufacturingType.Oven, 0, 25) } => "after-oven",
            { Status: EquipmentStatus.Locked } => "next-tier",
            { Status: EquipmentStatus.Offered, Price: var price } => $"{price}",
            { Status: var status } => $"{status}".ToLowerInvariant(),
        }));
    }

    private IPurchaseManufacturer MachinesOf(ManufacturingType type)
    {
        neighbours.Answers["Manufacturer"] = arguments =>
            levels.TryGetValue((type, (int)arguments[0]!), out int level) ? new Neighbours { Answers = { ["get_Level"] = _ => level } }.Get<IProductManufacturer>() : null;
        neighbours.Answers["PurchasePrice"] = static arguments => 100.0 * ((int)arguments[0]! + 1);
        return neighbours.Get<IPurchaseManufacturer>();
    }
}
