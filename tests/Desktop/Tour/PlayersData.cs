using System.Text.Json;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>The data folder of a new player, and what may happen to it between two starts of the game.</summary>
internal sealed class PlayersData : IDisposable
{
    /// <summary>A tour asks nobody outside for the time.</summary>
    private static readonly ServiceSettings Alone = new() { TimeServers = [] };

    public PlayersData() => Set(Alone);

    public string Folder { get; } = Directory.CreateTempSubdirectory("velmora-tour-").FullName;

    /// <summary>Moves the last visit that the game has saved into the past.</summary>
    public void StayAway(float hours)
    {
        var context = SynchronizationContext.Current;
        Host.Start(new HostOptions { DataFolder = Folder });
        using (var save = new DataBaseController(CityEventType.None))
        {
            var lastVisit = new DbValue<GameTimestamp?>(save, "rewardTimeCounter-1", null, SaveType.CityDependent);
            lastVisit.Save(lastVisit.Value!.Value.SubtractHours(hours));
        }
        Host.ResetStatics();
        SynchronizationContext.SetSynchronizationContext(context);
    }

    /// <summary>The last download has brought tables without rows, and the content host has gone since.</summary>
    public void ReceiveEmptyTables()
    {
        using var file = File.Create(Path.Combine(Folder, "Data", $"{GameDataBase.GameDataID}.bytes"));
        StoredTypes.Format.Write(file, new GameData());
        Set(Alone with { ContentHost = "http://127.0.0.1:1" });
    }

    public void Dispose() => Directory.Delete(Folder, true);

    private void Set(ServiceSettings settings) => File.WriteAllText(Path.Combine(Folder, ServiceSettings.FileName), JsonSerializer.Serialize(settings));
}
