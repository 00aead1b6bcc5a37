using static Velmora.Game.Tests.WebServer;

namespace Velmora.Game.Tests;

public sealed class FileDownloaderTests : IDisposable
{
    private const string Name = "package";
    private static readonly byte[] Content = [.. Enumerable.Range(0, 50_003).Select(static i => (byte)(i * 7))];
    private readonly OnlineGame game = new() { Server = { Files = { [Name] = Content } } };

    private string Address => game.Server.Address + Name;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(Habit.Good, true)]
    [InlineData(Habit.Slow, true)]
    [InlineData(Habit.SaysNothing, true)]
    [InlineData(Habit.Silent, false)]
    [InlineData(Habit.Cuts, false)]
    [InlineData(Habit.SaysMore, false)]
    [InlineData(Habit.Missing, false)]
    [InlineData(Habit.Broken, false)]
    public void A_whole_file_comes_whole_or_not_at_all(Habit habit, bool comes)
    {
        game.SetHabit(habit);
        Assert.Equal(comes ? Content : [], game.Result(FileDownloader.DownloadFileAsync(Address)));
        Assert.Equal(!comes, game.Said($"ERROR DOWNLOADING FROM {Address} (async):"));
    }

    [Theory]
    [InlineData(Habit.Good, true)]
    [InlineData(Habit.Slow, true)]
    [InlineData(Habit.Silent, false)]
    [InlineData(Habit.Cuts, false)]
    [InlineData(Habit.SaysMore, false)]
    [InlineData(Habit.SaysNothing, false)]
    [InlineData(Habit.WithoutRanges, false)]
    [InlineData(Habit.Missing, false)]
    [InlineData(Habit.Broken, false)]
    public void A_file_in_parts_comes_whole_or_fails(Habit habit, bool comes)
    {
        game.SetHabit(habit);
        float[] shares = new float[4];
        var file = FileDownloader.DownloadFileInPartsAsync(Address, [.. shares.Select((_, i) => new Share(shares, i))]);
        if (comes)
        {
            Assert.Equal(Content, game.Result(file));
            Assert.Equal([1, 1, 1, 1], shares);
        }
        else Assert.ThrowsAny<Exception>(() => game.Result(file));
    }

    [Theory]
    [InlineData(Habit.Good)]
    [InlineData(Habit.WithoutRanges)]
    public void A_download_goes_on_where_it_broke_off(Habit habit)
    {
        string target = Path.GetTempFileName();
        game.Server.Habits = request => request.Method == "GET" ? Habit.Cuts : Habit.Good;
        Assert.ThrowsAny<Exception>(() => game.Result(FileDownloader.DownloadDataContinuous(Address, target)));
        Assert.InRange(new FileInfo(target).Length, 1, Content.Length - 1);

        game.SetHabit(habit);
        Assert.True(game.Result(FileDownloader.DownloadDataContinuous(Address, target)));
        Assert.Equal(Content, File.ReadAllBytes(target));
        int asked = game.Server.Requests.Count;
        Assert.True(game.Result(FileDownloader.DownloadDataContinuous(Address, target)));
        Assert.Equal(asked + 1, game.Server.Requests.Count);
        File.Delete(target);
    }

    private sealed class Share(float[] shares, int part) : IProgress<float>
    {
        public void Report(float value) => shares[part] = value;
    }
}
