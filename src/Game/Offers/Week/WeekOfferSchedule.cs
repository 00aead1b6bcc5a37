using System.Text.Json;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The days on which the offers of the week begin.</summary>
internal static class WeekOfferSchedule
{
    /// <summary>The remote settings may have a schedule of their own; one that cannot be read gives way to the shipped one.</summary>
    public static WeekOfferStartData[] Load()
    {
        if (Read(RemoteConfigInstance.GetRemoteWeekOfferData) is { Length: > 0 } remote)
        {
            Log.EmptyTraceLog("Remote GDD Week offers");
            return remote;
        }
        Log.EmptyTraceLog("Resource GDD Week offers");
        return GameDataBase.LoadFromResources<WeekOfferStartDataCommon>(GameDataBase.WeekOffersName).WeekOfferStartDatas;
    }

    private static WeekOfferStartData[]? Read(string? packed)
    {
        if (string.IsNullOrEmpty(packed)) return null;
        try
        {
            return GameDataBase.LoadFromCompressedJSON<WeekOfferStartDataCommon>(GameDataBase.WeekOffersName, packed).WeekOfferStartDatas;
        }
        catch (Exception error) when (error is JsonException or KeyNotFoundException or FormatException or InvalidOperationException or InvalidDataException)
        {
            Journal.Error($"Cannot read the remote schedule of the week's offers: {error.Message}");
            return null;
        }
    }
}
