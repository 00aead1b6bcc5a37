/*
 * Checks that the downloader fetches the data files into the cache and that later loads use them.
 * Publish puts three files on the server, Download steps frames until the task ends, and ReadText
 * loads the localization text that tells old from new. After a successful download the same run
 * asks for nothing more, so tests restart the game to fetch again.
 */
using Velmora.Engine;
using static Velmora.Game.Tests.WebServer;

namespace Velmora.Game.Tests;

public sealed class GameDataDownloaderTests : IDisposable
{
    private static readonly string[] Names = [GameDataBase.GameDataID, GameDataBase.LoadGameDataID, GameDataBase.LocalizationDataID];
    private readonly OnlineGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void New_data_count_in_the_run_that_fetches_them()
    {
        Publish("old");
        // This load already settles on the shipped data, so the download has to undo that choice
        // for the next read to give the old text.
        Assert.NotEqual("old", ReadText());
        Download();
        Assert.Equal("old", ReadText());
        Assert.True(_game.Said("GD SAVED TO CACHE"));

        Publish("new");
        Download();
        // There are still 3 requests, one for each file of the first download, as the second asked
        // for nothing.
        Assert.Equal(("old", 3), (ReadText(), _game.Server.Requests.Count));

        _game.Restart();
        Download();
        Assert.Equal("new", ReadText());
    }

    [Theory]
    [MemberData(nameof(BadHabits), MemberType = typeof(WebServer))]
    public void A_file_that_does_not_come_whole_replaces_none(Habit habit)
    {
        Publish("old");
        Download();
        _game.Restart();
        Publish("new");
        _game.SetHabit(habit);

        Download();
        Assert.Equal("old", ReadText());
        Assert.True(_game.Said("LOAD gameData FAILED: DOWNLOAD ERROR"));
    }

    [Fact]
    public void The_third_attempt_may_succeed()
    {
        Publish("new");
        // Requests numbered below 3 are cut, and those from 3 on are answered well.
        _game.Server.Habits = request => request.Number < 3 ? Habit.Cuts : Habit.Good;
        Download();
        Assert.Equal("new", ReadText());
    }

    private void Download() => _game.Run(GameDataDownloader.TryLoadRemoteGameDataBytesTask(Names));

    /// <summary>
    /// Null stands for an empty localization table.
    /// </summary>
    private static string? ReadText() =>
        GameDataBase.Load<LocalizationGameData>(GameDataBase.LocalizationDataID)._localizationData.FirstOrDefault()?.EnText;

    private void Publish(string text)
    {
        // The highest possible data version and the low app version 1.0 make these files win over
        // the shipped ones.
        var version = new SupportedAppVersionData
        {
            GameDataVersion = int.MaxValue, AndroidVersion = new AppVersion(1, 0), IOSVersion = new AppVersion(1, 0),
        };
        Add(GameDataBase.GameDataID, new GameData { SupportedAppVersionData = version });
        Add(GameDataBase.LoadGameDataID, new LoadGameData { SupportedAppVersionData = version });
        Add(GameDataBase.LocalizationDataID,
            new LocalizationGameData { _localizationData = [new LocalizationData { DataID = "key", EnText = text }] });

        void Add(string name, object data)
        {
            var file = new MemoryStream();
            StoredTypes.Format.Write(file, data);
            _game.Publish($"data/{name}.bytes", file.ToArray());
        }
    }
}
