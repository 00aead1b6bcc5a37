namespace Velmora.Game;

public sealed partial class TasksWindowView
{
    public void Build(Area area)
    {
        string moves = Money.Of("dice/move", TaskRewards.MovesForGroup);
        _list = area.Column(Gap.Tight).Across(0, 0, 0, from: Corner.Bottom);
        var head = _list.Row(Gap.Small);
        Views = area.Theme.City == CityEventType.None ? PileUp() : LayBehindTabs(head);
        _diceTooltip = head.HudTag(Phrase.Of("group.tasks", moves)).Hidden();
        _diceTooltip.Label.ExplainMoney();
        _diceRewardButton = area.Button(Phrase.Plain("{0} {1}", Phrase.Of("get.UI"), moves), Tint.Yellow, size: ButtonSize.Large)
            .Across(0, 0, 0, from: Corner.Bottom).Named("dice").Hidden();
    }

    /// <summary>The primary task lies lowest, and the others pile up on it.</summary>
    private TaskIconButton[] PileUp()
    {
        var tertiary = TaskIconButton.Small(_list).Named("tertiary");
        var secondary = TaskIconButton.Small(_list).Named("secondary");
        _list.Box("room for the reward").Sized(height: 18);
        return [TaskIconButton.Large(_list).Named("primary"), secondary, tertiary];
    }

    private TaskIconButton[] LayBehindTabs(Area row)
    {
        var tabs = _list.Object.Add(new TaskTabs());
        var pile = _list.Box("pile").Sized(600, 124);
        return [tabs.Add(row, pile, "primary"), tabs.Add(row, pile, "secondary"), tabs.Add(row, pile, "tertiary")];
    }
}
