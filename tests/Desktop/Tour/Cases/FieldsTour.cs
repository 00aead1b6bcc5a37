/*
 * Works through the field panel: hires waterers, trains pickers, buys a second field and plants a
 * tree there. The money in Setup covers all purchases, and each step is confirmed by what the
 * panel then shows.
 */
using System.Numerics;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

public sealed class FieldsTour() : TourCase(typeof(BerryGenerationPanelView))
{
    private const string Panel = nameof(BerryGenerationPanelView);

    protected override GameSetup Setup => new() { Tier = 2, Money = 1e12 };

    protected override Vector2 Shape => RealGame.Wide;

    protected override void Play()
    {
        // A field is a place in the scene, so it is tapped rather than clicked by name.
        Visit<BerryGenerationPanelView>(() => Game.Tap("field 1"));
        Game.Tap("field 1");
        Game.Click($"{Panel}/hire waterers/buy");
        Game.Click($"{Panel}/train pickers/buy");
        Game.See($"{Panel}/train pickers/Lv 2");
        Game.Click($"{Panel}/{nameof(ActivateFieldsTabButton)}");
        Game.Click($"{Panel}/field 2/buy");
        Game.Click($"{Panel}/field 2/tree");
        Game.Click($"{Panel}/Common_Tree");
        Game.Picture("trees");
        Game.Click($"{Panel}/plant");
        // The field's name changes only after planting, not on choosing the tree.
        Game.See($"{Panel}/field 2/name.Common_Tree");
        Game.Picture("fields");
        Close<BerryGenerationPanelView>();
    }
}
