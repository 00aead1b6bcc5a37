using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class WeekOfferPopup : ILayout
{
    private readonly StepDisc[] _discs = new StepDisc[WeekOfferFamily.StepCount];
    private readonly WeekOfferItem[] _items = new WeekOfferItem[WeekOfferFamily.StepCount];
    private Bar _rail = null!;

    public void Build(Area area)
    {
        var content = area.Dialog("week.action.head").Content;
        var stage = content.Stage(Backdrop.Blue, 480);
        stage.Prop("reward/lootbox", -290, 70, 200, -12);
        stage.Prop("currency/hard", 260, 90, 150, 12);
        stage.Prop("currency/manager", 360, 10, 96);
        stage.Hero("offer/week");
        CountDownIn(stage.Timer());

        var body = content.Body();
        body.Message("week.action.desc");
        var way = body.Box("way").Sized(height: 96);
        _rail = way.Bar(0, default, height: 36).Across(0, 30, 0, 36);
        var discs = way.Box("discs").Inset().AsEqualRow(Gap.Medium);
        var steps = body.Box("steps").Sized(height: WeekOfferItem.Height).AsEqualRow(Gap.Medium);
        for (int i = 0; i < _items.Length; i++)
        {
            _discs[i] = discs.Box().StepDisc().At(0, 0, from: Corner.Middle);
            _items[i] = steps.Add<WeekOfferItem>().Named($"step {i + 1}");
            _items[i].Buttons.SetAdvert(new AdInfo(AdInfo.AdType.Rewarded, "week action", "week action", $"{i + 1}"));
            _items[i].Buttons.Taken.Add(StepTaken.Raise);
        }
    }
}
