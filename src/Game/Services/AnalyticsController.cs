namespace Velmora.Game;

/// <summary>Reports what happens in the game.</summary>
[Pending]
public sealed class AnalyticsController : IInit, ILateInit, ISessionInit, IDatabaseUser, IAnalyticsController
{
    public void Init() { }

    public void LateInit() { }

    public void SessionInit() { }

    public void AcquireDatabase(IDataBase db) { }

    public void Initialize() { }

    public void OnGameLaunch() { }

    public void OnFirstOpen(bool isOnPrestige) { }

    public void OnNewSession() { }
}
