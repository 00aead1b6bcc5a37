/*
 * Checks that preferences reach the disk on Flush or on quitting, and that a damaged file is
 * replaced by its backup. Restart stands for a new process, so values that were only set are lost
 * with it.
 */
namespace Velmora.Engine.Tests;

public class PreferencesTests
{
    [Fact]
    public void Settings_survive_a_restart_once_they_are_flushed_or_the_program_has_ended()
    {
        using var host = new TestHost();
        Preferences.Set("flushed", 7);
        Preferences.Flush();
        Preferences.Set("forgotten", 1);
        host.Restart();
        // The letter outside ASCII shows that text survives the encoding of the file.
        Preferences.Set("language", "français");
        host.Quit();
        host.Restart();

        Assert.Equal((7, "français", false), (Preferences.GetInt("flushed"), Preferences.GetText("language"), Preferences.Has("forgotten")));
    }

    [Theory]
    [InlineData("{ \"counter\": 7")]
    [InlineData("folder")]
    [InlineData("gone")]
    public void A_file_that_cannot_be_read_is_set_aside_and_its_backup_takes_its_place(string damage)
    {
        using var host = new TestHost();
        string path = Path.Combine(host.DataFolder, "preferences.json");
        Preferences.Set("counter", 5);
        Preferences.Flush();
        host.Restart();
        // The damage is done after the restart and before the first read, so that this read meets
        // it.
        Damage(path);
        Assert.Equal(5, Preferences.GetInt("counter"));
        Preferences.Flush();
        host.Restart();
        // A missing file leaves nothing to set aside.
        Assert.Equal(damage != "gone", Path.Exists(path + ".damaged"));
        Assert.Equal(5, Preferences.GetInt("counter"));

        host.Restart();
        Damage(path);
        Damage(path + ".backup");
        // With file and backup both ruined the caller's default is returned, and new values can be
        // stored again.
        Assert.Equal(3, Preferences.GetInt("counter", 3));
        Preferences.Set("counter", 4);
        Preferences.Flush();
        host.Restart();
        Assert.Equal(4, Preferences.GetInt("counter"));

        void Damage(string file)
        {
            File.Delete(file);
            // A folder with content cannot be removed by a plain delete, which makes it the harder
            // obstacle.
            if (damage == "folder") Directory.CreateDirectory(Path.Combine(file, "with something in it"));
            else if (damage != "gone") File.WriteAllText(file, damage);
        }
    }
}
