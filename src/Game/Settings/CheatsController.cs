namespace Velmora.Game;

/// <summary>Fills the debug menu.</summary>
[Pending]
public sealed class CheatsController : ControllerBase, IDatabaseUser, IAddCheatTab
{
    public void AcquireDatabase(IDataBase db) { }
}
