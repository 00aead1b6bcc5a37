using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The debug menu: the tabs in the order of the alphabet, and beside them what the chosen one holds.</summary>
[Window]
public sealed partial class CheatsWindow : PanelBase, ILayout
{
    private readonly SortedDictionary<string, CheatTabView> _registeredTabs = new(StringComparer.InvariantCulture);
    private readonly Dictionary<string, SelectorCheat> _selectorCheatItems = [];
    private readonly List<CheatControl> _withShortcut = [];
    private Action<string>? _onCheatTabClick;
    private CheatTabView? _shownTab;

    public override bool KeepsMoneyInSight => true;

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        SetInterstitialsTriggerActive(false);
        SetOnOpenCallBack(OrderTabs);
    }

    public void SetOnCheatTabClick(Action<string> callback) => _onCheatTabClick = callback;

    /// <summary>Its items follow those that the tab of that name has already.</summary>
    /// <exception cref="ArgumentException">The menu has a selector of the same name.</exception>
    public void CreateTab(CheatTab tab)
    {
        if (!_registeredTabs.TryGetValue(tab.TabName, out var view))
            _registeredTabs[tab.TabName] = view = new CheatTabView(tab.TabName, name => _onCheatTabClick?.Invoke(name));
        foreach (var control in tab.CheatItems.Select(CheatControl.For).OfType<CheatControl>())
        {
            if (control is SelectorCheat selector) _selectorCheatItems.Add(control.Item.Name, selector);
            if (control.Item.Shortcut != CheatItem.NoShortcut) _withShortcut.Add(control);
            view.Add(control);
        }
        if (Activated) OrderTabs();
    }

    public void ShowCheatsOf(string tabName)
    {
        if (FindTab(tabName) is not { } tab) return;
        _shownTab?.Hide();
        _shownTab = tab;
        tab.Show(_cheatsLayout);
        _hint.Object.SetActive(false);
        _cheatsLayout.Object.GetAbove<ScrollView>()!.Position = default;
    }

    /// <summary>The new selector takes the place of the old one.</summary>
    public void TryDeleteSelectorCheatAndAmend(string id, string tabName, SelectorCheatItem newItem)
    {
        if (FindTab(tabName) is not { } tab) return;
        if (_selectorCheatItems.TryGetValue(id, out var old) && tab.Controls.Contains(old))
            tab.Replace(old, _selectorCheatItems[id] = new SelectorCheat(newItem));
        else Journal.Error($"{id} cheat not found");
    }

    public void ClearSelectorsExcept(string exception)
    {
        foreach (var selector in _shownTab?.Controls.OfType<SelectorCheat>() ?? [])
            if (!selector.Item.Name.Contains(exception)) selector.Clear();
    }

    /// <summary>Keys that a text field has taken do not count.</summary>
    public void CheckShortcuts()
    {
        for (int i = 0; i < _withShortcut.Count; i++)
            if (Keys.WentDown(_withShortcut[i].Item.Shortcut)) Isolated.Run(_withShortcut[i].Trigger);
    }

    private void OrderTabs()
    {
        int place = 0;
        foreach (var tab in _registeredTabs.Values) tab.PlaceHeader(_cheatTabsLayout, place++);
    }

    private CheatTabView? FindTab(string name)
    {
        if (!_registeredTabs.TryGetValue(name, out var tab)) Journal.Error($"Tab with name {name} doesn't exist");
        return tab;
    }
}
