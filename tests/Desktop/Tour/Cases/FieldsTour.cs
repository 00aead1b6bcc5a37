using Velmora.Game;

namespace Velmora.Desktop.Tests;

public sealed class FieldsTour() : TourCase(typeof(BerryGenerationPanelView))
{
    protected override void Play() => Visit<BerryGenerationPanelView>(() => Game.Tap("field 1"));
}
