/*
 * Tests how the town is moved, zoomed and laid out. Drag and Zoom measure the screen positions of
 * landmarks before and after the mouse acts; LookRound then repeats the same checks in a tablet
 * and a wide window, both in Japanese.
 */
using System.Numerics;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>Looking round: the mouse, the wheel, and windows of other shapes in another language.</summary>
public sealed class TownTour : TourCase
{
    private const string Field = "field 1", Warehouse = "warehouse";

    protected override bool HasGraphicsCard => true;

    protected override void Play()
    {
        Drag();
        Zoom();

        Game.Resize(RealGame.Tablet);
        Game.Cheat(static () => LocalizationController.SetCurrentLanguage(CurrentLanguage.Japanese));
        // Three small Latin letters in a row count as foreign: "shop" would match, "OK" would not.
        // It is set before LookRound reads the screen.
        Foreign = new("[a-z]{3}");
        LookRound("tablet");

        Game.Resize(RealGame.Wide);
        LookRound("wide");
        Game.Leave();
    }

    private void Drag()
    {
        var (before, way) = (Game.See(Field).Middle, new Vector2(150, 100));
        Game.Drag(way);
        // The ground has to cover more than half the way in the mouse's direction: for (150, 100)
        // the product must exceed 16250, and a full follow gives 32500.
        Assert.True(Vector2.Dot(Game.See(Field).Middle - before, way) > way.LengthSquared() / 2, "The ground does not follow the mouse.");
        Game.Picture("elsewhere");
    }

    private void Zoom()
    {
        float Span() => Vector2.Distance(Game.See(Field).Middle, Game.See(Warehouse).Middle);
        float far = Span();
        Game.Wheel(Game.Whole.Middle, 3);
        float near = Span();
        Game.Picture("near");
        Game.Wheel(Game.Whole.Middle, -3);
        // Zooming out only has to shrink the distance again, not restore it exactly.
        Assert.True(near > far && Span() < near, "The wheel does not zoom.");
    }

    private void LookRound(string shape)
    {
        Read(shape);
        Visit<PrestigeWindow>(nameof(ActivatePrestigeWindowButton));
        Game.See(nameof(BottomPanelHolder));
    }
}
