/*
 * Shows the chances of one level at a time and lets the player page through the levels. Activate
 * takes a function that answers the rewards of a level, and SetChances asks it again at every
 * step. The rows are made during the first fill and reused after that, so only their texts change.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lists how likely everything in a case is, level by level.</summary>
[Window]
public sealed class SpecialDeliveryChancesPopup : PanelBase, ILayout
{
    private readonly List<(TextLabel Name, TextLabel Chance)> _items = [];
    private Func<int, SpecialDeliveryRewardAtLevel[]> _rewardsAt = null!;
    private Button _previous = null!, _next = null!;
    private TextLabel _header = null!;
    private Area _list = null!;

    public SpecialDeliveryChancesPopup() => ReplaceOthers = false;

    public int CurrentLevel { get; private set; }

    public void Build(Area area)
    {
        var body = area.Dialog("inside.specialdelivery").Content.Body(Gap.Medium, Gap.Wide);
        var pager = body.Row(Gap.Medium, new Padding(0, 0, Gap.Medium, 0));
        _previous = pager.Button(Phrase.Plain("−"), Tint.White).Sized(130).Named("previous");
        _header = pager.Heading(size: TextSize.Large, align: TextAlign.Middle).Fill();
        _next = pager.Button(Phrase.Plain("+"), Tint.White).Sized(130).Named("next");
        _list = body.Column(Gap.Tight);
    }

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        _previous.Clicked.Add(() => SetChances(Math.Max(1, CurrentLevel - 1)));
        // There is no upper limit here, so the function given to Activate has to answer for levels
        // beyond the one it was opened at.
        _next.Clicked.Add(() => SetChances(CurrentLevel + 1));
    }

    /// <param name="rewardsAt">Answers the same rewards for every level, with that level's chances.</param>
    public void Activate(int level, Func<int, SpecialDeliveryRewardAtLevel[]> rewardsAt)
    {
        // Has to be set before SetChances, which calls it.
        _rewardsAt = rewardsAt;
        SetChances(level);
        Activate();
    }

    private void SetChances(int level)
    {
        CurrentLevel = level;
        _header.Say("lvl.reward.specialdelivery", level);
        _previous.Interactable = level > 1;
        foreach (var (index, reward) in _rewardsAt(level).Index())
        {
            // True only while rows are still missing: with 8 rewards the first fill adds rows 0 to
            // 7, and later fills add none. A row keeps its first icon, which is why the order of
            // the rewards must be the same at every level.
            if (index == _items.Count) AddItem(reward.Look.Icon);
            _items[index].Name.Say(reward.Name);
            _items[index].Chance.Text = reward.ChanceText;
        }
    }

    private void AddItem(string icon)
    {
        var row = _list.Well().AsRow(Gap.Medium, new Padding(Gap.Medium, Gap.Large, 0, 0)).Sized(height: 92);
        row.Icon(icon, 76);
        _items.Add((row.Heading(size: TextSize.Medium).Fill(), row.Heading(align: TextAlign.Right).Sized(140)));
    }
}
