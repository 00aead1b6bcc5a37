using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class ManagerItemPanel : ILayout
{
    internal const float Width = 224, Height = 372;

    private const float CardHeight = 272;

    public void Build(Area area)
    {
        _managerPanel = area.Portrait(Rarity.Unknown, "", "", "", Width, CardHeight).At(0, 0);
        _attentionSticker = _managerPanel.Badge();
        _levelProgress = area.Bar(height: 42).Across(0, CardHeight + 12, 0);
        _parameterText = area.Text("good", "").Across(0, CardHeight + 64, 0, 66);
        _requirementText = area.Description("", 28, TextAlign.Middle).Across(0, CardHeight + 12, 0, 102);
        (_parameterText.Wrap, _parameterText.Height, _requirementText.Height) = (true, TextHeight.Top, TextHeight.Top);
    }
}
