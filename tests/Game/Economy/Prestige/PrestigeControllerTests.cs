using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class PrestigeControllerTests : IDisposable
{
    private readonly TestHost _host = new(start: GameScenes.Register);
    private readonly Neighbours _neighbours = new();
    private Action<bool, Action>? _gift;

    public PrestigeControllerTests()
    {
        _neighbours.Answer((IPlayerOfficeModifiers it) => it.GetOfficeEffectByType(default), 1f);
        _neighbours.Answer((IShopController it) => it.GetEventStartOfferProductionMod, 1);
        _neighbours.Answer((IUpdateSubscription it) => it.On(null!, null!, true), static arguments =>
        {
            ((Action)arguments[1]!)();
            return null!;
        });
        _neighbours.When((IWelcomeReward it) => it.SetOnTakenOrSkipped(0, null!), arguments => _gift = (Action<bool, Action>)arguments[1]!);
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Everything_that_raises_the_income_multiplies()
    {
        var prestige = Start(tier: 3);
        int told = 0;
        prestige.SetOnIncomeModChange(GameLocation.Factory, () => told++);
        Assert.Equal((4, 1), (Factory(), prestige.IncomeModifier(GameLocation.Park, 3)));
        Assert.Equal((8, 1 * 2 * 4 * 8), (prestige.IncomeModifier(GameLocation.Factory, 4), prestige.IncomeModifierAccumulated(1)));

        _neighbours.Answer((IPlayerOfficeModifiers it) => it.GetOfficeEffectByType(default), 1.2f);
        prestige.SetActiveAdIncomeBooster(GameLocation.Factory, true);
        Assert.Equal(4 * 2.4000000953674316, Factory());
        prestige.EnableMarketingExpert();
        Assert.Equal(4 * 2.4000000953674316 * 2, Factory());
        _neighbours.Answer((IShopController it) => it.GetEventStartOfferProductionMod, 3);
        Assert.Equal(4 * 2.4000000953674316 * 2 * 3, Factory());
        Assert.Equal((2, 1), (told, prestige.IncomeModifier(GameLocation.Park, -1)));

        prestige.SetActiveAdIncomeBooster(GameLocation.Park, true);
        prestige.CancelMarketingExpert();
        Assert.Equal((2, 2), (told, prestige.IncomeModifier(GameLocation.Park, -1)));
        Assert.Equal(4 * 2.4000000953674316 * 3, Factory());

        double Factory() => prestige.IncomeModifier(GameLocation.Factory, -1);
    }

    [Fact]
    public void The_booster_doubles_the_speed_of_the_whole_game()
    {
        var prestige = Start();
        var heard = new List<float>();
        prestige.SetOnSpeedModChange(() => heard.Add(prestige.SpeedModifier));
        prestige.SetTimeScale(5);
        prestige.SetActiveSpeedUpBooster(true);
        prestige.SetTimeScale(1);
        Assert.Equal([5, 10, 2], heard);
    }

    [Theory]
    [InlineData(1, CityEventType.None, 1, 150, 1.9e7, 10)]
    [InlineData(15, CityEventType.None, 15, 3e8, 1e26, 400)]
    [InlineData(16, CityEventType.None, 16, 7e8, 0, 0)]
    [InlineData(7, CityEventType.Water, 1, 150, 1.9e7, 10)]
    public void A_tier_has_its_money_and_its_price_and_events_are_always_at_the_first(
        int saved, CityEventType city, int tier, double startingMoney, double price, int medals)
    {
        var prestige = Start(saved, city);
        Assert.Equal((tier, 16), (prestige.CurrentTier, prestige.MaxPrestige));
        Assert.Equal(startingMoney, prestige.StartingSoftBalance);
        Assert.Equal((price, medals), (prestige.NextTierSoftCurrencyCost, prestige.NextTierMedalCurrencyCost));
    }

    [Fact]
    public void Machines_wait_for_a_tier_and_for_other_machines()
    {
        var prestige = Start();
        Assert.Equal(7, prestige.RequiredPrestigeIndexFor(ManufacturingType.Tempering, 2));
        Assert.Null(prestige.RequiredBuildingIndexFor(ManufacturingType.Recycling, 0));
        Assert.Equal((ManufacturingType.Recycling, 0, 10), prestige.RequiredBuildingIndexFor(ManufacturingType.Oven, 0));
        Assert.Equal((ManufacturingType.Slicing, 2, 25), prestige.RequiredBuildingIndexFor(ManufacturingType.Tempering, 0));
        var error = Assert.Throws<NotImplementedException>(() => prestige.RequiredPrestigeIndexFor((ManufacturingType)4, 1));
        Assert.Equal("Unknown manufacturing type: 4, id 1", error.Message);
    }

    [Fact]
    public void Who_cannot_pay_for_a_tier_keeps_everything()
    {
        var prestige = Start();
        _neighbours.Answer((ISoftCurrency it) => it.SoftCurrBalance, 1e8);
        _neighbours.Answer((IMedalCurrency it) => it.MedalBalance, 9);
        _neighbours.Told();
        prestige.UpgradePrestige();
        Assert.Empty(_neighbours.Told());
    }

    [Fact]
    public void The_gift_of_a_tier_waits_for_its_first_session_and_brings_its_coins_again()
    {
        _neighbours.Answer((ISoftCurrency it) => it.SoftCurrBalance, 1e8);
        _neighbours.Answer((IMedalCurrency it) => it.MedalBalance, 30);
        _neighbours.Answer((ILootboxes it) => it.Generate("", default),
            static _ => new LootboxInstance { ID = "PremiumLootbox", Loot = [new("hard", 5), new("soft", 700)] });
        Start().UpgradePrestige();
        Assert.True(GameController.ReloadingGame);

        var prestige = Start();
        Assert.Equal((2, true), (prestige.CurrentTier, prestige.PrestigeWasPerformed));
        _neighbours.Told();
        int continued = 0;
        _gift!(true, () => continued++);
        Assert.Equal(
        [
            "OnLootboxAction perstige, perstige, perstige, PremiumLootbox, 1, free",
            "Open Velmora.Game.LootboxInstance, System.Action, False, False",
            "AddSoftCurrency , , 700",
        ], _neighbours.Told());
        Assert.Equal((0, false), (continued, prestige.PrestigeWasPerformed));
        _gift(false, () => continued++);
        Assert.Equal((1, 0), (continued, _neighbours.Told().Length));
    }

    [Fact]
    public void The_town_shows_the_tier_and_the_expert_who_was_hired()
    {
        var town = SceneObject.Copy(FactoryTown.Build());
        var prestige = Start(tier: 3);
        Assert.Equal((false, true, false), (Shows("warehouse wall 1"), Shows("warehouse wall 2"), Shows("marketing.expert/manager")));
        prestige.EnableMarketingExpert();
        Assert.True(Shows("marketing.expert/manager"));

        // Who was sent away stays for the rest of the scene.
        prestige.CancelMarketingExpert();
        Assert.True(Shows("marketing.expert/manager"));
        Start();
        Assert.False(Shows("marketing.expert/manager"));

        bool Shows(string path) => path.Split('/').Aggregate(town, static (at, name) => at.FindChildRecursive(name)!).ActiveSelf;
    }

    /// <summary>A new scene; without a tier it goes on at the saved one.</summary>
    private PrestigeController Start(int? tier = null, CityEventType city = CityEventType.None)
    {
        var db = new DataBaseController(city);
        if (tier is { } saved) new DbValue<int>(db, "prestige.current_tier", 1, SaveType.CityIndependent).Save(saved);
        var prestige = _neighbours.InCity(city).Surround(new PrestigeController(), [.. ViewHolder.GetAllViews<LocationView>().TakeLast(1)]);
        prestige.AcquireDatabase(db);
        prestige.AcquireGameData(GameDataBase.Load<GameData>(GameDataBase.GameDataID).PrepareContainer<PrestigeDataContainer>());
        prestige.Init();
        return prestige;
    }
}
