using System.Text.Json;
using Velmora.Desktop;
using Velmora.Driver;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Tour;

/// <summary>A player's data folder, and what may happen to it between two starts of the game.</summary>
public sealed class PlayersData : IDisposable
{
    /// <summary>A process has one engine, so saves are prepared one after another.</summary>
    private static readonly Lock Preparing = new();

    /// <summary>Light and pictures that an earlier tour has worked out, which spares a prepared player the slow first start.</summary>
    private static readonly string SharedCache = Path.Combine(AppContext.BaseDirectory, "tour-cache");

    private string? _tables;
    private IReadOnlyList<string> _expectedErrors = [];

    /// <summary>That of a player who has never started the game.</summary>
    public PlayersData() => Services = ServiceSettings.Read(Folder);

    public string Folder { get; } = Directory.CreateTempSubdirectory("velmora-tour-").FullName;

    /// <summary>Whatever they say, a tour never asks a server for the time.</summary>
    public ServiceSettings Services
    {
        get => ServiceSettings.Read(Folder);
        set => File.WriteAllText(Path.Combine(Folder, ServiceSettings.FileName), JsonSerializer.Serialize(value with { TimeServers = [] }));
    }

    internal Moment Time { get; set; } = new(1000, new DateTime(2026, 3, 2, 12, 0, 0, DateTimeKind.Utc));

    internal Briefing Briefing => new(Time, _tables, _expectedErrors);

    private string Cache => Path.Combine(Folder, "cache");

    /// <summary>
    /// Plays without a window, in English, and quits. The setup's sheets and expected errors hold in the real game too; its stand-ins do not.
    /// </summary>
    public void Prepare(GameSetup setup, Action<GameDriver> play)
    {
        _expectedErrors = setup.ExpectedErrors;
        if (setup.ChangesSheets) setup.Data(KeepTables);
        lock (Preparing)
        {
            using var game = new GameDriver(setup);
            play(game);
            Preferences.Set("FirstTimeBooted", 1);
            LocalizationController.SetCurrentLanguage(CurrentLanguage.English);
            game.Host.Quit();
            Time = new Moment(Clock.Uptime, Clock.DeviceTime);
            game.Host.Restart();
            Copy(game.Host.DataFolder, Folder);
            Copy(SharedCache, Cache);
        }
    }

    public void StayAway(double seconds) => Time = Time.After(seconds);

    public void Dispose()
    {
        lock (Preparing) Copy(Cache, SharedCache);
        Directory.Delete(Folder, true);
    }

    private static void Copy(string from, string to)
    {
        if (Directory.Exists(from)) KeptSave.Copy(from, to);
    }

    private void KeepTables(GameData data)
    {
        using var file = File.Create(_tables = Path.Combine(Folder, "tour-tables.bytes"));
        StoredTypes.Format.Write(file, data);
    }
}
