/*
 * Places the grey workshop card's picture, heading and description at fixed positions, with the
 * timer sign, which starts empty, in the top right corner.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class WaitNewWorkshopOrderPanel : ILayout
{
    public void Build(Area area)
    {
        var card = area.Card(Tint.Grey).Inset();
        card.Tile("workshop/hall", 126).At(18, 16);
        card.Heading("workshop.SnO").At(168, 34, 540, 44);
        card.Description("wait.workshop.SnO").At(168, 82, 540, 72).Height = TextHeight.Top;
        _timerText = card.Timer("").At(24, 50, from: Corner.TopRight);
    }
}
