namespace Velmora.Game;

/// <summary>Counts what players do.</summary>
public interface IAnalytics
{
    /// <summary>Names this installation to others.</summary>
    Task<string> GetInstallationId();

    /// <summary>Stands for this installation; a secret between it and the service.</summary>
    Task<string> GetInstallationToken(bool forceRefresh);

    void Log(string name, params IReadOnlyList<(string Name, object Value)> parameters);
}
