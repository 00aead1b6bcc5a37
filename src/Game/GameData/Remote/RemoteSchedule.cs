using System.Text.Json;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The remote settings may bring a list of dates of their own. One that is empty or cannot be read gives way to the shipped one.</summary>
internal static class RemoteSchedule
{
    /// <param name="name">Of the shipped data object.</param>
    /// <param name="title">What the journal calls it.</param>
    public static TRow[] Load<TData, TRow>(string name, string title, string? packed, Func<TData, TRow[]?> rowsOf) where TData : class, new()
    {
        if (Read<TData>(name, packed) is { } remote && rowsOf(remote) is { Length: > 0 } rows)
        {
            Log.EmptyTraceLog($"Remote GDD {title}");
            return rows;
        }
        Log.EmptyTraceLog($"Resource GDD {title}");
        return rowsOf(GameDataBase.LoadFromResources<TData>(name)) ?? [];
    }

    private static TData? Read<TData>(string name, string? packed) where TData : class, new()
    {
        if (string.IsNullOrEmpty(packed)) return null;
        try
        {
            return GameDataBase.LoadFromCompressedJSON<TData>(name, packed);
        }
        catch (Exception error) when (
            error is JsonException or KeyNotFoundException or FormatException or InvalidOperationException or InvalidDataException)
        {
            Journal.Error($"Cannot read the remote schedule {name}: {error.Message}");
            return null;
        }
    }
}
