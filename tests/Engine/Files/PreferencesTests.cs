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
        Preferences.Set("language", "français");
        host.Quit();
        host.Restart();

        Assert.Equal((7, "français", false), (Preferences.GetInt("flushed"), Preferences.GetText("language"), Preferences.Has("forgotten")));
    }

    [Fact]
    public void A_damaged_file_is_set_aside_and_the_settings_begin_anew()
    {
        using var host = new TestHost();
        string path = Path.Combine(host.DataFolder, "preferences.json");
        File.WriteAllText(path, "{ \"counter\": 7");

        Assert.Equal(3, Preferences.GetInt("counter", 3));
        Assert.Contains(host.Lines, line => line.Level == JournalLevel.Error && line.Text.Contains("preferences.json.damaged", StringComparison.Ordinal));
        Assert.True(File.Exists(path + ".damaged"));

        Preferences.Set("counter", 4);
        Preferences.Flush();
        host.Restart();
        Assert.Equal(4, Preferences.GetInt("counter"));
    }
}
