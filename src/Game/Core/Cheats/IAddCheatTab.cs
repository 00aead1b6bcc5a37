namespace Velmora.Game;

/// <summary>Takes the tabs that controllers add to the debug menu.</summary>
public interface IAddCheatTab
{
    void RegisterTab(CheatTab tab);

    void AddOnOpenCheatsWindowCallback(Action callback);

    /// <summary>Called whenever that tab becomes the one that is shown.</summary>
    void AddOnCertainTabOpenCallback(string tabName, Action callback);

    /// <summary>Gives a selector new options, by putting another of the same name in its place.</summary>
    void AmendSelectorCheat(string cheatTab, string selectorCheatID, SelectorCheatItem newItem);

    /// <summary>The selectors of the shown tab forget their choice, but for those whose name contains the text.</summary>
    void ClearSelectorsExcept(string exception);
}
