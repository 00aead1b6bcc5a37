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
        var body = content.Body(edge: Gap.Wide);
        var row = body.Centred();
        _tiles = [.. Enumerable.Range(0, GridRowSize).Select(_ => row.RewardTile())];
        _pager = Pager.In(body, "dice/dot");
        _okButton = body.Button("close.lootboxes", Tint.Yellow, size: ButtonSize.Main).Named("ok");
    }
}
