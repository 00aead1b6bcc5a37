using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class WorkshopBlueprintFragmentPopup : ILayout
{
    public void Build(Area area)
    {
        var frame = area.Dialog(default);
        _title = frame.Title;
        var stage = frame.Content.SideStage(Backdrop.Blue, height: 280);
        _blueprintIcon = stage.Hero("reward/blueprint").Inset(Gap.Large, Gap.Wide, Gap.Large, Gap.Small); // tall ones stay clear of the ribbon
        _level = stage.Label(align: TextAlign.Left);
        _starSetter = WorkshopGosSetter.Stars(stage.Words, 72);

        var body = frame.Content.Body();
        var middle = body.Centred();
        _board = middle.Add<FragmentBoard>();
        _rewardBlocks = middle.Column(Gap.Medium).Sized(400);
        _rewardBlocks.Heading("bonus.workshop");
        _medalBlock = AddBonus("currency/medal");
        _softBlock = AddBonus("currency/soft");
        _hardBlock = AddBonus("currency/hard");
        _expBlock = AddBonus("sign/experience");
        _tooltipText = body.Description(size: TextSize.Medium, align: TextAlign.Middle);
        var foot = body.Centred();
        _upgradeButton = foot.TwoLineButton("upgrade.UI", width: 700).Named("upgrade");
        _maxLevel = foot.TopLevel("maxlevel.notion.small");
    }

    private NextValue AddBonus(string icon)
    {
        var row = _rewardBlocks.Row();
        row.Icon(icon, 66);
        return row.NextValue(TextSize.Heading);
    }
}
