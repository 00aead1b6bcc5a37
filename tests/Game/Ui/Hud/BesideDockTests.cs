/*
 * Resizes the screen between tall and wide shapes and checks on which side of the dock's bounds
 * the BesideDock parts lie. Show sets a size and lets the layout settle, and Where sums up the
 * parts that can be seen.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>What stands over the dock in a tall window, and beside it in a wide one.</summary>
public sealed class BesideDockTests
{
    [Theory]
    [InlineData(CityEventType.None, GameLocation.Factory)]
    [InlineData(CityEventType.None, GameLocation.Park)]
    [InlineData(CityEventType.Space, GameLocation.Factory)]
    public void Nothing_stands_over_the_dock_of_a_wide_window_whatever_shape_it_had_before(CityEventType city, GameLocation location)
    {
        using var game = new GameDriver(new GameSetup { Tier = 3, City = city });
        var hud = game.Get<BottomPanelHolder>();
        hud.SetLocation(location);
        game.Get<ActivateButtonsHolder>().SetLocation(location);
        // Parts that the game keeps hidden are switched on, so that they are checked too.
        foreach (var part in Parts()) part.Object.SetActive(true);

        Assert.Equal((true, false), Show(1080, 1920));
        Assert.Equal((false, true), Show(1280, 800));
        Assert.Equal((false, true), Show(2560, 1080));
        Assert.Equal((true, false), Show(600, 1000));

        // The shape changes while the HUD is inactive, so the parts have to catch up when it
        // returns.
        hud.Object.SetActive(false);
        Screen.SetPixels(1920, 1080);
        game.Pass(.1);
        hud.Object.SetActive(true);
        Assert.Equal((false, true), Where());

        IEnumerable<BesideDock> Parts() => hud.Object.Parent!.GetAllBelow<BesideDock>(inactiveToo: true);

        (bool AllOver, bool AllBeside) Show(int width, int height)
        {
            Screen.SetPixels(width, height);
            game.Pass(.1);
            return Where();
        }

        (bool AllOver, bool AllBeside) Where()
        {
            var shown = Parts().Where(static part => part.Object.ActiveInScene).ToArray();
            // All is true for an empty list, so without this line no parts at all would pass as
            // all beside.
            Assert.NotEmpty(shown);
            // If only some parts are beside, both values are false, which matches neither expected
            // result.
            return (!shown.Any(IsBeside), shown.All(IsBeside));
        }
    }

    private static bool IsBeside(BesideDock part)
    {
        // The dock is centred, so one distance from the screen's edge serves both sides.
        float dock = (Screen.Width - BesideDock.Frame) / 2 + 36;
        return part.Rect.ToScreen(part.Rect.High).X < dock || part.Rect.ToScreen(part.Rect.Low).X > Screen.Width - dock;
    }
}
