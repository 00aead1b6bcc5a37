using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// In an event city the three tasks lie on one another, so that the city stays in sight. Each has a tab that brings it to the front;
/// whenever one is done or claimed, the most urgent comes there by itself.
/// </summary>
internal sealed class TaskTabs : Component
{
    private readonly List<TaskTab> _tabs = [];

    /// <param name="row">Where the tab goes.</param>
    /// <param name="pile">Where the card goes.</param>
    public TaskIconButton Add(Area row, Area pile, string name)
    {
        var sheet = pile.Box("sheet").Inset();
        var card = TaskIconButton.Large(sheet).At(0, 0).Named(name);
        var tab = new TaskTab(row.SmallTile("sign/look", iconSize: 62, top: 3).Named($"{name} tab"), sheet.Object, card);
        tab.Button.Clicked.Add(() => BringToFront(tab));
        _tabs.Add(tab);
        BringToFront(_tabs[0]);
        return card;
    }

    protected override void OnLate()
    {
        bool hasChanged = false;
        foreach (var tab in _tabs) hasChanged |= tab.Follow();
        if (hasChanged) BringToFront(_tabs.MaxBy(static tab => tab.Urgency)!);
    }

    private void BringToFront(TaskTab chosen)
    {
        foreach (var tab in _tabs) tab.SetInFront(tab == chosen);
    }
}
