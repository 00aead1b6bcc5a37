/*
 * Lays out the auto-play summary: two headline labels on the side stage, the list of winnings and
 * the button in the body. Build fills the fields that Initialize and ShowAutoPlayResults use, so
 * both depend on it.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class AutoPlayResultsPanel : ILayout
{
    public void Build(Area area)
    {
        var content = area.Dialog("head.result.autostart").Content;
        var stage = content.SideStage(Backdrop.Gold);
        stage.Hero("dice/host");
        _gameMovesSpentText = stage.Label(size: TextSize.Headline, align: TextAlign.Left);
        _lapsCompletedText = stage.Label(size: TextSize.Headline, align: TextAlign.Left);
        var body = content.Body();
        _winnings = LootOverview.In(body.Column(Gap.Small), 178, "dice/dot", "heading", nameLines: 3);
        _okButton = body.Button("close.lootboxes", Tint.Yellow, size: ButtonSize.Main).Named("ok");
    }
}
