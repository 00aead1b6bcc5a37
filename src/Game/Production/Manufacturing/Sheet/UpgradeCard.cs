using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A card for one of the ways in which a machine grows: a bar that fills up to the next goal, and the button that buys a step.</summary>
public sealed class UpgradeCard : Component, ILayout
{
    public const float Height = 196;

    private const float ButtonWidth = 290;

    private Area _card = null!, _topLevel = null!;
    private Image _icon = null!;
    private TextLabel _header = null!, _description = null!, _demand = null!;
    private Bar _bar = null!;
    private RewardTile _goal = null!;

    public AutoTapSoftMoneyButton Button { get; private set; } = null!;

    public void Build(Area area)
    {
        _card = area.Sized(height: Height).Card().Inset().AsRow(Gap.Small, new Padding(Gap.Medium, Gap.Medium, Gap.Tight, Gap.Small));
        var way = _card.Column(Gap.Tight).Fill();
        var title = way.Row(Gap.Tight);
        _icon = title.Icon("sign/star", 76);
        var texts = title.Column(0).Fill();
        _header = texts.Heading().Sized(height: 50);
        _description = texts.Description(size: TextSize.Small).Sized(height: 38);
        _description.Wrap = false;
        _bar = way.Bar(height: 58);
        _goal = _card.RewardTile(126);
        Button = _card.Upgrade<AutoTapSoftMoneyButton>(default, ButtonWidth);
        _topLevel = _card.TopLevel("max.builds", ButtonWidth).Hidden();
        _demand = _card.Description(size: TextSize.Small, align: TextAlign.Middle).Sized(ButtonWidth, 150).Hidden();
    }

    /// <summary>Sets what the card always shows: its icon, the verb on its button, and its colours.</summary>
    /// <param name="goal">Tells a resting mouse what the next goal brings.</param>
    public void Dress(string icon, Phrase verb, Tint card, Tint bar, Phrase goal)
    {
        var overGoal = _goal.AsArea().Box("goal").Inset();
        overGoal.Object.Add(new Image { TakesHits = true });
        overGoal.Hint(goal);
        _icon.Sprite = _card.Theme.Sprite(icon);
        Button.DescriptionText!.Say(verb);
        _card.Recolour(card);
        _bar.Tint = bar;
    }

    /// <param name="prize">The picture of what waits at the goal; without one the mark stands there.</param>
    public void Show(UpgradeTrack track, Phrase header, Phrase description, Prize prize, string mark = "")
    {
        _header.Say(header);
        _description.Say(description);
        _bar.Show(track.Share);
        _bar.Label.Say("lvl.progress.builds", track.Level);
        _goal.Object.SetActive(track.Goal > 0 && !track.IsMax);
        _goal.Show(prize);
        _goal.Mark.Text = mark;
        _goal.Amount.Say("lvl.progress.builds", track.Goal);
        Button.SetPrice(track.Price);
        Button.Object.SetActive(!track.IsMax && track.Demand.IsEmpty);
        _topLevel.Object.SetActive(track.IsMax);
        _demand.Say(track.Demand);
        _demand.Object.SetActive(!track.IsMax && !track.Demand.IsEmpty);
    }

    /// <summary>A step was bought: the level jumps, and at a goal its tile does too.</summary>
    public void Celebrate(bool isGoalReached)
    {
        Pulse.Play(_bar.Label, Pulse.Step);
        if (!isGoalReached) return;
        Pulse.Play(_goal, Pulse.Goal);
        AudioController.CallTrigger(AudioController.BuyButtonClickTrigger);
    }
}
