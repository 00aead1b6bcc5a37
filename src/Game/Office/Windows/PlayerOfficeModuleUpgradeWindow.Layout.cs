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

        var level = card.Row(Gap.Medium);
        _levelText = level.Heading();
        _levelProgressBar = level.Bar(height: 54).Fill().Hint("about.points.office");
        _levelProgressBar.Get<Image>()!.TakesHits = true;
        _nextLevelText = level.Good(size: TextSize.Heading);
        _hint = new PickingHint(top);

        AddGrid(content);
        var foot = content.Centred().Sized(height: 184);
        _pickButton = foot.Button(default, Tint.White, size: ButtonSize.Large).Sized(430).Named("pick");
        UpgradeButton = foot.Button("upgrade.builds", size: ButtonSize.Large).Sized(480).Named("upgrade");
    }
}
