/*
 * Builds the card of a tree: a frame that reaches 7 beyond each edge, a portrait that takes the
 * clicks, and a tooltip over it for the condition.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class BushUIView : ILayout
{
    internal const float Width = 296, Height = 290;

    public void Build(Area area)
    {
        _chosen = area.Plate("chosen").Inset(-7, -7, -7, -7);
        _card = area.Portrait(Rarity.Common, BerryGenerationTreesTab.Stub, "", "", Width, Height).Inset();
        _card.Get<Image>()!.TakesHits = true;
        _button = _card.Object.Add(new Button());
        _card.Object.Add<ClickSound>();
        _condition = TooltipButton.Over(_card.Get<Area>()!);
    }
}
