using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class SaveStepTests : IDisposable
{
    private static readonly (double, int, string) Before = (100, 1, "none"), After = (20, 2, "truck");

    private readonly TestHost host = new(start: GameScenes.Register);
    private readonly DataBaseController db = new(CityEventType.None);

    public SaveStepTests()
    {
        Bind(db, "money", 100d);
        Bind(db, "level", 1);
        host.Step();
    }

    private static string UndoFile => Path.Combine(SaveSystem.Folder, "step.undo");

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_kill_after_any_write_of_a_frame_takes_back_all_of_them_and_a_later_one_none()
    {
        var moments = new List<DiskMoment>();
        host.Step();
        Buy(() => moments.Add(new DiskMoment()));
        Assert.Equal(After, Saved());
        host.Step();
        var ended = new DiskMoment();

        Assert.All(moments, moment => Assert.Equal(Before, SavedAfterKill(moment)));
        Assert.Equal(After, SavedAfterKill(ended));
    }

    [Fact]
    public void A_kill_while_old_contents_are_kept_or_put_back_does_no_harm()
    {
        var (start, moments) = (new DiskMoment(), new List<DiskMoment>());
        Buy(() => moments.Add(new DiskMoment()));
        byte[] entries = moments[^1].Files[UndoFile];
        int first = moments[0].Files[UndoFile].Length;
        foreach (int length in (int[])[first + 1, first + 12, first + 40])
        {
            moments[0].Files[UndoFile] = entries[..length];
            Assert.Equal(Before, SavedAfterKill(moments[0]));
        }

        string money = Path.Combine(SaveSystem.Folder, "sDouble.sa");
        moments[^1].Files[money] = start.Files[money];
        Assert.Equal(Before, SavedAfterKill(moments[^1]));
        Assert.False(File.Exists(UndoFile));
    }

    [Fact]
    public void A_step_of_which_the_disk_has_refused_a_part_is_taken_back()
    {
        string obstacle = Path.Combine(SaveSystem.Folder, "sInt32.sa" + WholeFile.Unfinished);
        Directory.CreateDirectory(obstacle);
        Buy(static () => { });
        host.Step(3);
        host.Restart();
        Assert.Equal(Before, Saved());

        Directory.Delete(obstacle);
        SaveMemory.Mend();
        host.Step();
        Assert.False(File.Exists(UndoFile));
    }

    [Fact]
    public void A_restored_cloud_copy_is_not_mixed_with_the_step_that_it_came_in()
    {
        Buy(static () => { });
        byte[] copy = db.GetSaveZippedBytes();
        SaveSystem.SaveUnzipAndUnbox(copy, SaveSystem.Folder, withZip: true);
        Assert.Equal(After, SavedAfterKill(new DiskMoment()));
    }

    private static DbValue<T> Bind<T>(IDataBase db, string key, T value) => new(db, key, value, SaveType.CityIndependent);

    private static (double, int, string) Saved()
    {
        var db = new DataBaseController(CityEventType.None);
        return (Bind(db, "money", 0d).Value, Bind(db, "level", 0).Value, Bind(db, "vehicle", "none").Value);
    }

    /// <summary>Writes one file twice, and one that was not there.</summary>
    private void Buy(Action afterEachWrite)
    {
        Bind(db, "money", 0d).Save(60);
        afterEachWrite();
        Bind(db, "level", 0).Save(2);
        afterEachWrite();
        Bind(db, "money", 0d).Save(20);
        afterEachWrite();
        Bind(db, "vehicle", "truck");
        afterEachWrite();
    }

    private (double, int, string) SavedAfterKill(DiskMoment moment)
    {
        host.Restart();
        moment.PutBack();
        return Saved();
    }
}
