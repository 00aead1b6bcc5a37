namespace Velmora.Game;

/// <summary>Opens the window of managers at one of its tabs.</summary>
public interface IManagerWindowTabActivator
{
    /// <summary>With the tabs of a location; during any lesson but the managers' own nothing happens.</summary>
    void OpenManagersWindow(ManagersTab tab, GameLocation location);

    /// <summary>Shows a tab's managers, or its warning in their place.</summary>
    void SetActiveTabBlocks(ManagersTab tab, bool state);
}
