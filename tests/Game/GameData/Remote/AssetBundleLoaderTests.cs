/*
 * Checks that the loader brings asset packages up to date and keeps the one on the device when a
 * download fails. Publish puts both packages and their list on the server, Update runs the
 * loader's steps, and Read shows by the text in a package whether it is old or new. InstallOld
 * prepares a device with old packages while the server offers new ones.
 */
using System.Text;
using static Velmora.Game.Tests.WebServer;

namespace Velmora.Game.Tests;

public sealed class AssetBundleLoaderTests : IDisposable
{
    private const string Main = "location_main", Common = "common_assets", Asset = "note";

    private readonly OnlineGame _game = new();

    public AssetBundleLoaderTests() => Publish("new");

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_new_player_fetches_what_his_tier_needs_and_nothing_twice()
    {
        Assert.Equal([Main, Common], Update());
        Assert.Equal("new", Read(Main));
        Assert.Equal("new", Read(Common));

        int asked = _game.Server.Requests.Count;
        _game.Restart();
        Assert.Empty(Update());
        // The one further request is for the list; the packages are already on the device.
        Assert.Equal(asked + 1, _game.Server.Requests.Count);
    }

    [Theory]
    [InlineData(Habit.Good, "new")]
    [InlineData(Habit.Slow, "new")]
    [InlineData(Habit.Silent, "old")]
    [InlineData(Habit.Cuts, "old")]
    [InlineData(Habit.Damages, "old")]
    [InlineData(Habit.SaysMore, "old")]
    [InlineData(Habit.SaysLess, "old")]
    [InlineData(Habit.SaysNothing, "old")]
    [InlineData(Habit.WithoutRanges, "old")]
    [InlineData(Habit.Missing, "old")]
    [InlineData(Habit.Broken, "old")]
    public void Whatever_the_server_does_with_a_package_there_is_a_whole_one(Habit habit, string content)
    {
        InstallOld();
        _game.SetHabit(habit, Main);

        // Both packages have changed, but the habit touches only Main, so Common must arrive new
        // in each case.
        Assert.Equal([Main, Common], Update());
        Assert.Equal((content, "new"), (Read(Main), Read(Common)));
        Assert.Equal(content == "old", _game.Said($"NO NEW {Main}, THE ONE ON THE DEVICE STAYS"));
    }

    [Theory]
    [MemberData(nameof(BadHabits), MemberType = typeof(WebServer))]
    public void Without_a_list_the_packages_on_the_device_stay(Habit habit)
    {
        InstallOld();
        // Without a file name the habit applies to every request, the list included, so nothing
        // can be reported as missing.
        _game.SetHabit(habit);
        Assert.Empty(Update());
        Assert.Equal("old", Read(Main));
    }

    private void InstallOld()
    {
        Publish("old");
        Update();
        // The restart makes the next Update a fresh run that asks for the list again.
        _game.Restart();
        Publish("new");
    }

    /// <summary>What the loader does; answers what was missing.</summary>
    private IReadOnlyList<string> Update()
    {
        // The list comes first, since what is missing is found by comparing it with the device.
        _game.Run(AssetBundleLoader.LoadBundleHashDataCoroutine());
        AssetBundleLoader.PrestigeBundlesReady(out var missing);
        _game.Run(AssetBundleLoader.LoadBundlesCoroutine(missing, notifyProgress: true));
        return missing;
    }

    private static string? Read(string bundle) =>
        AssetBundleLoader.GetAsset<byte[]>(bundle, Asset) is { } text ? Encoding.UTF8.GetString(text) : null;

    private void Publish(string content)
    {
        foreach (string bundle in (string[])[Main, Common]) _game.PublishBundle(bundle, $"{Asset}.txt", content);
    }
}
