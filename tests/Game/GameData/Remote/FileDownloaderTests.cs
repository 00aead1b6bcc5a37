/*
 * Downloads one file from a local web server under good and bad habits, in one piece and in four
 * parts. The first way answers failure with an empty array and a logged line, the second with an
 * exception. _game.Result steps frames until the task ends and rethrows its exception.
 */
using static Velmora.Game.Tests.WebServer;

namespace Velmora.Game.Tests;

public sealed class FileDownloaderTests : IDisposable
{
    private const string Name = "package";
    /// <summary>
    /// 50,003 is not divisible by 4, so the parts cannot all be equally long. The bytes repeat only
    /// every 256, so exchanged parts would show.
    /// </summary>
    private static readonly byte[] Content = [.. Enumerable.Range(0, 50_003).Select(static i => (byte)(i * 7))];
    private readonly OnlineGame _game = new() { Server = { Files = { [Name] = Content } } };

    private string Address => _game.Server.Address + Name;

    public void Dispose() => _game.Dispose();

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
        _game.SetHabit(habit);
        Assert.Equal(comes ? Content : [], _game.Result(FileDownloader.DownloadFileAsync(Address)));
        Assert.Equal(!comes, _game.Said($"ERROR DOWNLOADING FROM {Address} (async):"));
    }

    /// <summary>
    /// SaysNothing fails here, though the download in one piece copes with it.
    /// </summary>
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
        _game.SetHabit(habit);
        float[] shares = new float[4];
        var file = FileDownloader.DownloadFileInPartsAsync(Address,
            [.. shares.Select((_, i) => new Share(shares, i))], TestContext.Current.CancellationToken);
        if (comes)
        {
            Assert.Equal(Content, _game.Result(file));
            Assert.Equal([1, 1, 1, 1], shares);
        }
        else Assert.ThrowsAny<Exception>(() => _game.Result(file));
    }

    /// <summary>
    /// Each part writes to its own slot, so parts do not overwrite one another's progress, and a
    /// finished one leaves 1.
    /// </summary>
    private sealed class Share(float[] shares, int part) : IProgress<float>
    {
        public void Report(float value) => shares[part] = value;
    }
}
