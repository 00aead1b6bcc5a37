namespace Velmora.Game.Tests;

public sealed class RowTests
{
    [Theory]
    [InlineData(5, 1, -1, -1, 10)]
    [InlineData(10, 2, 2, 10, 25)]
    [InlineData(24, 2, -1, 10, 25)]
    [InlineData(25, 6, 3, 25, -1)]
    [InlineData(900, 6, -1, 25, -1)]
    public void All_milestones_reached_multiply_the_income(int level, double total, double own, int previous, int next)
    {
        var row = new BuildingsUpgradeData { LevelData = [new() { MicroCountRequired = 10, Mod = 2 }, new() { MicroCountRequired = 25, Mod = 3 }] };
        Assert.Equal((total, own, previous, next),
            (row.GetTotalModAtLevel(level), row.GetLevelMod(level), row.PreviousModLevel(level), row.NextModLevel(level)));
    }

    [Fact]
    public void Prices_are_those_of_the_city()
    {
        var workers = new WorkersPriceData { WorkerPriceDatas = [new() { Number = 1, Price = 5, EventSkyPrice = 7 }] };
        Assert.Equal([7, 7], [workers.GetPrice(1, CityEventType.Sky), workers.GetPrice(1, CityEventType.None)]);
        Assert.Throws<KeyNotFoundException>(() => workers.GetPrice(2, CityEventType.None));

        var loaders = new LoadersPriceData { LoaderPriceData = [new() { Number = 2, Price = 5, EventWaterPrice = 9 }] };
        Assert.Equal([5, 9, 0],
            [loaders.GetPrice(2, CityEventType.None), loaders.GetPrice(2, CityEventType.Water), loaders.GetPrice(3, CityEventType.None)]);
        Assert.Throws<ArgumentOutOfRangeException>("eventType", () => loaders.GetPrice(3, (CityEventType)9));
    }

    [Fact]
    public void A_missing_level_of_workers_is_named()
    {
        var row = new FieldWorkerData { WorkerID = "Pickers", FieldWorkerParametersData = [new() { Level = 2 }, new() { Level = 1 }] };
        Assert.Equal(2, row.MaxLevel);
        Assert.Equal("Level 7 not found for worker of type Pickers", Assert.Throws<KeyNotFoundException>(() => row.Level(7)).Message);
    }

    [Theory]
    [InlineData(0, 10, 4)]
    [InlineData(4, 50, 0)]
    [InlineData(9, 0, 0)]
    public void The_next_level_of_a_manager_holds_its_price(int level, int cards, int coins)
    {
        var manager = new SalesManagerData { LevelData = [new() { Level = 5, CardCost = 50 }, new() { Level = 1, CardCost = 10, CoinCost = 4 }] };
        Assert.Equal((cards, coins), (manager.UpgradeCardCostAtLevel(level), manager.UpgradeCoinCostAtLevel(level)));
        Assert.Equal(1, new ParkManagerData { LevelData = [new() { Level = 3 }, new() { Level = 1 }] }.MaximumLevel);
    }

    [Theory]
    [InlineData(0, 0, 15, 3)]
    [InlineData(1, 0, 5, 3)]
    [InlineData(0, 25, 12, 3)]
    [InlineData(0, -5, 15, 3)]
    public void A_manager_saves_part_of_what_the_remaining_stages_take(int stage, double saved, int products, int materials)
    {
        var print = new WorkshopBlueprintData
        {
            Stages =
            [
                new() { Requirements = { [ProductType.UnifiedProduct] = 10 }, Duration = 300 },
                new() { Requirements = { [ProductType.UnifiedProduct] = 5, [ProductType.BuildMaterial1] = 3 } },
            ],
        };
        var left = print.CalculateRequirements(saved, print.Stages[stage]);
        Assert.Equal((products, materials), (left[ProductType.UnifiedProduct], left[ProductType.BuildMaterial1]));
        Assert.Equal((300, 0.25f), (print.BaseDuration, print.FastCopy().BaseDuration));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(9, 1)]
    [InlineData(10, 2)]
    [InlineData(20, 4)]
    public void Larger_orders_pay_more_materials(int products, int materials)
    {
        var row = new WorkshopMaterialData
        {
            MaterialsData = [new() { GP1Count = 5, Value = 1 }, new() { GP1Count = 10, Value = 2 }, new() { GP1Count = 20, Value = 4 }],
        };
        Assert.Equal(materials, row.GetProductCountFor(ProductType.ProductType1, products));
    }

    [Fact]
    public void Equipment_that_a_recipe_or_a_row_names_twice_counts_once()
    {
        var recipe = new PlayerOfficeModuleRecipeData
        {
            Module1 = "Lamp", Module1Count = 2, Module2 = "none", Module2Count = 5, Module3 = "Lamp", Module3Count = 4,
        };
        Assert.Equal([new("Lamp", 2)], recipe.Reagents);

        var module = new PlayerOfficeModuleData
        {
            Effect1Type = PlayerOfficeItemEffectType.IncomeLine1, Effect1BaseValue = 5,
            Effect3Type = PlayerOfficeItemEffectType.IncomeLine1, Effect3BaseValue = 9,
        };
        Assert.Equal((5, 0),
            (module.GetEffectBaseValue(PlayerOfficeItemEffectType.IncomeLine1), module.GetEffectBaseValue(PlayerOfficeItemEffectType.SpeedPickers)));
        Assert.Equal(2, module.EffectTypes.Length);
    }

    [Fact]
    public void Seasons_begin_and_end_on_days_of_the_year()
    {
        var season = new EnvironmentData { StartDateString = "24/12", EndDateString = "7/1", EnvironmentType = "NewYearEnvironment" };
        Assert.Equal((24, 12, 7, 1), (season.StartDay, season.StartMonth, season.EndDay, season.EndMonth));
        Assert.Equal(CityEnvironmentType.NewYear, season.GetCityEnvironment());
        Assert.Throws<NotImplementedException>(() => new EnvironmentData { EnvironmentType = "Spring" }.GetCityEnvironment());
    }

    [Fact]
    public void A_switch_without_its_row_is_off()
    {
        var data = new GameData { _abTestData = [new() { Version = "0.9", A1 = true }] };
        var shop = data.PrepareContainer<ShopDataContainer>();
        Assert.Equal((true, false, false), (shop.IsMiniGameInTest, shop.IsMiniGameOffersInTest, shop.IsEventSetCubesInTest));
    }
}
