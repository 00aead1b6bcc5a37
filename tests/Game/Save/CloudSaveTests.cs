/*
 * These tests follow progress between a device and the cloud through starts, failures, resets and
 * lost files. Start acts as a launch of the game: it restarts the host, runs the restore to its
 * end and marks the game as loaded. Play then saves a level and sends a copy, and the preference
 * named by Counter holds the number of the last copy that was taken. Most tests alternate the two
 * and change files, settings or the store's answer in between, then compare the level and the
 * counter.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class CloudSaveTests : IDisposable
{
    private const string Counter = "CloudSaveCounter";
    private readonly SaveFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    /// <summary>
    /// The cast holds only while the local store is installed, so a test that puts in another store
    /// can't use this.
    /// </summary>
    private static LocalGamesServices Store => (LocalGamesServices)Platform.GamesServices;

    /// <summary>
    /// A fresh controller is made for each reading, so the value comes from the save and not from
    /// an object that a test still holds. 0 means that no level is stored.
    /// </summary>
    private static int Level => new DataBaseController(CityEventType.None).GetValue("level", 0, SaveType.CityIndependent);

    private void Start()
    {
        _folder.Host.Restart();
        SocialController.Init();
        _folder.Host.StepUntil(() => !SocialController.RestoreCloudSaveInProgress, within: 60);
        // Copies are held back until the game counts as loaded, so without this line Play would
        // send nothing.
        EntryPoint.GameLoaded = true;
    }

    private void Play(int level)
    {
        var db = new DataBaseController(CityEventType.None);
        new DbValue<int>(db, "level", 0, SaveType.CityIndependent).Save(level);
        db.SendToCloud();
        // Waits for the end of the sending, whether it succeeded or not. Tests have to look at the
        // counter to tell the two apart.
        _folder.Host.StepUntil(() => !SocialController.CloudSaveInProcess, within: 60);
    }

    [Fact]
    public void A_new_device_takes_over_the_progress_from_the_cloud_and_an_old_one_keeps_its_own()
    {
        Start();
        Play(level: 7);
        Play(level: 8);
        Assert.Equal(2, Preferences.GetInt(Counter));

        // Without save folder and counter the device looks new. The flush puts the deletion on
        // disk, as the restart in Start reads the settings again.
        Directory.Delete(_folder.Path, true);
        Preferences.Delete(Counter);
        Preferences.Flush();
        Start();
        Assert.Equal((8, 2), (Level, Preferences.GetInt(Counter)));

        // Level 9 is saved on the device only, while the cloud still holds 8. The start must not
        // put the older copy over it.
        new DbValue<int>(new DataBaseController(CityEventType.None), "level", 0, SaveType.CityIndependent).Save(9);
        Start();
        Assert.Equal(9, Level);
    }

    [Theory]
    [InlineData(ServiceStatus.Failed)]
    [InlineData(ServiceStatus.TimedOut)]
    public void A_copy_that_was_not_taken_gives_its_number_to_the_next(ServiceStatus answer)
    {
        Start();
        Play(level: 1);
        Store.Answer = answer;
        Play(level: 2);
        // Level 2 was not taken, so the counter stays at 1 and level 3 is sent as number 2. A gap
        // would show as 3 here.
        Assert.Equal(1, Preferences.GetInt(Counter));
        Store.Answer = ServiceStatus.Success;
        Play(level: 3);
        Assert.Equal(2, Preferences.GetInt(Counter));
    }

    [Fact]
    public void A_damaged_copy_leaves_the_save_of_the_device_and_its_number_alone()
    {
        Start();
        Play(level: 5);
        string copy = Directory.GetFiles(Path.Combine(_folder.Host.DataFolder, "SavedGames")).Single();
        // Cuts off the last 30 bytes, so the copy can be found and opened but not unpacked.
        File.WriteAllBytes(copy, File.ReadAllBytes(copy)[..^30]);
        // At 0 the counter shows whether the damaged copy was adopted: the start has to leave it
        // there, together with the level of 5.
        Preferences.Set(Counter, 0);
        Preferences.Flush();

        Start();
        Assert.Equal((5, 0), (Level, Preferences.GetInt(Counter)));
    }

    [Fact]
    public void Progress_that_was_reset_without_the_store_does_not_come_back()
    {
        Start();
        Play(level: 5);

        // The host restarts without Start, so nobody has signed in and the copy can't be deleted
        // yet. The callback must come at once all the same.
        _folder.Host.Restart();
        bool reset = false;
        SocialController.DeleteCloudSaves(() => reset = true);
        Assert.True(reset);
        var db = new DataBaseController(CityEventType.None);
        _ = new DbValue<int>(db, "level", 0, SaveType.CityIndependent);
        db.Wipe();

        // The deletion that was asked for has to be made up for now, or level 5 would return. The
        // second round shows that it happens once and spares the new game's copy.
        Start();
        Assert.Equal(0, Level);
        Play(level: 1);
        Start();
        Assert.Equal(1, Level);
    }

    [Fact]
    public void A_reset_that_found_the_store_empty_does_not_delete_the_copy_of_the_new_game()
    {
        // Nothing is stored at this point, so the wish to delete is met. If it stayed open, a
        // later start would remove the copy of level 3.
        SocialController.DeleteCloudSaves(null);
        Start();
        Play(level: 3);
        Start();
        Assert.Single(Directory.GetFiles(Path.Combine(_folder.Host.DataFolder, "SavedGames")));
    }

    [Fact]
    public void A_device_that_has_lost_its_settings_keeps_its_newer_save()
    {
        Start();
        Play(level: 7);
        new DbValue<int>(new DataBaseController(CityEventType.None), "level", 0, SaveType.CityIndependent).Save(9);
        _folder.Host.Restart();
        // The settings go, including files whose names continue after the extension, but the save
        // with level 9 stays. The start must keep it over the cloud's 7 and still learn that copy
        // 1 exists.
        foreach (string settings in Directory.GetFiles(_folder.Host.DataFolder, "preferences.json*")) File.Delete(settings);

        Start();
        Assert.Equal((9, 1), (Level, Preferences.GetInt(Counter)));
    }

    [Fact]
    public void A_save_that_is_gone_comes_back_from_the_cloud_unless_it_was_cleared()
    {
        Start();
        Play(level: 7);
        _folder.Host.Restart();
        // A folder that vanished counts as a loss and is restored. ClearSaveFile further down is a
        // deliberate act, after which the same copy must stay unused. Neither case is reported to
        // the player.
        Directory.Delete(_folder.Path, recursive: true);
        Start();
        Assert.Equal(7, Level);
        Assert.False(SaveDamage.IsUntold);

        _folder.Host.Restart();
        SaveTools.ClearSaveFile();
        Start();
        Assert.Equal(0, Level);
        Assert.False(SaveDamage.IsUntold);
    }

    [Fact]
    public void Files_that_are_missing_together_with_their_backup_come_back_from_the_cloud()
    {
        Start();
        // This second value type leaves a file in the folder when the integers are deleted, so the
        // save is incomplete and not merely absent.
        new SaveSystem().GetContainer<double>().SetNewValue("currency.soft", 20);
        Play(level: 7);
        _folder.Host.Restart();
        File.Delete(_folder.FileOf("sInt32.sa"));
        File.Delete(_folder.FileOf("save.backup"));
        Start();
        Assert.Equal(7, Level);
        Assert.False(SaveDamage.IsUntold);
    }

    [Theory]
    [InlineData("garbage")]
    [InlineData("")]
    public void A_file_that_is_lost_with_its_backup_comes_back_from_the_cloud_and_never_replaces_the_copy(string content)
    {
        Start();
        Play(level: 7);
        _folder.Host.Restart();
        // File and backup get the same unusable content, one case with text and one with no bytes
        // at all, so the device can't repair itself.
        File.WriteAllText(_folder.FileOf("sInt32.sa"), content);
        File.WriteAllText(_folder.FileOf("sInt32.sa.backup"), content);

        Store.Answer = ServiceStatus.Failed;
        SocialController.Init();
        _folder.Host.StepUntil(() => !SocialController.RestoreCloudSaveInProgress);
        // The store fails, so the damage is noted and the cloud copy still awaited. Play then
        // tries to send level 1, which must not replace the 7 that the next start brings back.
        Assert.True(SaveDamage.IsUntold && SaveDamage.AwaitsCloudCopy);
        Play(level: 1);

        Start();
        Assert.Equal(7, Level);
        Assert.False(SaveDamage.IsUntold || SaveDamage.AwaitsCloudCopy);
    }

    [Fact]
    public void A_balance_that_is_no_number_is_damage_and_without_a_copy_the_player_is_to_be_told()
    {
        // The file itself can be read and only the value is useless. As no copy exists, nothing is
        // awaited, the player is to be told and the key is dropped.
        new SaveSystem().GetContainer<double>().SetNewValue("currency.soft", double.NaN);
        Start();
        Assert.True(SaveDamage.IsUntold);
        Assert.False(SaveDamage.AwaitsCloudCopy);
        Assert.False(new SaveSystem().GetContainer<double>().Exist("currency.soft"));
    }

    [Fact]
    public void One_copy_is_sent_at_a_time_and_none_before_the_game_is_loaded()
    {
        Start();
        var db = new DataBaseController(CityEventType.None);
        EntryPoint.GameLoaded = false;
        // A request made before the game is loaded is discarded and not kept for later, so no copy
        // is due.
        db.SaveOnCloud();
        Assert.False(db.IsCloudCopyDue);

        EntryPoint.GameLoaded = true;
        db.SendToCloud();
        // The first copy is still under way, so the second is turned down with this message. After
        // quitting and restarting the counter is 1: the first one did arrive and was numbered.
        db.SendToCloud();
        Assert.Contains("CLOUD SAVE CANCELED. Save in process True; Interface is not null", _folder.Errors);
        _folder.Host.Quit();
        _folder.Host.Restart();
        Assert.Equal(1, Preferences.GetInt(Counter));
    }

    [Fact]
    public void The_save_goes_to_the_cloud_ninety_seconds_after_the_last_time()
    {
        Start();
        var db = new DataBaseController(CityEventType.None);
        // The log line that marks a sending is the measure here, so changing its text breaks the
        // count.
        int Sent() => _folder.Errors.Count(line => line == "SAVE ON CLOUD");
        void Pass(double seconds)
        {
            // Four steps of a quarter second for each second. After each step the controller's
            // clock is advanced and a copy is sent if one has become due, since no running game
            // does that here.
            for (int i = 0; i < seconds * 4; i++)
            {
                _folder.Host.Step(1, .25);
                db.Tick();
                if (db.IsCloudCopyDue) db.SendToCloud();
            }
        }

        Pass(80);
        // The request at 80 seconds is sent at once and starts the ninety seconds again, so the
        // next is due at 170. At 169 one copy has gone out, at 171 two. A clock that ran on
        // regardless would have sent another at 90.
        db.SaveOnCloud();
        Pass(89);
        Assert.Equal(1, Sent());
        Pass(2);
        Assert.Equal(2, Sent());
    }

    [Fact]
    public void A_store_that_never_answers_holds_up_the_start_for_ten_seconds_only()
    {
        Platform.GamesServices = new SilentStore();
        SocialController.Init();
        // The wait ends between 9.5 and 10.5 seconds. The game then starts without being signed
        // in.
        _folder.Host.Pass(9.5);
        Assert.True(SocialController.RestoreCloudSaveInProgress);
        _folder.Host.Pass(1);
        Assert.Equal((false, false), (SocialController.RestoreCloudSaveInProgress, SocialController.Authenticate));
    }

    /// <summary>
    /// SignIn returns a task that never completes. The other methods throw, so a call to one of
    /// them without a sign-in would not pass unnoticed.
    /// </summary>
    private sealed class SilentStore : IGamesServices
    {
        public Task<ServiceAnswer<PlayerAccount>> SignIn() => new TaskCompletionSource<ServiceAnswer<PlayerAccount>>().Task;

        public Task<ServiceAnswer<IReadOnlyList<SavedGame>>> FetchSavedGames() => throw new NotSupportedException();

        public Task<ServiceAnswer<SavedGame>> Open(string name) => throw new NotSupportedException();

        public Task<ServiceAnswer<byte[]>> Read(SavedGame game) => throw new NotSupportedException();

        public Task<ServiceAnswer<SavedGame>> Commit(SavedGame game, string description, byte[] data) => throw new NotSupportedException();

        public void Delete(SavedGame game) => throw new NotSupportedException();

        public Task ShowSelection(string title, int mostGames, bool canCreate, bool canDelete) => throw new NotSupportedException();
    }
}
