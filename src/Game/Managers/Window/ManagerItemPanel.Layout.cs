using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class ManagerItemPanel : ILayout
{
    internal const float Height = 396;

    public void Build(Area area)
    {
        const float BelowCard = ManagerPanel.Height + Gap.Small, BarHeight = 42;
        _managerPanel = area.Add<ManagerPanel>().At(0, 0);
        _levelProgress = area.Bar(height: BarHeight).Across(0, BelowCard, 0);
        _parameterText = area.Good(align: TextAlign.Middle).Inset(top: BelowCard + BarHeight + Gap.Tight);
        _parameterText.Wrap = true;
        _parameterText.Height = TextHeight.Top;
        _requirementText = area.Description(size: TextSize.Small, align: TextAlign.Middle).Inset(top: BelowCard);
        _requirementText.Height = TextHeight.Top;
        _unlockButton = area.Button(default, Tint.Pink, size: ButtonSize.Small).Across(0, BelowCard, 0).Named("hire");
    }
}
