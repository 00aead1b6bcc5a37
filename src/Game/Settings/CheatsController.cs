using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Fills the debug menu.</summary>
[Pending]
public sealed class CheatsController : ControllerBase, IDatabaseUser, IAddCheatTab
{
    static CheatsController() => Host.AddReset(nameof(CheatsController), static () => IsCheatsButtonActive = false);

    /// <summary>The button that opens the debug menu is shown.</summary>
    public static bool IsCheatsButtonActive { get; set; }

    /// <summary>A tester plays with a save of somebody else, which must not mix with the one in the cloud.</summary>
    public static bool IsSaveLoaderActive => Preferences.GetInt("save.loader.state") == 1;

    public void AcquireDatabase(IDataBase db) { }

    public void RegisterTab(CheatTab tab) { }

    public void AddOnOpenCheatsWindowCallback(Action callback) { }

    public void AddOnCertainTabOpenCallback(string tabName, Action callback) { }

    public void AmendSelectorCheat(string cheatTab, string selectorCheatID, SelectorCheatItem newItem) { }

    public void ClearSelectorsExcept(string exception) { }
}
