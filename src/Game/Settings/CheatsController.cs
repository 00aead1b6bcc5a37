using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Fills the debug menu.</summary>
[Pending]
public sealed class CheatsController : ControllerBase, IDatabaseUser, IAddCheatTab
{
    /// <summary>A tester plays with a save of somebody else, which must not mix with the one in the cloud.</summary>
    public static bool IsSaveLoaderActive => Preferences.GetInt("save.loader.state") == 1;

    public void AcquireDatabase(IDataBase db) { }

    public void RegisterTab(CheatTab tab) { }
}
