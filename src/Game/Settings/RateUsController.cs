namespace Velmora.Game;

/// <summary>Asks players how they like the game.</summary>
[Pending]
public sealed class RateUsController : IInit, IDatabaseUser, IRateUs
{
    public void Init() { }

    public void AcquireDatabase(IDataBase db) { }
}
