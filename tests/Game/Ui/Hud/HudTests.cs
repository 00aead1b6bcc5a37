using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>What the HUD shows, when, and in which order.</summary>
public sealed class HudTests
{
    private static readonly string[] AfterTheTruck =
    [
        nameof(ActivateShopWindowButton), nameof(ActivatePrestigeWindowButton), nameof(ActivateFactoryAdCampaignPanelButton),
        nameof(ActivateWarehousePanelButton), nameof(ActivatePigBankPanelButton), nameof(ActivateWorkshopButton),
        nameof(ActivatePlayerOfficeInventory), nameof(GoToParkButton), nameof(TasksWindowView),
    ];

    [Fact]
    public void It_shows_everything_after_the_first_truck()
    {
        using var game = new GameDriver(new GameSetup { Tier = 1 }.Saved($"tutorialFinished.{TutorialStep.HireBerryTruck}", false));
        Assert.DoesNotContain(AfterTheTruck, game.Sees);
        game.Get<ITutorialBehaviour>().ForceCompleteStep(TutorialStep.HireBerryTruck, track: false);
        game.Restart();
        Assert.All(AfterTheTruck, button => Assert.True(game.Sees(button), button));
    }

    [Fact]
    public void Buttons_that_come_and_go_change_no_order()
    {
        using var game = new GameDriver(new GameSetup { Tier = 5 });
        ActivateButtonBase[] column =
        [
            game.Get<ActivatePigBankPanelButton>(), game.Get<ActivateDailyPanelButton>(), game.Get<ActivateCrossPromoWindowButton>(),
        ];
        foreach (var button in column) button.SetVisible(true);
        game.Pass(.1);
        Assert.Equal(column, FromTheTop());

        column[0].SetVisible(false);
        game.Pass(.1);
        Assert.Equal(column[1..], FromTheTop());
        column[0].SetVisible(true);
        game.Pass(.1);
        Assert.Equal(column, FromTheTop());

        IEnumerable<ActivateButtonBase> FromTheTop() =>
            column.Where(static button => button.Object.ActiveInScene).OrderByDescending(static button => button.Rect.ScreenMiddle().Y);
    }

    [Theory]
    [InlineData(CityEventType.None)]
    [InlineData(CityEventType.Space)]
    public void Every_button_tells_a_resting_mouse_what_it_is_for(CityEventType city)
    {
        using var game = new GameDriver(new GameSetup { Tier = 5, City = city });
        var tiles = game.Get<PanelHolder>().Object.GetAllBelow<ActivatePanelSimpleButton>(inactiveToo: true)
            .Where(static button => button.Get<HudTile>() is not null);
        Assert.Empty(tiles.Where(static tile => tile.Get<PartHint>() is null).Select(static tile => tile.GetType().Name));

        game.Pass(3);
        game.Host.Move(TestHost.PointOf(game.Find(nameof(ActivateShopWindowButton))));
        game.Pass(1);
        Assert.StartsWith("Boxes, crystals and coins", game.Texts("bubble").Single());
    }
}
