namespace Velmora.Game;

/// <summary>A controller with saved values. It binds them here, before anything else starts.</summary>
public interface IDatabaseUser
{
    void AcquireDatabase(IDataBase db);
}
