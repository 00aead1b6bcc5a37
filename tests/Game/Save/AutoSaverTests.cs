/*
 * These tests check when progress reaches the disk and what survives a kill. Machine is a savable
 * that joins the game at every scene load, counts its Save calls and stores Level only inside
 * Save, so a level found after a kill proves that a full save took place. Kill restarts the host
 * and loads the main scene again, which replaces _machine by a new one that reads its level from
 * the database. Time moves only when a test passes it on the host.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class AutoSaverTests : IDisposable
{
    private readonly TestHost _host;
    /// <summary>
    /// Set again by the scene-loaded handler. A reference kept from before a restart or a reload
    /// would point to the old machine, so tests go through the field each time.
    /// </summary>
    private Machine _machine = null!;

    public AutoSaverTests()
    {
        _host = new TestHost(start: () =>
        {
            GameScenes.Register();
            // The lessons are marked as finished so that no tutorial gets between the test and the
            // game.
            FinishedLessons.InEveryScene();
            Scenes.SceneLoaded += (_, _) => _machine = EntryPoint.DirectCreate<Machine>();
        });
        Start();
    }

    private static ErrorPanel Panel => ViewHolder.GetView<ErrorPanel>()!;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void What_only_a_controllers_save_writes_is_kept_a_second_after_a_purchase_and_else_after_half_a_minute()
    {
        int saves = _machine.Saves;
        // Five purchases within the same moment must lead to one save. Nothing is saved at once,
        // and after 1.1 seconds the count has risen by exactly one.
        for (int i = 0; i < 5; i++)
        {
            Assert.True(_machine.Money.SoftCurrencyPurchase(.01));
            _machine.Level++;
        }
        Assert.Equal(saves, _machine.Saves);
        _host.Pass(1.1);
        Assert.Equal(saves + 1, _machine.Saves);
        Kill();
        Assert.Equal(5, _machine.Level);

        // Changing Level asks for no save, so only the regular one can pick it up. 31 * 4 steps of
        // a quarter second make 31 seconds, just past the half minute.
        _machine.Level = 9;
        Preferences.Set("first start", 1);
        _host.Step(31 * 4, .25);
        Kill();
        Assert.Equal((9, 1), (_machine.Level, Preferences.GetInt("first start")));
    }

    [Fact]
    public void The_disk_is_forced_at_once_for_a_purchase_and_on_pause_and_twice_a_minute_for_what_is_earned()
    {
        _machine.Money.AddSoftCurrency("", "", 100);
        // Lets the flushing that the first gift may cause go by before the counting starts.
        _host.Pass(31);
        Assert.InRange(Flushes(60, () => _machine.Money.AddSoftCurrency("", "", 1)), 1, 2);
        Assert.Equal(1, Flushes(.1, () => _machine.Money.SoftCurrencyPurchase(1)));
        Assert.Equal(1, Flushes(.1, _host.Hide));

        // Counts the slices of a tenth of a second in which the time of the last flush changed, so
        // two flushes within one slice count as one. With seconds at .1 the loop runs once, which
        // makes eachTime a single event.
        int Flushes(double seconds, Action eachTime)
        {
            int count = 0;
            for (double passed = 0; passed < seconds; passed += .1)
            {
                var last = LastFlush.Time;
                eachTime();
                _host.Pass(.1);
                if (LastFlush.Time != last) count++;
            }
            return count;
        }
    }

    [Fact]
    public void A_request_for_a_cloud_copy_saves_after_the_operation_also_during_an_advert()
    {
        int saves = _machine.Saves;
        InitController.InitReference!.Pause(true, GamePauseReason.Rewarded);
        _machine.Cloud.SaveOnCloud();
        _machine.Level = 6;
        // The request itself must not save. The save follows within the next 1.1 seconds even
        // though the game is paused for an advert.
        Assert.Equal(saves, _machine.Saves);
        _host.Pass(1.1);
        Assert.Equal(saves + 1, _machine.Saves);
        Kill();
        Assert.Equal(6, _machine.Level);
    }

    [Fact]
    public void While_the_disk_refuses_the_player_is_told_once_and_afterwards_nothing_is_missing()
    {
        _machine.Money.AddSoftCurrency("", "", 1000);
        new SaveSystem().Dispose();
        // A plain file now lies where the save folder should be, so neither the folder nor
        // anything in it can be written until the file is removed.
        Directory.Delete(SaveSystem.Folder, recursive: true);
        File.WriteAllText(SaveSystem.Folder, "in the way of the folder");
        _machine.Level = 4;
        AutoSaver.SaveSoon();
        // Three failed attempts, each waited for, must still lead to a single message. The panel
        // is closed after them and must not be open after the reload.
        for (int i = 0; i < 3; i++)
        {
            _host.Pass(1.1);
            DiskWork.Await();
        }
        Assert.True(Panel.Activated);
        Panel.ForceClose();

        // The scene is reloaded without a restart. As the disk holds nothing, a level of 4 can
        // only come from memory.
        GameController.ReloadScene();
        _host.StepUntil(static () => EntryPoint.IsPlaying, within: 30);
        _host.Pass(3);
        Assert.Equal(4, _machine.Level);
        Assert.False(Panel.Activated);

        // With the way free, the pending save has to succeed by itself within 1.1 seconds. The
        // kill after it proves that the values are on disk.
        File.Delete(SaveSystem.Folder);
        _host.Pass(1.1);
        Kill();
        Assert.Equal(4, _machine.Level);
        Assert.True(_machine.Money.SoftCurrBalance >= 1000);
    }

    private void Start()
    {
        _host.Load(LoadCanvas.MainSceneName);
        _host.Pass(3);
    }

    private void Kill()
    {
        _host.Restart();
        Start();
    }

    /// <summary>Writes its level only when all controllers are saved.</summary>
    private sealed class Machine : ISavable, IDatabaseUser
    {
        private DbValue<int> _saved = null!;

        [Inject] public ISoftCurrency Money { get; private set; } = null!;
        [Inject] public ICloudSave Cloud { get; private set; } = null!;
        public int Level { get; set; }
        public int Saves { get; private set; }

        public void AcquireDatabase(IDataBase db)
        {
            // A new game binds the key with 0, and after a restart the saved level is read
            // instead. Save uses _saved, so this has to run first.
            _saved = new DbValue<int>(db, "test.level", 0, SaveType.CityIndependent);
            Level = _saved.Value;
        }

        public void Save()
        {
            Saves++;
            _saved.Save(Level);
        }

        public void Reset() { }
    }
}
