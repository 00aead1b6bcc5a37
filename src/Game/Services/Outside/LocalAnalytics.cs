/*
 * Writes events to Record when there is one and otherwise drops them. The installation's id and
 * token are each drawn at the first request and kept in Preferences, so later requests get the
 * same text.
 */
using System.Security.Cryptography;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Counts nothing, but keeps a record for testers.</summary>
public sealed class LocalAnalytics : IAnalytics
{
    public EventFile? Record { get; init; }

    public Task<string> GetInstallationId() => DrawOnce("installation.id");

    /// <summary>
    /// The token is kept even when forceRefresh is true.
    /// </summary>
    public Task<string> GetInstallationToken(bool forceRefresh) => DrawOnce("installation.token");

    public void Log(string name, params IReadOnlyList<(string Name, object Value)> parameters) => Record?.Add(name, parameters);

    private static async Task<string> DrawOnce(string preference)
    {
        await Platform.Distance();
        if (!Preferences.Has(preference)) Preferences.Set(preference, RandomNumberGenerator.GetHexString(32, lowercase: true));
        return Preferences.GetText(preference);
    }
}
