/*
 * Checks that the writes of one frame, a step, reach the disk as a whole or not at all. The
 * constructor saves the state Before, Buy turns it into After by several writes, and DiskMoment
 * captures the disk at chosen points. SavedAfterKill restarts the host, puts such a moment back
 * and reads what a new start makes of it. Folders placed where a file is to be written play the
 * part of a disk that refuses.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class SaveStepTests : IDisposable
{
    /// <summary>
    /// Money, level and vehicle lie in three files, as double, int and string, so a torn step would
    /// show as a mixture of the two.
    /// </summary>
    private static readonly (double, int, string) Before = (100, 1, "none"), After = (20, 2, "truck");

    private readonly TestHost _host = new(start: GameScenes.Register);
    private readonly DataBaseController _db = new(CityEventType.None);

    public SaveStepTests()
    {
        Bind(_db, "money", 100d);
        Bind(_db, "level", 1);
        // Ends the frame, so that Before is a finished step which no later kill takes back.
        _host.Step();
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_kill_within_a_frame_takes_back_all_that_it_has_saved_and_a_later_one_nothing()
    {
        var moments = new List<DiskMoment>();
        Buy(() => moments.Add(new DiskMoment()));
        Assert.Equal(After, Saved());
        _host.Step();
        var ended = new DiskMoment();

        // Buy gives four moments, one after each write. Even the last, with everything written,
        // falls back to Before because its frame had not ended.
        Assert.All(moments, moment => Assert.Equal(Before, SavedAfterKill(moment)));
        Assert.Equal(After, SavedAfterKill(ended));
    }

    /// <summary>A file that the disk refuses stands for the kill: whatever comes before it is written, and nothing after it.</summary>
    [Theory]
    [InlineData("sDouble.sa")]
    [InlineData("sInt32.sa")]
    [InlineData("sString.sa")]
    [InlineData("step.undo")]
    public void A_step_that_has_not_arrived_whole_is_taken_back_or_made_up_for(string refused)
    {
        // The name under which the file is written before it is whole; a folder there makes that
        // writing fail.
        string obstacle = Path.Combine(SaveSystem.Folder, refused + WholeFile.Unfinished);
        new SaveSystem().Dispose();
        Directory.CreateDirectory(obstacle);
        Buy(static () => { });
        _host.Step(3);
        var midway = new DiskMoment();
        Assert.Contains(_host.Lines, static line => line.Text.StartsWith("ERROR ON SAVE", StringComparison.Ordinal));

        Directory.Delete(obstacle);
        // With the obstacle gone, flushing writes again what was refused, without a new purchase.
        _db.Flush();
        _host.Step();
        var mended = new DiskMoment();

        Assert.Equal(Before, SavedAfterKill(midway));
        Assert.Equal(After, SavedAfterKill(mended));
    }

    [Fact]
    public void What_was_flushed_counts_when_a_power_cut_has_left_older_files()
    {
        var older = new DiskMoment();
        Buy(static () => { });
        _db.Flush();
        _host.Step();
        var flushed = new DiskMoment();
        string backup = Path.Combine(SaveSystem.Folder, "save.backup");

        // The older files get the newer backup under its unfinished name. Whole, it outweighs
        // them; nine bytes short, it is ignored and Before remains.
        older.Files[backup + WholeFile.Unfinished] = flushed.Files[backup];
        Assert.Equal(After, SavedAfterKill(older));
        older.Files[backup + WholeFile.Unfinished] = flushed.Files[backup][..^9];
        Assert.Equal(Before, SavedAfterKill(older));
    }

    /// <summary>The disk refuses first to replace the backup, then to write a new one.</summary>
    [Fact]
    public void A_backup_that_could_not_be_finished_takes_the_place_of_nothing_newer()
    {
        string backup = Path.Combine(SaveSystem.Folder, "save.backup"), unfinished = backup + WholeFile.Unfinished + WholeFile.Unfinished;
        new SaveSystem().Dispose();
        File.Delete(backup);
        foreach (string obstacle in (string[])[backup, unfinished])
        {
            Directory.CreateDirectory(obstacle);
            // The path's length serves as a level that differs in each round, and the second is
            // the greater. The last assertion expects that one, so a leftover from the first round
            // would show.
            Bind(_db, "level", 0).Save(obstacle.Length);
            _db.Flush();
            _host.Step();
            // Waits for the disk, so that the first refusal has happened before the second
            // obstacle appears.
            DiskWork.Await();
        }
        var moment = new DiskMoment();
        Directory.Delete(backup);
        Directory.Delete(unfinished);
        Assert.Equal(unfinished.Length, SavedAfterKill(moment).Item2);
    }

    [Fact]
    public void A_step_that_could_not_be_taken_back_at_the_start_is_not_taken_back_after_newer_ones()
    {
        string late = Path.Combine(SaveSystem.Folder, "sString.sa" + WholeFile.Unfinished);
        string early = Path.Combine(SaveSystem.Folder, "sDouble.sa" + WholeFile.Unfinished);
        new SaveSystem().Dispose();
        Directory.CreateDirectory(late);
        Buy(static () => { });
        _host.Step();
        var midway = new DiskMoment();
        _host.Restart();
        midway.PutBack();
        Directory.Delete(late);

        // The start has to take back the unfinished step, but can now not restore the money file.
        Directory.CreateDirectory(early);
        Saved();
        Directory.Delete(early);
        // A newer step follows. If the old one were still taken back at the next start, the level
        // would be 1 again instead of 7.
        Bind(new DataBaseController(CityEventType.None), "level", 0).Save(7);
        Assert.Equal(7, SavedAfterKill(new DiskMoment()).Item2);
    }

    [Fact]
    public void A_restored_cloud_copy_is_not_mixed_with_the_step_that_it_came_in()
    {
        Buy(static () => { });
        byte[] copy = _db.GetSaveZippedBytes();
        // No frame has ended since Buy, so a kill would normally lead back to Before; the restored
        // copy must count as it stands.
        SaveSystem.SaveUnzipAndUnbox(copy, SaveSystem.Folder, withZip: true);
        Assert.Equal(After, SavedAfterKill(new DiskMoment()));
    }

    private static DbValue<T> Bind<T>(IDataBase db, string key, T value) => new(db, key, value, SaveType.CityIndependent);

    private static (double, int, string) Saved()
    {
        var db = new DataBaseController(CityEventType.None);
        // The fallbacks differ from Before in money and level, so a lost file reads as 0 and not
        // as the old state.
        return (Bind(db, "money", 0d).Value, Bind(db, "level", 0).Value, Bind(db, "vehicle", "none").Value);
    }

    /// <summary>Writes one file twice, and one that was not there.</summary>
    private void Buy(Action afterEachWrite)
    {
        // Money goes from 100 over 60 to 20, so undoing must return to the value before the first
        // write, not to 60. The vehicle is new and is saved by binding it with a first value.
        Bind(_db, "money", 0d).Save(60);
        afterEachWrite();
        Bind(_db, "level", 0).Save(2);
        afterEachWrite();
        Bind(_db, "money", 0d).Save(20);
        afterEachWrite();
        Bind(_db, "vehicle", "truck");
        afterEachWrite();
    }

    private (double, int, string) SavedAfterKill(DiskMoment moment)
    {
        _host.Restart();
        // Put back after the restart, so that reading begins from the captured disk, whatever was
        // written since.
        moment.PutBack();
        return Saved();
    }
}
