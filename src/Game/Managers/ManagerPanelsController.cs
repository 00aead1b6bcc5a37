namespace Velmora.Game;

/// <summary>Opens the lists of managers.</summary>
[Pending]
public sealed class ManagerPanelsController : IInit, IDatabaseUser, ITutorialControlled
{
    public void Init() { }

    public void AcquireDatabase(IDataBase db) { }
}
