using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class ParkBuildingView : ILayout
{
    private const float PictureWidth = 244, BuiltHeight = 316, PlannedHeight = 196, ButtonWidth = 276, ButtonHeight = 124, LockWidth = 130;

    private Area _card = null!, _ground = null!, _built = null!, _planned = null!, _topLevel = null!, _lock = null!;
    private Image _buildingIcon = null!, _bonusIcon = null!;
    private TextLabel _name = null!, _plannedName = null!, _bonus = null!, _ready = null!, _promise = null!;
    private TextLabel _automationOn = null!, _automationOff = null!, _managerLevel = null!;
    private Sign _cycleLength = null!, _level = null!, _new = null!, _attention = null!, _managerAttention = null!;
    private NextValue _income = null!, _effect = null!;
    private Cell _manager = null!;
    private Button _upgradeButton = null!, _buildButton = null!, _managerButton = null!;
    private TooltipButton _tooltip = null!, _outlook = null!;

    public void Build(Area area)
    {
        _card = area.AsColumn().FitHeight().Card().AsRow(Gap.Medium, new Padding(Gap.Small, Gap.Medium, Gap.Small, Gap.Medium)).FitHeight();
        AddPicture(_card);
        AddBuilt(_built = _card.Column(Gap.Small).Fill());
        AddPlanned(_planned = _card.Row(Gap.Small).Fill());
        _outlook = Refusal.Over(_card, default, () => _post is { IsUnlocked: false });
    }

    private void AddPicture(Area card)
    {
        _ground = card.Showcase().Sized(PictureWidth, BuiltHeight);
        _buildingIcon = _ground.Icon("park/site", 0).Inset(0, Gap.Tight, 0, Gap.Tight);
        _cycleLength = _ground.Plaque(textSize: TextSize.Small).At(-Gap.Tight, -Gap.Small);
        _cycleLength.Get<SizeFitter>()!.MostWidth = PictureWidth + Gap.Small;
        _level = _ground.Plaque(textSize: TextSize.Body).At(0, -Gap.Tight, from: Corner.Bottom);
        _new = _ground.Sticker("new.unlock.prestige", Tint.Green, TextSize.Body).At(-Gap.Medium, -Gap.Large);
    }

    private void AddBuilt(Area column)
    {
        _name = column.Heading(size: TextSize.Large).Sized(height: 52);
        var values = column.Well().AsColumn(0, new Padding(Gap.Small, Gap.Medium, 4, 4)).Sized(height: 116);
        (_, var title, _income) = AddValue(values);
        title.Say("credits.park");
        (_bonusIcon, _bonus, _effect) = AddValue(values);

        var foot = column.Row(Gap.Small).Sized(height: ButtonHeight);
        _manager = foot.Cell(Rarity.Epic, "menu/managers", size: 116).Named("manager");
        _managerButton = _manager.AsButton();
        _managerAttention = _manager.Badge();
        var automation = foot.Column(0).Fill();
        _automationOn = automation.Good(Phrase.Of("auto.cycle.print.park", Phrase.Of("automation.on.managers")), TextSize.Body);
        _automationOff = automation.Bad(Phrase.Of("auto.cycle.print.park", Phrase.Of("automation.off.managers")), TextSize.Body);
        _managerLevel = automation.Description(size: TextSize.Small);

        _upgradeButton = foot.TwoLineButton("upgrade.print.park", width: ButtonWidth).Sized(height: ButtonHeight).Named("upgrade");
        _upgradeButton.Label.Size = TextSize.Heading;
        _upgradeButton.Verb.Size = TextSize.Small;
        _upgradeButton.Label.ExplainMoney(on: _upgradeButton.Get<Image>());
        _attention = _upgradeButton.Badge();
        _tooltip = _upgradeButton.InfoDot();
        _topLevel = foot.TopLevel("max.print.park", ButtonWidth);
    }

    private static (Image Icon, TextLabel Name, NextValue Value) AddValue(Area values)
    {
        var row = values.Row(Gap.Small).Sized(height: 54);
        return (row.Icon("currency/park", 48), row.Heading(size: TextSize.Body).Fill(), row.NextValue(TextSize.Medium));
    }

    private void AddPlanned(Area row)
    {
        var texts = row.Column(Gap.Tight).Fill();
        _plannedName = texts.Heading(size: TextSize.Large);
        _ready = texts.Good("ready.print.park", TextSize.Body);
        _promise = texts.Description();
        _buildButton = row.Button("build.builds", icon: "sign/build", size: ButtonSize.Large, textSize: TextSize.Large)
            .Sized(ButtonWidth).Named("build");
        _lock = row.Centred().Sized(LockWidth);
        _lock.Icon("sign/lock", 100);
    }
}
