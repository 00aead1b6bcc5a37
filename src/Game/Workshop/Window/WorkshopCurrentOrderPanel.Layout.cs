using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class WorkshopCurrentOrderPanel : ILayout
{
    public void Build(Area area)
    {
        var card = area.AsColumn(Gap.Large).FitHeight().CardColumn(Tint.Yellow, Gap.Medium);
        _headline = card.Add<BlueprintHeadline>();
        var tags = card.Row();
        _stage = tags.Tag(default, textSize: TextSize.Medium).Sized(height: 60);
        _progress = tags.Heading(on: Tint.Yellow);
        tags.Spacer();
        _timer = tags.TimerTag();
        _bars = card.Add<StageBars>();
        _deadline = card.Bar(tint: Tint.Red, height: 52);
        _nextStage = card.Plate("well/flat").AsRow(0, new Padding(Gap.Small), TextAlign.Middle).FitHeight();
        _continueStageMaterials = _nextStage.Add<WorkshopRequiredMaterialsPanel>();
        AddButtons(card.Row().Sized(height: 108));

        var whole = area.CardColumn();
        whole.Heading("whole.order.workshop", align: TextAlign.Middle);
        _requiredMaterials = whole.Centred().Add<WorkshopRequiredMaterialsPanel>();
    }

    private void AddButtons(Area buttons)
    {
        _cancelOrder = buttons.IconButton("line/close", iconSize: 48).Sized(112).Named("cancel");
        _continueStage = buttons.Button("start.button.workshop", icon: "sign/build", textSize: TextSize.Large).Fill().Named("launch");
        _continueStage.SayWhyGrey(static () => "desc.store.workshop");
        _skipTimerForAd = buttons.RewardAd(Phrase.Plain("−{0}", Phrase.Time(WorkshopBlueprintOrder.AdvertSkip)), textSize: TextSize.Large)
            .Sized(380).Named("skip by advert");
        _skipTimerForHard = buttons.Price<HardMoneyButton>(textSize: TextSize.Large).Fill().Named("skip");
    }
}
