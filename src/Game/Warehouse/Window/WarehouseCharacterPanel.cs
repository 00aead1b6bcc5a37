/*
 * Sets a framed picture beside a speech bubble and lets others choose the bubble's text by key.
 * Build creates the label, so it has to run before SetBubbleText.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The keeper of the warehouse, who says why there is nothing to choose from.</summary>
public sealed class WarehouseCharacterPanel : Component, ILayout
{
    private TextLabel _bubbleText = null!;
    private string? _shownKey;

    public void Build(Area area)
    {
        area.AsRow(Gap.Wide).FitHeight();
        area.Framed("warehouse/keeper", 190);
        var bubble = area.Plate("well/flat").AsColumn(0, new Padding(Gap.Large)).Sized(height: 160).Fill();
        bubble.Box("point").At(0, 0, 0, 0, Corner.Left).Icon("well/point", 60).At(-10, 0, from: Corner.Middle).Turned(-90);
        _bubbleText = bubble.Message(size: TextSize.Medium);
    }

    public void SetBubbleText(string key)
    {
        // A repeated key is not set again; the first gets through because _shownKey starts as
        // null.
        if (key != _shownKey) _bubbleText.Say(key);
        _shownKey = key;
    }
}
