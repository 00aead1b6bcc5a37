/*
 * Lays out a trade post's card once, with every part that any state may need; the other half of
 * the class then fills, shows and hides them. A picture stands on the left, and to its right lie
 * two alternatives, one for a built post and one for a planned one. Build must have run before the
 * first Show, since Show writes to these fields without a null check.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class ParkBuildingView : ILayout
{
    /// <summary>
    /// The three rows of the built column are 56, 76 and 124 high, together 256 before the gaps
    /// between them, against 284 for the picture beside them. A planned post has less to tell, so
    /// its picture shrinks to 196.
    /// </summary>
    private const float PictureWidth = 244, BuiltHeight = 284, PlannedHeight = 196, ButtonWidth = 276, ButtonHeight = 124;

    private Area _card = null!, _ground = null!, _built = null!, _planned = null!, _topLevel = null!, _lock = null!;
    private Image _buildingIcon = null!, _bonusIcon = null!;
    private TextLabel _name = null!, _plannedName = null!, _income = null!, _bonus = null!, _ready = null!, _promise = null!;
    private TextLabel _automationOn = null!, _automationOff = null!, _managerLevel = null!;
    private Sign _level = null!, _new = null!, _attention = null!;
    private TimerTag _cycleLength = null!;
    private NextValue _effect = null!;
    private Cell _manager = null!;
    private Button _upgradeButton = null!, _buildButton = null!, _managerButton = null!;
    private TooltipButton _tooltip = null!;

    public void Build(Area area)
    {
        // The height follows the content because Show switches the picture between its two
        // heights.
        _card = area.AsColumn().FitHeight().Card().AsRow(Gap.Medium, new Padding(Gap.Small, Gap.Medium, Gap.Small, Gap.Medium)).FitHeight();
        AddPicture(_card);
        // Both columns fill the same room beside the picture, so only one may be active at a time;
        // Show picks it by whether the post is built.
        AddBuilt(_built = _card.Column(Gap.Small).Fill());
        AddPlanned(_planned = _card.Row(Gap.Small).Fill());
    }

    private void AddPicture(Area card)
    {
        _ground = card.Showcase().Sized(PictureWidth, BuiltHeight);
        _buildingIcon = _ground.Icon("park/site", 0).Inset(0, Gap.Tight, 0, Gap.Tight);
        _cycleLength = _ground.TimerTag(textSize: TextSize.Small).At(-Gap.Tight, -Gap.Small);
        _level = _ground.Plaque(textSize: TextSize.Body).At(0, -Gap.Tight, from: Corner.Bottom);
        _new = _ground.Sticker("new.unlock.prestige", Tint.Green, TextSize.Body).At(-Gap.Medium, -Gap.Large);
    }

    private void AddBuilt(Area column)
    {
        var head = column.Row().Sized(height: 56);
        _name = head.Heading(size: TextSize.Large).Fill();
        _income = head.Heading(size: TextSize.Heading, align: TextAlign.Right);
        _income.PictureSize = 1.35f;

        var bonus = column.Well().AsRow(Gap.Tight, new Padding(Gap.Small, Gap.Medium, 0, 0)).Sized(height: 76);
        _bonusIcon = bonus.Icon("sign/star", 56);
        _bonus = bonus.Heading(size: TextSize.Body).Fill();
        _effect = bonus.NextValue(TextSize.Medium);

        var foot = column.Row(Gap.Small).Sized(height: ButtonHeight);
        _manager = foot.Cell(Rarity.Epic, "menu/managers", size: 116).Named("manager");
        _managerButton = _manager.AsButton();
        var automation = foot.Column(0).Fill();
        // Both lines are made here, and ShowManager leaves one of them active, depending on
        // whether the manager is automated.
        _automationOn = automation.Good(Phrase.Of("auto.cycle.print.park", Phrase.Of("automation.on.managers")), TextSize.Body);
        _automationOff = automation.Bad(Phrase.Of("auto.cycle.print.park", Phrase.Of("automation.off.managers")), TextSize.Body);
        _managerLevel = automation.Description(size: TextSize.Small);

        _upgradeButton = foot.TwoLineButton("upgrade.print.park", width: ButtonWidth).Sized(height: ButtonHeight).Named("upgrade");
        _upgradeButton.Label.Size = TextSize.Heading;
        _upgradeButton.Verb.Size = TextSize.Small;
        _upgradeButton.Label.ExplainMoney(on: _upgradeButton.Get<Image>());
        // The badge and the info dot below take turns: the badge is on while the upgrade can be
        // bought, the dot while it cannot.
        _attention = _upgradeButton.Badge();
        _tooltip = _upgradeButton.InfoDot("tooltip.experience.park");
        // As wide as the upgrade button, whose place it takes at the highest level, so the
        // automation column keeps its width.
        _topLevel = foot.TopLevel("max.print.park", ButtonWidth);
    }

    private void AddPlanned(Area row)
    {
        var texts = row.Column(Gap.Tight).Fill();
        _plannedName = texts.Heading(size: TextSize.Large);
        _ready = texts.Good("ready.print.park", TextSize.Body);
        _promise = texts.Description();
        _buildButton = row.Button("build.builds", icon: "sign/build", size: ButtonSize.Large, textSize: TextSize.Large)
            .Sized(ButtonWidth).Named("build");
        // Shares its width with the build button, which it replaces while the post is locked.
        _lock = row.Centred().Sized(ButtonWidth);
        _lock.Icon("sign/lock", 100);
    }
}
