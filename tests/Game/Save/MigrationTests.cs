/*
 * Checks how SaveSystem.MigrateFromLiteDbCheck brings values from an old LiteDB file into the
 * present save. Keep writes rows into the old database, the check is called as at a start of the
 * game, and Saved reads the result through a new SaveSystem. Two preferences count the migrations
 * begun and ended, which tells a finished migration from one that keeps failing.
 */
using LiteDB;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class MigrationTests : IDisposable
{
    private readonly SaveFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    private string Legacy => Path.Combine(_folder.Host.DataFolder, "velmora.db");

    /// <summary>
    /// A new SaveSystem for each reading, so that nothing counts which an earlier instance has set
    /// but not saved.
    /// </summary>
    private static T Saved<T>(string key) => new SaveSystem().GetContainer<T>().GetValue(key);

    /// <summary>A row as earlier versions of the game wrote it.</summary>
    public sealed class Row<T>
    {
        public string Id { get; set; } = "";

        public T Value { get; set; } = default!;
    }

    /// <summary>
    /// The collection is named after the type of its values, with the dots left out: System.Int32
    /// becomes SystemInt32. The database is closed on return, so the migration can open the file.
    /// </summary>
    private void Keep<T>(string collection, params (string Key, T Value)[] values)
    {
        using var old = new LiteDatabase(Legacy, new BsonMapper { IncludeFields = true });
        old.GetCollection<Row<T>>(collection, BsonAutoId.ObjectId).Insert(values.Select(value => new Row<T> { Id = value.Key, Value = value.Value }));
    }

    [Fact]
    public void The_old_database_is_taken_over_once()
    {
        // Of these two, "version" is also in the old database and "new" is not, which shows what
        // is replaced and what is kept.
        new SaveSystem().GetContainer<int>().SetNewValue("version", 50);
        new SaveSystem().GetContainer<int>().SetNewValue("new", 1);
        var club = (VipCLubSnapshot)Full.Make(typeof(VipCLubSnapshot));
        var orders = (WorkshopControllerSnapshot)Full.Make(typeof(WorkshopControllerSnapshot));
        var sets = (SuperSetOfferSnapshots)Full.Make(typeof(SuperSetOfferSnapshots));
        Keep("SystemInt32", ("version", 40), ("level_Sky", 3));
        Keep("SystemString", ("softStatsKeys", "a;b"));
        Keep("DataSnapshotsVipCLubSnapshot", ("vipClub.snapshot", club));
        Keep("DataSnapshotsWorkshopControllerSnapshot", ("workshop.orders", orders));
        Keep("DataSnapshotsSuperSetOfferSnapshots", ("shop.superSetOffers", sets));

        SaveSystem.MigrateFromLiteDbCheck();

        // The old database wins where both have a key, so version is 40 and not 50; "new" keeps
        // its 1 because the values are merged, not exchanged as a whole.
        Assert.Equal((40, 3, 1, "a;b"), (Saved<int>("version"), Saved<int>("level_Sky"), Saved<int>("new"), Saved<string>("softStatsKeys")));
        // Compared as bytes, which covers every field that Full.Make has filled without needing
        // equality on the classes.
        Assert.Equal(Full.Write(club), Full.Write(Saved<VipCLubSnapshot>("vipClub.snapshot")));
        Assert.Equal(Full.Write(orders), Full.Write(Saved<WorkshopControllerSnapshot>("workshop.orders")));
        Assert.Equal(Full.Write(sets), Full.Write(Saved<SuperSetOfferSnapshots>("shop.superSetOffers")));
        Assert.Contains("MIGRATING: COLLECTION SystemDouble IS EMPTY", _folder.Errors);
        // A collection without rows is reported but creates no file.
        Assert.False(File.Exists(_folder.FileOf("sDouble.sa")));

        // A second migration would bring in "late", so its absence shows that a finished one is
        // not repeated.
        new SaveSystem().GetContainer<int>().SetValue("version", 60);
        Keep("SystemInt32", ("late", 1));
        SaveSystem.MigrateFromLiteDbCheck();
        Assert.False(new SaveSystem().GetContainer<int>().Exist("late"));
    }

    [Fact]
    public void A_damaged_database_leaves_the_save_alone_and_is_given_up_after_four_starts()
    {
        new SaveSystem().GetContainer<int>().SetNewValue("version", 50);
        File.WriteAllBytes(Legacy, new byte[20_000]);

        // Six starts, but the count of those begun stops at 4: the last two no longer try. None
        // counts as ended.
        for (int start = 0; start < 6; start++) SaveSystem.MigrateFromLiteDbCheck();

        Assert.Equal(50, Saved<int>("version"));
        Assert.Equal((4, 0), (Preferences.GetInt("StartMigrateFromLiteDB"), Preferences.GetInt("EndMigrateFromLiteDB")));
    }

    [Fact]
    public void A_new_player_has_nothing_to_take_over()
    {
        SaveSystem.MigrateFromLiteDbCheck();
        Assert.Equal((1, 1), (Preferences.GetInt("StartMigrateFromLiteDB"), Preferences.GetInt("EndMigrateFromLiteDB")));
        // With no old database the migration counts as ended at once, and does not even create the
        // save folder.
        Assert.False(Directory.Exists(_folder.Path));
    }
}
