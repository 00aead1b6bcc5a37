/*
 * Builds the upgrade window: the module's head and level row, a hint, the inherited grid of
 * materials and the button. Refresh fills these with texts and values.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class PlayerOfficeModuleUpgradeWindow : ILayout
{
    public void Build(Area area)
    {
        var content = area.FullWindow("upgrade.builds").Content;

        var top = content.Column(Gap.Medium, new Padding(Gap.Large, Gap.Large, Gap.Wide, 0));
        var card = top.CardColumn(gap: Gap.Large);
        _head = card.Add<ModuleHead>();

        // From left to right: the level reached with the picks, the progress bar, and the level
        // after it.
        var level = card.Row(Gap.Medium);
        _levelText = level.Heading();
        _levelProgressBar = level.Bar(height: 54).Fill();
        _nextLevelText = level.Good(size: TextSize.Heading);
        _hint = top.Description(size: TextSize.Medium, align: TextAlign.Middle);

        AddGrid(content);
        UpgradeButton = content.Centred().Sized(height: 184).Button("upgrade.builds", size: ButtonSize.Large).Sized(560).Named("upgrade");
    }
}
