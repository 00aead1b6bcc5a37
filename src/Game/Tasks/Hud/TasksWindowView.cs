using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The three running tasks above the dock, or beside it. In the city of an event, all three together earn moves of the dice game.</summary>
public sealed partial class TasksWindowView : PanelBase, ILayout
{
    private Area _list = null!;
    private Button _diceRewardButton = null!;
    private Sign _diceTooltip = null!;

    /// <summary>The primary one first.</summary>
    public IReadOnlyList<TaskIconButton> Views { get; private set; } = [];

    public TaskIconButton PrimaryTaskView => Views[0];

    public TaskIconButton SecondaryTaskView => Views[1];

    public TaskIconButton TertiaryTaskView => Views[2];

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        foreach (var (place, view) in Views.Index()) ViewHolder.AddView(view, place);
    }

    public void SetOnDiceGameRewardCallback(Action callback) => _diceRewardButton.Clicked.Add(callback);

    /// <summary>The button that pays a group of tasks takes their place.</summary>
    public void SetActiveDiceGameReward(bool state)
    {
        _diceRewardButton.Object.SetActive(state);
        _list.Object.SetActive(!state);
    }

    /// <summary>Tells, over the tasks, what they earn together.</summary>
    public void SetHasGroups(bool state) => _diceTooltip.Object.SetActive(state);
}
