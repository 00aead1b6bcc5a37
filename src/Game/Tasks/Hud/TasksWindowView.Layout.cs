namespace Velmora.Game;

public sealed partial class TasksWindowView
{
    /// <summary>The primary task lies lowest, and the others pile up on it.</summary>
    public void Build(Area area)
    {
        string moves = Money.Of("dice/move", TaskRewards.MovesForGroup);
        _list = area.Column(Gap.Tight).Across(0, 0, 0, from: Corner.Bottom);
        _diceTooltip = _list.Row().HudTag(Phrase.Of("group.tasks", moves)).Hidden();
        var tertiary = TaskIconButton.Small(_list).Named("tertiary");
        var secondary = TaskIconButton.Small(_list).Named("secondary");
        _list.Box("room for the reward").Sized(height: 18);
        Views = [TaskIconButton.Large(_list).Named("primary"), secondary, tertiary];
        _diceRewardButton = area.Button(Phrase.Plain("{0} {1}", Phrase.Of("get.UI"), moves), Tint.Yellow, size: ButtonSize.Large)
            .Across(0, 0, 0, from: Corner.Bottom).Named("dice").Hidden();
    }
}
