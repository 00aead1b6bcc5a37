namespace Velmora.Game.Tests;

public sealed class SyrupTankTests
{
    private const string Key = "recycling.snapshot";

    /// <summary>The first tank at its first level: 11.25 a minute, and 16 seconds for a capsule.</summary>
    private const double Pay = 3, Seconds = 16;

    [Fact]
    public void A_tank_pays_for_each_box_and_rests_while_its_capsules_find_no_room()
    {
        using var game = Start(new() { BoxesInTank = 5, CapsuleInstorage = 7 });
        var tank = Tank(game);
        game.Skip(4 * Seconds);
        Assert.Equal((3, 9), (tank.CountBoxesInTank, tank.CapsuleInStorage));
        Assert.Equal(2 * Pay, game.Purse.Money, 3);

        tank.TakeCapsule();
        game.Skip(Seconds + 1);
        Assert.Equal((2, 9), (tank.CountBoxesInTank, tank.CapsuleInStorage));
    }

    [Fact]
    public void A_capsule_that_was_cooking_begins_anew_without_another_box_however_often_it_is_saved()
    {
        using var game = Start(new() { HasProductInProgress = true, BoxesInTank = 1, CapsuleInstorage = 9 });
        game.Restart();
        Tank(game).TakeCapsule();
        game.Skip(Seconds / 2);
        game.Restart();
        game.Skip(Seconds - 4);
        Assert.Equal((1, 8), (Tank(game).CountBoxesInTank, Tank(game).CapsuleInStorage));
        game.Skip(5);
        Assert.Equal((1, 9), (Tank(game).CountBoxesInTank, Tank(game).CapsuleInStorage));
    }

    [Fact]
    public void The_lesson_holds_the_time_of_a_capsule_and_leaves_its_pay_alone()
    {
        using var game = Start(new());
        var (lessons, tank) = ((ITutorialControlled)game.Get<ISyrupTanksController>(), Tank(game));
        lessons.EnableTutorial(TutorialStep.HireBerryTruck);
        game.Get<ISpeedMod>().SetActiveSpeedUpBooster(true);
        Assert.Equal(8, tank.ManufactureTime(1));
        Assert.Equal(Pay, tank.Income, 3);

        game.Get<ISpeedMod>().SetActiveSpeedUpBooster(false);
        lessons.DisableTutorial(TutorialStep.HireBerryTruck);
        Assert.Equal(Seconds, tank.ManufactureTime(1));
    }

    [Fact]
    public void The_second_tank_is_sold_once_and_is_there_after_a_crash()
    {
        using var game = Start(new() { Level = 75 }, new GameSetup { Tier = 2 });
        var tanks = game.Get<ISyrupTanksController>();
        double price = tanks.PurchasePrice(1);
        game.Purse.Money = 3 * price;
        game.Pass(.1);
        Assert.True(game.Sees($"tank 2/{nameof(BuyBuildingIconView)}"));

        foreach (int id in (int[])[0, 1, 1]) tanks.PurchaseManufacturer(id, isFromEquipmentWindow: false);
        game.Pass(1.5);
        Assert.False(game.Sees($"tank 2/{nameof(BuyBuildingIconView)}"));
        game.Kill();
        Assert.Equal((2 * price, 2), (game.Purse.Money, game.Get<IRecyclingStatistics>().SyrupTanks.Count));
    }

    [Fact]
    public void Only_the_level_that_reaches_25_starts_the_offers()
    {
        var shop = new StandIn<IShopController>().Instead(offers => offers.TriggerEventStartOffer());
        using var game = Start(new() { Level = 23 }, new GameSetup().Replace(shop));
        game.Purse.Money = 1e6;
        var tanks = game.Get<ISyrupTanksController>();
        tanks.UpgradeManufacturer(0);
        Assert.Empty(shop.Calls(offers => offers.TriggerEventStartOffer()));
        tanks.UpgradeManufacturer(0);
        tanks.UpgradeManufacturerOptimization(0);
        tanks.UpgradeManufacturer(0);
        Assert.Single(shop.Calls(offers => offers.TriggerEventStartOffer()));
    }

    [Fact]
    public void A_saved_tank_that_makes_no_sense_is_set_right()
    {
        using var game = Start(new() { ID = 7, Level = -3, OptimizationLevel = 9999, BoxesInTank = -2, CapsuleInstorage = 50 });
        var tank = Tank(game);
        Assert.Equal((0, 1, 60, 0), (tank.Id, tank.Level, tank.OptimizationLevel, tank.CountBoxesInTank));
    }

    private static SyrupCookingTankController Tank(GameDriver game) => (SyrupCookingTankController)game.Get<ISyrupTanksController>().GetSyrupTank(0)!;

    /// <summary>The pit is full, so no loader fetches capsules.</summary>
    private static GameDriver Start(SyrupTankSnapshot tank, GameSetup? setup = null) => new((setup ?? new GameSetup { Money = 0 })
        .Sheet<StorageBasicData>("SyrupStorage", pit => pit.MaxCapacity = 0)
        .Saved<RecyclingSnapshot?>(Key, new() { Snapshots = [tank] }));
}
