using System.Security.Cryptography;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Counts nothing but writes it all into the journal.</summary>
public sealed class LocalAnalytics : IAnalytics
{
    private const string SavedToken = "installation.token";

    public async Task<string> GetInstallationToken(bool forceRefresh)
    {
        await Host.NextFrame();
        if (!Preferences.Has(SavedToken)) Preferences.Set(SavedToken, RandomNumberGenerator.GetHexString(32, lowercase: true));
        return Preferences.GetText(SavedToken);
    }

    public void Log(string name, params IReadOnlyList<(string Name, object Value)> parameters) =>
        Journal.Log($"Analytics: {name}{string.Concat(parameters.Select(static part => $"\n  {part.Name} = {part.Value}"))}");
}
