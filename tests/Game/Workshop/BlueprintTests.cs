/*
 * Plays the blueprints of a finished workshop: their fragments, levels, managers, experience and
 * table data. Most tests start from Built, act through GameDriver by clicks or direct calls, and
 * read the result from the workshop, the purse or the texts on the screen. Where Kill is called,
 * the checks after it read what the game brought back, so they cover saving as well.
 */
using static Velmora.Game.Tests.WorkshopPlay;

namespace Velmora.Game.Tests;

public sealed class BlueprintTests
{
    private const string Popup = nameof(WorkshopBlueprintFragmentPopup);

    [Fact]
    public void Fragments_open_a_blueprint_for_nothing_and_raise_it_only_when_all_can_be_paid()
    {
        using var game = new GameDriver(Built());
        int upgrades = 0;
        game.Workshop.OnBluePrintUpgrade += () => upgrades++;
        // The set plus one spare Print2_F_1 makes the two ratios differ after the upgrade: 0 for
        // the fragment with a spare, 1 for the one without.
        game.Workshop.AddAllBlueprintFragments("Print2");
        game.Workshop.AddBlueprintFragment("Print2", "Print2_F_1");
        game.Workshop.ShowBlueprint("Print2");
        // Built leaves medals and manager coins at 0, so this first upgrade can only pass if it
        // costs nothing. It also needs no popup, unlike the next one.
        game.Click($"{Window}/Print2/upgrade");
        Assert.Equal((1, 1f, 0f),
            (upgrades, game.Workshop.GetBlueprintFragmentRatio("Print2_F_0"), game.Workshop.GetBlueprintFragmentRatio("Print2_F_1")));

        game.Workshop.AddAllBlueprintFragments("Print2");
        // Coins alone must not do. With 10 medals added, the upgrade takes 8 medals and all 40
        // coins, which leaves (2, 0).
        game.Purse.ManagerCoins = 40;
        Assert.False(game.Workshop.CanUpgradeBlueprint("Print2"));
        game.Purse.Medals = 10;
        game.Click($"{Window}/Print2/upgrade");
        game.Click($"{Popup}/upgrade");
        game.Pass(1.1);
        game.Kill();
        Assert.Equal((2, 2, 0), (upgrades, game.Purse.Medals, game.Purse.ManagerCoins));
        game.Workshop.ShowBlueprint("Print2");
        Assert.Contains("Lv 2", game.Texts($"{Window}/Print2"));
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void The_orders_that_a_task_asks_for_bring_all_fragments_of_its_blueprint(int orders, bool isEarned)
    {
        using var game = new GameDriver(Built(tier: 4).Saved("workshop.completed.orders", orders));
        // The fragments are checked only after the workshop was opened; one finished order brings
        // too few, two bring them all.
        game.Click(HudButton);
        Assert.Equal(isEarned, game.Workshop.CanUpgradeBlueprint("Print2"));
    }

    [Fact]
    public void A_manager_is_hired_from_the_team_and_makes_room()
    {
        using var game = new GameDriver(Built());
        game.Get<ICardInventory>().CollectCards(ManagerIds.WorkshopStorage, 5);
        game.Click(HudButton);
        game.Pass(.1);
        Assert.Contains("!", game.Texts($"{Window}/ManagersTab"));
        game.Click($"{Window}/ManagersTab");
        game.Click($"{ManagerIds.WorkshopStorage}/hire");
        game.Click("ManagerWindow/upgrade");
        Assert.True(game.Workshop.GetStorageCapacityByType(Goods) > 240);
    }

    [Fact]
    public void The_park_can_spend_all_experience_but_no_more()
    {
        using var game = new GameDriver(Built()
            .Saved("workshop.blueprints", new WorkshopBlueprintSnapshots { Snapshots = [new() { ID = "BasePrint", CurrentExp = 30 }] }));
        var experience = game.Get<IWorkshopBlueprintExperience>();
        // The tuple is evaluated from left to right: the refused 31 must leave all 30 in place, or
        // the second purchase would fail.
        Assert.Equal((false, true),
            (experience.BlueprintExperiencePurchase("BasePrint", 31), experience.BlueprintExperiencePurchase("BasePrint", 30)));
        game.Kill();
        Assert.Equal(0, game.Get<IWorkshopBlueprintExperience>().GetBlueprintExperience("BasePrint"));
    }

    [Fact]
    public void Every_blueprint_has_a_look_and_stages_that_fit_the_smallest_store()
    {
        using var game = new GameDriver(Built());
        // No manager is hired here, so each stage must fit the capacity that the workshop has by
        // itself. A stage that asks for more could never be filled.
        var room = new MaterialAmounts(game.Workshop.GetStorageCapacityByType(Goods),
            game.Workshop.GetStorageCapacityByType(Wood), game.Workshop.GetStorageCapacityByType(Bricks));
        Assert.All(game.Tables<WorkshopGameDataContainer>().Blueprints, blueprint =>
        {
            Assert.NotEqual(BlueprintLooks.Locked, BlueprintLooks.Of(blueprint.Name));
            Assert.All(blueprint.Stages, stage => Assert.True(room.Covers(MaterialAmounts.Of(stage.Requirements))));
        });
    }

    /// <summary>
    /// 12.5 and 37.5 per cent are exact in binary, so both are true ties: one goes down to 12, the
    /// other up to 38. No modifier at all counts as 0.
    /// </summary>
    [Theory]
    [InlineData(1.125f, 12)]
    [InlineData(1.375f, 38)]
    [InlineData(null, 0)]
    public void Halves_of_a_per_cent_go_to_the_even_number(float? mod, int percent) =>
        Assert.Equal(percent, WorkshopBlueprintFragmentPopup.ModToPercents(mod));
}
