/*
 * Checks that a data folder belongs to one DataFolder at a time, and what a refused one tells.
 * Each test has a temporary folder of its own, which Dispose deletes with its content.
 */
namespace Velmora.Engine.Desktop.Tests;

public sealed class DataFolderTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("velmora-test-").FullName;

    public void Dispose() => Directory.Delete(_folder, true);

    [Fact]
    public async Task A_second_start_calls_the_first_to_the_front_or_says_that_it_is_running()
    {
        using (var first = new DataFolder(_folder))
        {
            Assert.False(first.IsWantedByOthers);
            // This runs on another thread because the first has to go on reading IsWantedByOthers
            // meanwhile. The sentence about the window in front comes when the first notices the
            // call; without a reader, as below, it is "running already".
            var second = Task.Run(() => Assert.Throws<StartException>(() => new DataFolder(_folder)), TestContext.Current.CancellationToken);
            while (!first.IsWantedByOthers) await Task.Delay(1, TestContext.Current.CancellationToken);
            Assert.Equal("The game is open already: its window is in front now.", (await second).Message);
            Assert.Contains("running already", Assert.Throws<StartException>(() => new DataFolder(_folder)).Message, StringComparison.Ordinal);
        }
        using var later = new DataFolder(_folder);
        // The folder is free once the first is disposed, and the earlier call is not passed on to
        // the next holder.
        Assert.False(later.IsWantedByOthers);
    }

    /// <summary>The key is refused as in a folder that can only be read, and so is the bell.</summary>
    [Fact]
    public void A_folder_that_takes_no_files_is_named()
    {
        // File.Create holds the file open without sharing it.
        using var key = File.Create(Path.Combine(_folder, "running"));
        Directory.CreateDirectory(Path.Combine(_folder, "ringing"));
        Assert.Contains($"cannot keep its data in {_folder}", Assert.Throws<StartException>(() => new DataFolder(_folder)).Message,
            StringComparison.Ordinal);
    }
}
