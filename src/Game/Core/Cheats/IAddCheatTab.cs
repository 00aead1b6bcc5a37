namespace Velmora.Game;

/// <summary>Takes the tabs that controllers add to the debug menu.</summary>
public interface IAddCheatTab
{
    void RegisterTab(CheatTab tab);
}
