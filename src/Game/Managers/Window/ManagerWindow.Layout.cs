using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class ManagerWindow : ILayout
{
    private const int MostEffects = 4;
    private const float StageHeight = 500, CardScale = 1.34f;

    public void Build(Area area)
    {
        var frame = area.Dialog("title.managers");
        _managerPoints = frame.AddPurse("currency/manager");
        BuildStage(frame.Content);
        var body = frame.Content.Body(Gap.Small);
        _header = body.Heading(size: TextSize.Large, align: TextAlign.Middle);
        _effects = [.. Enumerable.Range(0, MostEffects).Select(_ => body.Add<ManagerEffectRow>())];
        BuildAutomation(body);
        _unlockConditionText = body.Message().Fill(); // in the middle of the place that a button leaves
        var buttons = body.Centred();
        _claimButton = buttons.TwoLineButton("claim.managers", Tint.Yellow, large: true).Named("claim");
        _upgradeButton = buttons.TwoLineButton(default, width: 580, large: true).Named("upgrade");
        _upgradeSticker = _upgradeButton.Badge();
        _maxLevelText = buttons.TopLevel("maxlevel.notion.small");
    }

    private void BuildStage(Area content)
    {
        _stage = content.Stage(Backdrop.Blue, StageHeight, words: 80);
        _leftPicture = _stage.Prop("sign/star", -340, 80, 230);
        _rightPicture = _stage.Prop("sign/star", 340, 80, 230);
        _card = _stage.Area.Portrait(Rarity.Rare, "menu/managers", default, default).At(0, 44, from: Corner.Top);
        _card.Rect.LocalScale = new Vector3(CardScale);
        _rarityBadge = _stage.Deal(tint: Tint.Blue);
        _cardProgress = _stage.Area.Bar(height: 64).At(0, Gap.Small, 560, from: Corner.Bottom);
        _cardIcon = _cardProgress.Get<Area>()!.RaisedIcon("rarity/rare.card", 100).At(-56, 0, from: Corner.Left);
    }

    private void BuildAutomation(Area body)
    {
        _automationPanel = body.CardRow();
        _automationPanel.Tile("sign/refresh", ManagerEffectRow.TileSize);
        var texts = _automationPanel.Column(0).Fill();
        _automationText = texts.Heading();
        _automationHint = texts.Description(size: TextSize.Small);
        _automationToggle = _automationPanel.Switch().Named("automation");
    }
}
