/*
 * Tests the signs over building sites in a full game run by GameDriver: which picture they show,
 * and when their words fade because something of the screen covers them. The tests of the words
 * set a wide screen, find the one ReadWhole that speaks of the oven, move the camera and read the
 * alpha of its CanvasGroup. Time has to pass after each move before that alpha is read.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class TownSignTests
{
    [Theory]
    [InlineData(CityEventType.None, "production/oven")]
    [InlineData(CityEventType.Asia, "production/oven@asia")]
    public void A_site_shows_the_machine_of_its_town(CityEventType city, string picture)
    {
        using var game = new GameDriver(new GameSetup { City = city });
        var site = Scenes.Active.All<OvenManufacturerView>(inactiveToo: true).First().Object;
        Assert.Equal(2, site.GetAllBelow<Image>(inactiveToo: true).Count(image => image.Sprite?.Name == picture));
    }

    [Fact]
    public void Words_that_the_hud_would_cut_wait_until_the_camera_has_moved_on()
    {
        using var game = new GameDriver(new GameSetup { Tier = 2 });
        Screen.SetPixels(1920, 1080);
        game.Pass(1);
        var need = Scenes.Active.All<ReadWhole>().Single(static words => words.Get<Sign>()?.Text.Contains("Oven", StringComparison.Ordinal) == true);
        Assert.Equal(0, AlphaOf(need));

        game.Click(nameof(ActivateShopWindowButton));
        game.Pass(3);
        // Opening a window must not make the words appear, as the camera has not moved.
        Assert.Equal(0, AlphaOf(need));
        game.CloseWindows();

        var camera = game.Get<ICamera>();
        camera.SetPosition(MainCameraView.Facing(need.Pose.Position));
        game.Pass(1);
        Assert.Equal(1, AlphaOf(need));
    }

    [Fact]
    public void Words_slide_under_no_button_that_stays_beside_a_card()
    {
        using var game = new GameDriver(new GameSetup { Tier = 2 });
        Screen.SetPixels(1920, 1080);
        var camera = game.Get<ICamera>();
        var need = Scenes.Active.All<ReadWhole>().Single(static words => words.Get<Sign>()?.Text.Contains("Oven", StringComparison.Ordinal) == true);
        var button = game.Get<ActivatePigBankPanelButton>().Rect;
        camera.SetPosition(MainCameraView.Facing(need.Pose.Position));
        game.Pass(1);
        game.Get<WorkshopConstructionWindow>().Activate();
        game.Pass(1);
        Assert.Equal(1, AlphaOf(need));

        // Measures how far the words slide on the screen when the camera moves 10 along X and 10
        // along Z.
        var (start, alongX, alongZ) = (SeenFrom(0, 0), SeenFrom(10, 0), SeenFrom(0, 10));
        var (way, x, z) = (button.ScreenMiddle() - start, alongX - start, alongZ - start);
        float area = x.X * z.Y - x.Y * z.X;
        // Solves way = a * x + b * z for the two moves. With x = (4, 0), z = (0, -5) and way = (8,
        // 10), the area is -20, a = -40 / -20 = 2 and b = 40 / -20 = -2, so the camera goes 20
        // along X and -20 along Z. The two slides must not be parallel, or the area would be zero.
        var under = SeenFrom(10 * (way.X * z.Y - way.Y * z.X) / area, 10 * (x.X * way.Y - x.Y * way.X) / area);
        Assert.Equal(0, (under - button.ScreenMiddle()).Length(), 20f);
        game.Pass(1);
        Assert.Equal(0, AlphaOf(need));

        // Leaves the camera where it put it. The last call thus brings the words under the button
        // for the checks that follow.
        Vector2 SeenFrom(float x, float z)
        {
            camera.SetPosition(MainCameraView.Facing(need.Pose.Position + new Vector3(x, 0, z)));
            game.Pass(.1);
            return need.Rect.ScreenMiddle();
        }
    }

    private static float AlphaOf(ReadWhole words) => words.Get<CanvasGroup>()!.Alpha;
}
